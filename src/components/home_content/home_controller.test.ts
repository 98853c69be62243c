/*
 * Drives the home controller through a table of situations in which replies arrive late, out of
 * order or not at all. Each case starts a fresh controller with a stored province, then settles
 * the recorded requests by their number. At the end it compares the provinces asked for, the title
 * of the feed shown, and the chosen and stored area. Repository, alerts and stores are mocked,
 * while the controller and `UserInfo` are the real ones.
 */
import { expect, test, vi } from 'vitest'
import { AdminDiscover } from '~/model/admin_discover'
import { HomeApp } from '~/model/home_app'

vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: vi.fn() } }))
vi.mock('~/components/dialog/lumo_dialog_app', () => ({ LumoDialogApp: {} }))
vi.mock('~/data/repository/home_app_repository', () => ({ HomeAppRepository: { getHomeApp: vi.fn() } }))
vi.mock('~/platform/settings_store', () => ({ SettingsStore: { get: () => null, set: () => {} } }))
vi.mock('~/platform/secure_store', () => ({ SecureStore: {} }))

/**
 * The order counts: province 1 comes first and is therefore the one chosen when nothing is stored.
 */
const [hanoi, saigon, danang] = [1, 79, 48].map(province => AdminDiscover({ province, provinceName: `name of ${province}` }))
const offered = [hanoi!, saigon!, danang!]

/** The app anew. Replies come when and in which order a test says; a feed is known by its title. */
async function start(stored: number | null) {
  // Records the listeners instead of attaching them, so that `comeOnline` can call the first one
  // by hand.
  const online = vi.fn()
  vi.stubGlobal('addEventListener', online)
  // The controller is a single object per module load, so the registry is emptied to get a new
  // one. The imports have to follow this, or the test would hold another `UserInfo` than the
  // controller does.
  vi.resetModules()
  vi.clearAllMocks()
  const { HomeController: home } = await import('./home_controller')
  const { HomeAppRepository } = await import('~/data/repository/home_app_repository')
  const { LumoAlert } = await import('~/kit/alert/lumo_alert')
  const { UserInfo } = await import('~/utils/user_info')
  await UserInfo.setDiscoverDistrictId(stored)
  // One entry per request in the order of asking, so `reply(1)` answers the second request
  // whatever became of the first.
  const calls: { resolve(reply: { data: HomeApp | null }): void; reject(error: Error): void }[] = []
  vi.mocked(HomeAppRepository.getHomeApp).mockImplementation(
    () => new Promise((resolve, reject) => calls.push({ resolve: resolve as never, reject })) as never,
  )
  // A timer runs after the pending promise callbacks, so the controller has dealt with the reply
  // by then.
  const settled = () => new Promise(done => setTimeout(done))
  return {
    home,
    UserInfo,
    asked: () => vi.mocked(HomeAppRepository.getHomeApp).mock.calls.map(([query]) => query?.province),
    comeOnline: () => online.mock.calls[0]![1](),
    errors: () => vi.mocked(LumoAlert.showError).mock.calls.length,
    async reply(call: number, adminDiscovers: AdminDiscover[] | null = offered) {
      // The title carries the number of the request, which shows whose reply ended up on the page.
      calls[call]!.resolve({ data: HomeApp({ layouts: [{ title: `feed ${call}`, type: null, list: [] }], adminDiscovers }) })
      await settled()
    },
    async fail(call: number) {
      calls[call]!.reject(new Error('Mất mạng'))
      await settled()
    },
  }
}
type Started = Awaited<ReturnType<typeof start>>

test.each<
  [
    name: string,
    stored: number | null,
    steps: (app: Started) => unknown,
    asked: number[],
    feed: string | undefined,
    area: unknown,
  ]
>([
  ['a first start shows the first area', null, ({ reply }) => reply(0), [1], 'feed 0', [1, 'name of 1', null]],
  ['the stored area', 79, ({ reply }) => reply(0), [79], 'feed 0', [79, 'name of 79', 79]],
  [
    'an area that is no longer offered gives way to the first one',
    5,
    async ({ reply }) => {
      // Province 5 is not among 1, 79 and 48, so the stored choice is cleared and a second request
      // goes out for province 1.
      await reply(0)
      await reply(1)
    },
    [5, 1],
    'feed 1',
    [1, 'name of 1', null],
  ],
  ['no areas at all', 79, ({ reply }) => reply(0, null), [79], 'feed 0', [79, null, 79]],
  [
    'a start without a connection, which then comes back',
    1,
    async ({ fail, comeOnline, reply }) => {
      await fail(0)
      comeOnline()
      await reply(1)
      // The feed is there by now, so this must not ask again: the list of requests stays at [1,
      // 1].
      comeOnline()
    },
    [1, 1],
    'feed 1',
    [1, 'name of 1', 1],
  ],
  ['nothing stored, and a failure', null, ({ fail }) => fail(0), [1], undefined, [null, null, null]],
  [
    'a failed reload keeps feed and area',
    null,
    async ({ home, reply, fail }) => {
      await reply(0)
      home.getAllHomeApp()
      await fail(1)
    },
    [1, 1],
    'feed 0',
    [1, 'name of 1', null],
  ],
  [
    'the reply for an area left meanwhile comes last',
    1,
    async ({ home, reply }) => {
      await home.changeDiscover(saigon!)
      await reply(1)
      // Asked for province 1 while 79 is now chosen, so the controller drops it and 'feed 1'
      // stays.
      await reply(0)
    },
    [1, 79],
    'feed 1',
    [79, 'name of 79', 79],
  ],
  [
    'the reply for an area left meanwhile comes first, then the new one fails',
    1,
    async ({ home, reply, fail, errors }) => {
      await home.changeDiscover(saigon!)
      await home.changeDiscover(danang!)
      await reply(1)
      // The reply for 79 is dropped because 48 has been chosen since, and loading goes on until
      // the request for 48 ends.
      expect(home.isLoading).toBe(true)
      await fail(0)
      // A failure for an area already left raises no alert.
      expect(errors()).toBe(0)
      await fail(2)
    },
    [1, 79, 48],
    undefined,
    [48, 'name of 48', 48],
  ],
  [
    'another account: nothing of the one before, not even late',
    79,
    async ({ home, UserInfo, reply }) => {
      await reply(0)
      home.getAllHomeApp()
      // The new token empties the feed and starts request 2 at once; request 1 was made under the
      // old token, so its reply is ignored.
      UserInfo.token = 'of another account'
      expect([home.homeApp.layouts, home.isInitialLoading]).toEqual([null, true])
      await reply(1)
      expect(home.homeApp.layouts).toBe(null)
      await reply(2)
    },
    [79, 79, 79],
    'feed 2',
    [79, 'name of 79', 79],
  ],
  [
    'a new area whose feed fails, then comes',
    1,
    async ({ home, reply, fail }) => {
      await reply(0)
      await home.changeDiscover(saigon!)
      await fail(1)
      // The feed shown is still that of province 1, while 79 is chosen.
      expect(home.isOutdated).toBe(true)
      home.getAllHomeApp()
      await reply(2)
      expect(home.isOutdated).toBe(false)
    },
    [1, 79, 79],
    'feed 2',
    [79, 'name of 79', 79],
  ],
])('%s', async (_, stored, steps, asked, feed, area) => {
  const app = await start(stored)
  const { home } = app
  home.onInit()
  // Both hold without waiting, since the load sets its flag before its first await.
  expect([home.isLoading, home.isInitialLoading]).toEqual([true, true])
  await steps(app)
  expect([home.isLoading, home.isInitialLoading]).toEqual([false, false])
  expect(app.asked()).toEqual(asked)
  expect(home.homeApp.layouts?.[0]?.title).toBe(feed)
  expect([home.chosenDiscover.province, home.chosenDiscover.provinceName, app.UserInfo.discoverId]).toEqual(area)
})
