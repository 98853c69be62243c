/*
 * Checks which requests FindRoomController sends, and with which filter, by giving it a fetch that
 * records each call instead of using the network. The `search` helper builds the controller
 * together with the list of sent calls and a line that a test can cut. The last test covers only
 * turnOrder, without a controller.
 */
import { expect, test, vi } from 'vitest'
import { orders, turnOrder } from '~/components/filter/orders'
import { showBottomFilter } from '~/components/filter/show_bottom_filter'
import type { MotelPostReq } from '~/data/remote/response_request/search'
import { FindRoomController, type SearchStart } from './find_room_controller'

vi.mock('~/components/filter/show_bottom_filter', () => ({ showBottomFilter: vi.fn() }))
vi.mock('~/components/address/choose_address', () => ({}))
vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: () => {} } }))

/** A search, and what it has sent so far, without what stays out of a query. */
function search(start?: SearchStart) {
  const sent: object[] = []
  const line = { isCut: false }
  const controller = new FindRoomController(async call => {
    // Thrown before the call is recorded, so a failed request never shows up in `sent`.
    if (line.isCut) throw new Error('Mất mạng')
    // Null and undefined are dropped, which lets the expectations name only what was really asked.
    sent.push(Object.fromEntries(Object.entries(call).filter(([, value]) => value != null)))
    // A next page is always promised, so `more` can go on for as long as a test likes.
    return { data: { items: [{ id: call.page }], nextPageUrl: 'more' } }
  }, start)
  return { controller, sent, line }
}

test.each<[string, SearchStart | undefined, object[]]>([
  ['anything', undefined, [{ page: 1 }]],
  ['the newest', { sortBy: 'updated_at' }, [{ page: 1, sortBy: 'updated_at' }]],
  ['the posts of a host', { phoneNumber: '0902000001' }, [{ page: 1, phoneNumber: '0902000001' }]],
  ['the posts of a host without a number', { phoneNumber: null }, []],
])('asks for %s', (_, start, requests) => {
  // Nothing is awaited: the constructor itself refreshes, and `load` reaches the fetch before its
  // first await. A phone number that is named but null returns earlier, hence no request.
  expect(search(start).sent).toEqual(requests)
})

test('what was ticked but not applied goes out with the next page 1, never with a later page', async () => {
  const { controller, sent, line } = search()
  await vi.waitFor(() => expect(controller.posts.isFirst).toBe(false))
  vi.mocked(showBottomFilter).mockImplementation(async (filter: MotelPostReq) => {
    // Ticks the very object that the controller holds, then returns undefined, so `narrow` is not
    // called.
    filter.hasBalcony = true
    return undefined
  })
  await controller.chooseFilter()
  await controller.posts.more()
  // The refresh takes up hasBalcony and fails, after which keepAsking puts the former filter back.
  // That is why page 3 goes out without it.
  line.isCut = true
  await controller.posts.refresh() // the old rows stay, and so does what they answer
  line.isCut = false
  await controller.posts.more()
  await controller.narrow({ sortBy: 'money', descending: false })
  // The first page 1, sent by the constructor, is left out.
  expect(sent.slice(1)).toEqual([{ page: 2 }, { page: 3 }, { page: 1, hasBalcony: true, sortBy: 'money', descending: false }])
})

test.each(orders)('without "$label" the newest come first again', order => {
  // The inner call picks the order and the outer one drops it again.
  expect(turnOrder(turnOrder({ sortBy: null, descending: null }, order), order)).toEqual({ sortBy: '', descending: true })
})
