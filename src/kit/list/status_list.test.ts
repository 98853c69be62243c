/*
 * Drives StatusList through a stubbed `load` and fake timers, and reads the filters back from the
 * request that went out last. Building a list already asks for its first page, so the call counts
 * start at one. The last two tests wait for replies instead, since the rows and the tab they
 * belong to change only then.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { everyTab, StatusList } from './status_list'

vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: vi.fn() } }))
// Vitest runs the returned function after each test, which brings the real timers back.
beforeEach(() => {
  vi.useFakeTimers()
  return () => vi.useRealTimers()
})

function contracts(tab?: number) {
  const load = vi.fn(async (_: object) => ({ data: { items: [], nextPageUrl: null } }))
  // Index and status differ on purpose of the checks: tab 1 sends status 2 and tab 2 sends status
  // 1, so mixing them up would fail.
  const tabs = [0, 2, 1].map(status => ({ label: `${status}`, send: { status } }))
  const list = new StatusList(() => ({ load, tabs, query: { towerId: 7 } }), tab)
  /** What the last request carried, without the keys that are left out of a query. */
  const last = () => JSON.parse(JSON.stringify(load.mock.lastCall![0]))
  return { list, load, last }
}

test('the first request carries the first tab, and no filter that nobody has touched', () => {
  const { load, last } = contracts(1)
  expect(load).toHaveBeenCalledTimes(1)
  expect(last()).toEqual({ towerId: 7, status: 2, page: 1 })
})

test('each filter keeps the others', () => {
  const { list, last } = contracts()
  list.searchFor('đào')
  // Months count from 0, so 2 is March.
  list.chooseRange({ from: new Date(2024, 2, 5), to: new Date(2024, 2, 7) })
  list.chooseTab(2)
  expect(last()).toEqual({ towerId: 7, status: 1, page: 1, search: 'đào', dateFrom: '2024-03-05', dateTo: '2024-03-07' })
})

test('typing asks once, 300 ms after it stopped; clearing asks at once, and the erased text never comes back', () => {
  const { list, load, last } = contracts()
  // Each text comes 200 ms after the one before, inside the 300 ms pause, so every call cancels
  // its predecessor and only 'ha ' is asked for.
  for (const text of ['h', 'ha', 'ha ']) {
    vi.advanceTimersByTime(200)
    list.typed(text)
  }
  vi.advanceTimersByTime(299)
  expect(load).toHaveBeenCalledTimes(1)
  vi.advanceTimersByTime(1)
  expect(last().search).toBe('ha ')
  list.typed('hanoi')
  list.searchFor('')
  vi.advanceTimersByTime(1000)
  // The first page, 'ha ' and the cleared box make three; 'hanoi' was cancelled while it waited.
  expect(load).toHaveBeenCalledTimes(3)
  expect(last().search).toBe('')
})

test('the rows on show belong to the old tab until the reply for the new one is here', async () => {
  const { list } = contracts()
  const arrived = list.chooseTab(2)
  expect(list.rowsTab).toBe(0)
  await arrived
  expect(list.rowsTab).toBe(2)
})

test('in place of a tab, the rows of all of them stand together, newest first', async () => {
  const rows = [[3, 1], [4], [2]]
  const tabs = rows.map((_, at) => ({ label: `${at}`, send: { at } }))
  const load = async ({ at }: { at: number }) => ({ data: { items: rows[at]!.map(id => ({ id })), nextPageUrl: null } })
  const { pages } = new StatusList<{ id: number }>(() => ({ load, tabs }), everyTab)
  await vi.waitFor(() => expect(pages.rows.map(({ id }) => id)).toEqual([4, 3, 2, 1]))
})
