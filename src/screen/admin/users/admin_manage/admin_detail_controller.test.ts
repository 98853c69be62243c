/*
 * Checks that either button of the administrator page sends its own request and not the other's,
 * and whether the page then closes. The real controller runs against a mocked repository and
 * navigator.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { Decentralization } from '~/model/decentralization'
import { User } from '~/model/user'
import { AdminDetailController } from './admin_detail_controller'

vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: vi.fn(), showSuccess: vi.fn() } }))
vi.mock('~/kit/navigator/navigator', () => ({ Navigator: { push: vi.fn() } }))
vi.mock('~/kit/dialog/questions', () => ({}))
// A plain string will do for the screen, since the mocked push opens nothing.
vi.mock('../screens', () => ({ ChooseDecentralizationScreen: 'roles' }))
vi.mock('~/data/repository/admin_manage_repository', () => ({
  AdminManageRepository: { getUsers: vi.fn(), updateUser: vi.fn(), decentralizationAdmin: vi.fn() },
}))
// Calls from an earlier case would otherwise be counted in the next one.
beforeEach(() => vi.clearAllMocks())

test.each([
  ['updateUser', 'another role picked', [Decentralization({ id: 2 })], 'stays'],
  ['decentralizationAdmin', 'another role picked', [Decentralization({ id: 2 })], 'stays'],
  ['updateUser', 'the role unticked', [], 'closes'],
] as const)('%s, with %s, sends nothing else', async (button, _, picked, page) => {
  // The account holds role 1. Picking role 2 leaves a role to assign, so updateUser keeps the page
  // open; an empty pick leaves none, and it closes.
  const data = User({ id: 7, isAdmin: true, systemPermission: Decentralization({ id: 1 }) })
  vi.mocked(AdminManageRepository.getUsers).mockResolvedValue({ data } as never)
  const close = vi.fn()
  const form = new AdminDetailController({ close } as unknown as Route, 7)
  // The constructor starts the load without waiting for it.
  await vi.waitFor(() => expect(form.adminUser.value).toBeTruthy())
  vi.mocked(Navigator.push).mockResolvedValue(picked as never)
  await form.chooseRole()
  await form[button].run()
  const { updateUser, decentralizationAdmin } = AdminManageRepository
  // Keeps the names of the requests that were called at least once.
  const sent = Object.entries({ updateUser, decentralizationAdmin }).filter(([, call]) => vi.mocked(call).mock.calls.length)
  expect(sent.map(([name]) => name)).toEqual([button])
  expect(close).toHaveBeenCalledTimes(page === 'closes' ? 1 : 0)
})
