/*
 * Runs PagedList against a fake back-end and checks which rows, flags and page requests come out.
 * Most tests hold the replies back through slowList and release them by hand, so that requests can
 * overtake each other; a call's place in the array is the order in which it was sent. The others
 * use a fetch that answers at once. A reply has to be awaited before the list is looked at, since
 * its effect comes later.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { PagedList, type PageReply } from './paged_list'

vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: vi.fn() } }))
// The alert mock is shared by the tests here; calls left from an earlier one would upset the
// checks on how often it was shown.
beforeEach(() => vi.clearAllMocks())

type Row = { id: number | null }
/** A back-end whose replies arrive when and in which order the test says. */
function slowList(isCounted?: boolean) {
  const calls: {
    page: number
    reply(ids: (number | null)[], more?: boolean, total?: number): Promise<void>
    fail(): Promise<void>
  }[] = []
  const list = new PagedList<Row>(
    page => {
      let resolve: (reply: PageReply<Row>) => void
      let reject: (error: Error) => void
      const promise = new Promise<PageReply<Row>>((yes, no) => {
        resolve = yes
        reject = no
      })
      // A timer fires after the pending promise callbacks, so by then the list has taken the reply
      // and sent any request that follows from it.
      const settled = () => new Promise<void>(done => setTimeout(done))
      calls.push({
        page,
        reply(ids, more = true, total) {
          resolve({ data: { items: ids.map(id => ({ id })), nextPageUrl: more ? 'next' : null, total } })
          return settled()
        },
        fail() {
          reject(new Error('Mất kết nối'))
          return settled()
        },
      })
      return promise
    },
    { isCounted },
  )
  return { list, calls, ids: () => list.rows.map(row => row.id) }
}

test('pages follow each other until there is no next one', async () => {
  const { list, calls, ids } = slowList()
  list.refresh()
  list.more() // ignored while page 1 is on its way
  expect(list.isFirst).toBe(true)
  await calls[0]!.reply([1, 2])
  expect(list.isFirst).toBe(false)
  list.more()
  await calls[1]!.reply([2, 3, null, null], false) // 2 has slid down since page 1
  list.more()
  expect(calls.map(call => call.page)).toEqual([1, 2])
  // Rows with a null key cannot be matched, so both stay, while the second 2 is dropped.
  expect(ids()).toEqual([1, 2, 3, null, null])
  list.refresh()
  expect(ids()).toEqual([1, 2, 3, null, null])
  await calls[2]!.reply([9])
  expect(ids()).toEqual([9])
  expect(list.isEnd).toBe(false)
})

// The order counts the requests after the first load: 0 brings row 10 and 1 brings row 11. So [11]
// means that the later request won, whichever reply came first.
test.each([
  ['an older page 1 that arrives last', ['refresh', 'restart'], [1, 0], [11]],
  ['an older page 1 that arrives first', ['refresh', 'restart'], [0, 1], [11]],
  ['a next page behind a new question', ['more', 'restart'], [1, 0], [11]],
  ['a next page behind a refresh', ['more', 'refresh'], [0, 1], [11]],
] as const)('%s does not count', async (_, asked, order, shown) => {
  const { list, calls, ids } = slowList()
  list.refresh()
  await calls[0]!.reply([1])
  for (const ask of asked) list[ask]()
  for (const at of order) await calls[1 + at]!.reply([10 + at])
  expect(ids()).toEqual(shown)
  expect(list).toMatchObject({ isLoading: false, isStale: false })
})

test('an empty page is not the end while others follow', async () => {
  const { list, calls, ids } = slowList()
  list.refresh()
  await calls[0]!.reply([])
  expect(list.isFirst).toBe(true) // nothing says yet that there are none
  // Nobody called more() for this one: page 1 gave no rows but named a next page, so the list went
  // on to page 2 by itself.
  await calls[1]!.reply([5])
  expect([ids(), list.isFirst]).toEqual([[5], false])
})

test('a failure of an overtaken request is not shown', async () => {
  const { list, calls } = slowList()
  list.refresh()
  list.restart()
  await calls[0]!.fail()
  // Still loading on behalf of the restart; the overtaken request must not clear the flag.
  expect(list.isLoading).toBe(true)
  expect(LumoAlert.showError).not.toHaveBeenCalled()
})

test('a failed first load can be tried again', async () => {
  const { list, calls, ids } = slowList()
  list.refresh()
  await calls[0]!.fail()
  expect(LumoAlert.showError).toHaveBeenCalledExactlyOnceWith('Mất kết nối')
  expect(list).toMatchObject({ isFirst: true, isLoading: false, hasFailed: true })
  list.more() // the end of the empty list is in view: it must not ask on and on
  expect(calls).toHaveLength(1)
  list.retry()
  await calls[1]!.reply([1])
  expect(ids()).toEqual([1])
  expect(list).toMatchObject({ isFirst: false, hasFailed: false })
})

test('after a failed refresh the list goes on where it was; after a failed new question, with its page 1', async () => {
  const { list, calls, ids } = slowList()
  list.refresh()
  await calls[0]!.reply([1])
  list.more()
  await calls[1]!.reply([2])
  list.refresh()
  await calls[2]!.fail()
  expect(ids()).toEqual([1, 2])
  // A failed refresh does not set hasFailed while good rows are on show, so more() is let through
  // and still asks for page 3. The failure of that page does set it, and only retry() goes on.
  list.more()
  await calls[3]!.fail()
  list.retry()
  expect(calls[4]!.page).toBe(3)

  list.restart()
  await calls[5]!.fail()
  expect(ids()).toEqual([1, 2])
  expect(list.isStale).toBe(true)
  // Stale rows send retry() to page 1, not to the page after the last one read.
  list.retry()
  await calls[6]!.reply([5])
  expect(ids()).toEqual([5])
  expect(list.isStale).toBe(false)
})

test('a page without its rows has failed: it is not taken for the end of an empty list', async () => {
  const list = new PagedList(async () => ({ data: { items: null } }))
  // The await does not throw: load catches the error and turns it into hasFailed.
  await list.refresh()
  expect(list).toMatchObject({ isFirst: true, hasFailed: true })
})

test('a list that shows its total refuses a page without one', async () => {
  const { list, calls, ids } = slowList(true)
  list.refresh()
  await calls[0]!.reply([1])
  expect(ids()).toEqual([])
  expect(list.hasFailed).toBe(true)
  list.retry()
  await calls[1]!.reply([1], false, 7)
  expect(list.total).toBe(7)
})

test('a plain list is all there is', async () => {
  const list = new PagedList(async () => ({ data: [{ id: 1 }, { id: 2 }] }), { isCounted: true })
  await list.refresh()
  expect(list).toMatchObject({ rows: [{ id: 1 }, { id: 2 }], total: 2, isEnd: true })
})

test('after a change to a row far down, page 1 and its own come anew; the others stay', async () => {
  const { list, calls, ids } = slowList()
  list.refresh()
  await calls[0]!.reply([1, 2])
  list.more()
  await calls[1]!.reply([3, 4])
  list.more()
  await calls[2]!.reply([5, 6])
  // Row 4 came with page 2, so two requests leave at once: calls[3] for page 1 and calls[4] for
  // page 2. As 4 is not in the latter, calls[5] looks in page 3.
  list.refresh({ id: 4 })
  await calls[4]!.reply([2, 3]) // 4 has slid down since
  await calls[3]!.reply([9, 1])
  await calls[5]!.reply([4, 5])
  expect(ids()).toEqual([9, 1, 2, 3, 4, 5, 6])
  list.refresh({ id: 5 })
  await calls[6]!.reply([9, 1])
  // The row's own page 3 is asked first, then 4, then 2. Only when none of them holds it is the
  // row removed.
  for (const at of [7, 8, 9]) await calls[at]!.reply([]) // it is gone
  expect(ids()).toEqual([9, 1, 2, 3, 4, 6])
  // Removing 5 set the next page back from 4 to 3, because a row of page 4 may have moved up into
  // page 3 and would be skipped otherwise.
  list.more()
  expect(calls.map(call => call.page)).toEqual([1, 2, 3, 1, 2, 3, 1, 3, 4, 2, 3])
})

test('news come to the top and leave the rows behind them; a new question overtakes them', async () => {
  const { list, calls, ids } = slowList()
  list.refresh()
  await calls[0]!.reply([3, 2])
  list.more()
  await calls[1]!.reply([1])
  list.renew()
  await calls[2]!.fail()
  expect(LumoAlert.showError).not.toHaveBeenCalled()
  list.renew()
  await calls[3]!.reply([4, 3])
  expect(ids()).toEqual([4, 3, 2, 1])
  list.renew()
  list.restart()
  // The restart also counts as a renewal, so the older renewal in calls[4] finds its turn past and
  // is dropped.
  await calls[5]!.reply([7])
  await calls[4]!.reply([5, 4])
  expect(ids()).toEqual([7])
  list.restart()
  list.renew()
  // This time the renewal is the later request. It is taken although the restart in calls[6] has
  // no reply yet, and since the rows are stale, 7 is not joined on behind 8.
  await calls[7]!.reply([8])
  expect(ids()).toEqual([8])
})

// The first array is what the back-end holds when row 3 is asked for, the second what the list
// shows afterwards. Only row 3 can go: 2 stays even where the back-end has lost it, and 8 and 9
// are not added.
test.each<[string, there: number[][], left: number[]]>([
  [
    'stands where it stood',
    [
      [1, 2],
      [3, 4],
    ],
    [1, 2, 3, 4],
  ],
  [
    'has slid down as others came',
    [
      [8, 9],
      [1, 2],
      [3, 4],
    ],
    [1, 2, 3, 4],
  ],
  ['has moved up as others went', [[1, 3], [4]], [1, 2, 3, 4]],
  ['is gone', [[1, 2], [4]], [1, 2, 4]],
])('a row that is asked for by itself %s', async (_, there, left) => {
  let pages = [
    [1, 2],
    [3, 4],
  ]
  // Each row carries the pages array it was read from, so comparing that by identity proves that
  // the copy handed back is the new one.
  const list = new PagedList(async page => ({
    data: {
      items: pages[page - 1]?.map(id => ({ id, pages })) ?? [],
      nextPageUrl: page < pages.length ? 'next' : null,
      total: pages.flat().length,
    },
  }))
  await list.refresh()
  await list.more()
  pages = there
  const found = await list.renewRow(list.rows[2]!)
  expect(found?.pages).toBe(left.includes(3) ? there : undefined)
  expect(list.rows.map(({ id }) => id)).toEqual(left)
  // The total follows the back-end, not the rows on show: 6 against 4 where the row has slid down.
  expect(list.total).toBe(there.flat().length)
})
