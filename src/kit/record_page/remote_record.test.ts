/*
 * Checks what a record shows, and what still counts as typed, once the back-end has answered
 * again. Most fetches hand out a queue of replies, so the order of calls matters: the first goes
 * to `load`, the next ones to `renew`, `refresh` or `merged`. Differences between two replies play
 * the colleague, and edits made between the calls or during one play the user. Where a save
 * arrives unheard, `merged` stands for the sending, and no `receive` follows it.
 */
import { runInAction } from 'mobx'
import { expect, test, vi } from 'vitest'
import { begin, changesOf, isChanged } from '~/kit/form/draft'
import { Lifetime } from '~/kit/navigator/lifetime'
import { RemoteRecord } from './remote_record'

vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: vi.fn() } }))

const post = { status: 0, title: 'Phòng có ban công', renters: [{ name: 'Lan' }] }
type Post = typeof post
const type = (title: string) => (shown: Post) => {
  shown.title = title
}

// `there` is what differs in the second reply, `shows` what differs from `post` in the end. Where
// both have changed the title, the one typed here wins.
test.each<[string, there: Partial<Post>, typed: (shown: Post) => void, shows: Partial<Post>]>([
  ['nothing has changed', {}, () => {}, {}],
  ['a colleague has decided', { status: 1 }, () => {}, { status: 1 }],
  ['a colleague has decided while its user typed', { status: 1 }, type('Phòng mới'), { status: 1, title: 'Phòng mới' }],
  ['both have changed the same', { title: 'Phòng cũ' }, type('Phòng mới'), { title: 'Phòng mới' }],
])('where %s', async (_, there, typed, shows) => {
  const replies = [post, { ...post, ...there }]
  // Cloned, so that the second reply shares no object with the first; otherwise the check for the
  // same `renters` below would prove nothing.
  const record = new RemoteRecord(async () => ({ data: structuredClone(replies.shift()!) }))
  await record.load()
  const { renters } = record.value!
  // Not awaited yet: the typing on the next line happens while the request is on its way, after
  // `renew` has noted what it started from.
  const renewal = record.renew()
  runInAction(() => typed(record.value!))
  await renewal
  expect(record.value).toEqual({ ...post, ...shows })
  // Only fields that differ from the last loaded state are taken over, so an equal list keeps its
  // object.
  expect(record.value!.renters).toBe(renters) // an editor that is open for one of them finds it again
})

test('what is typed while a page that was pulled down loads stays there', async () => {
  const replies = [post, { ...post, status: 1 }]
  const record = new RemoteRecord(async () => ({ data: structuredClone(replies.shift()!) }))
  await record.load()
  // Nothing is typed yet, so this goes through `load`, not `renew`. When the reply comes, `load`
  // finds that the value differs from its snapshot and merges instead of replacing it.
  const refreshed = record.refresh()
  runInAction(() => type('Phòng mới')(record.value!))
  await refreshed
  expect(record.value).toEqual({ ...post, status: 1, title: 'Phòng mới' })
})

/**
 * These rows have no id, so they are matched by their first value, the name. It must stay the
 * first property here and in `fee`.
 */
const lines = (...quantities: number[]) => quantities.map((quantity, at) => ({ name: `Đồng hồ ${at}`, quantity }))
const fee = (name: string) => ({ name, quantity: 1 })
// Each case starts from `lines(1, 2)`. With 1, 5 there and 4, 2 here, the first row has changed
// only here and the second only there, which gives 4, 5. A row taken out there stays if it was
// changed here, as the 4 is; one taken out here does not come back, even though its quantity or
// its neighbour's has changed there.
test.each<[string, there: object[], here: object[], shows: object[]]>([
  ['each has read another meter', lines(1, 5), lines(4, 2), lines(4, 5)],
  ['both have read the same one', lines(5, 2), lines(4, 2), lines(4, 2)],
  [
    'each has changed something else of the same one',
    [{ ...lines(1)[0], price: 3 }, ...lines(1, 2).slice(1)],
    lines(4, 2),
    [{ ...lines(4)[0], price: 3 }, ...lines(4, 2).slice(1)],
  ],
  ['each has added one', [...lines(1, 2), fee('Rác')], [...lines(1, 2), fee('Dọn')], [...lines(1, 2), fee('Dọn'), fee('Rác')]],
  ['both have added the same one', [...lines(1, 2), fee('Rác')], [...lines(4, 2), fee('Rác')], [...lines(4, 2), fee('Rác')]],
  [
    'both have added the same one, and one has gone on with it',
    [...lines(1, 2), { id: 9, rooms: [31] }],
    [...lines(1, 2), { id: 9, rooms: [31, 32] }],
    [...lines(1, 2), { id: 9, rooms: [31, 32] }],
  ],
  ['one has made way for another there', [...lines(1, 2).slice(1), fee('Rác')], lines(4, 2), [...lines(4, 2), fee('Rác')]],
  ['one has been taken out here', lines(1, 5), lines(1, 2).slice(1), lines(1, 5).slice(1)],
])('of the rows of a list, where %s', async (_, there, here, shows) => {
  const replies = [lines(1, 2), there]
  const record = new RemoteRecord<{ lines: object[] }>(async () => ({ data: { lines: replies.shift()! } }))
  await record.load()
  runInAction(() => (record.value!.lines = here))
  await record.renew()
  expect(record.value!.lines).toEqual(shows)
  expect(record.hasTyped).toBe(true)
})

test('what a colleague has changed in a list is not kept as if it had been typed here', async () => {
  const replies = [lines(1, 2), lines(1, 5)]
  const record = new RemoteRecord(async () => ({ data: { lines: replies.shift()! } }))
  await record.load()
  begin(record.value!)
  runInAction(() => (record.value!.lines = lines(4, 2)))
  await record.renew()
  // The shown value comes first, then the state it is compared with. That has moved on to 1, 5, so
  // only the 4 counts as typed here; against the old 1, 2 the colleague's 5 would count as well.
  expect(changesOf(record.value!)).toEqual([['lines', JSON.stringify(lines(4, 5)), JSON.stringify(lines(1, 5))]])
})

test('of the renters of a contract, each keeps whom he has added, corrected or taken out', async () => {
  const renters = (names: object) => Object.entries(names).map(([id, name]) => ({ id: Number(id), name }))
  const replies = [renters({ 1: 'Lan', 2: 'Nam', 3: 'Hoa' }), renters({ 1: 'Lan', 2: 'Hải Nam', 4: 'Vy' })]
  const record = new RemoteRecord<{ renters: object[] }>(async () => ({ data: { renters: replies.shift()! } }))
  await record.load()
  runInAction(() => {
    // Row 1 is renamed, 2 and 3 stay untouched, and a new one has no id yet. Row 3 then goes, as
    // it is gone there and unchanged here, row 2 takes its new name, and row 4, added there, comes
    // after those kept from here.
    record.value!.renters = [{ id: 1, name: 'Ngọc Lan' }, ...record.value!.renters.slice(1), { id: null, name: 'Tú' }]
  })
  await record.renew()
  const names = record.value!.renters.map(renter => (renter as { name: string }).name)
  expect(names).toEqual(['Ngọc Lan', 'Hải Nam', 'Tú', 'Vy'])
})

// The list inside a row is merged by itself: from 5, 6 before, 5, 6, 7 here and 6 there, the 5 is
// dropped as untouched here and the 7 is kept. If the row typed here won as a whole, the 5 would
// return.
test('a room that a manager is given brings none back that was taken from him meanwhile', async () => {
  const replies = [[5, 6], [6]].map(ids => [{ id: 1, rooms: ids.map(id => ({ id })) }])
  const record = new RemoteRecord(async () => ({ data: { towers: replies.shift()! } }))
  await record.load()
  runInAction(() => record.value!.towers[0]!.rooms.push({ id: 7 }))
  await record.renew()
  expect(record.value!.towers[0]!.rooms).toEqual([{ id: 6 }, { id: 7 }])
})

// The two cases take different ways. Alone, the stored list has as many rows as the one sent, so
// it counts as arrived and is taken as it stands. With a third row the lengths differ, and the
// merge has to recognise the new row in the one with id 9; its null id and empty phone match
// whatever is stored.
test.each(['alone', 'beside whom a colleague has added'])('whom one has added unheard is there once, %s', async where => {
  const lan = { id: 1, name: 'Lan', phone: '' }
  const saved = [
    { ...lan, name: 'Ngọc Lan' },
    { id: 9, name: 'Tú', phone: null },
  ]
  const there = where === 'alone' ? saved : [...saved, { id: 2, name: 'Nam', phone: '' }]
  const replies = [[lan], [lan], there]
  const record = new RemoteRecord<{ renters: object[] }>(async () => ({ data: { renters: replies.shift()! } }))
  await record.load()
  const { value } = record
  begin(value!)
  runInAction(() => {
    value!.renters = [saved[0]!, { id: null, name: 'Tú', phone: '' }]
  })
  await record.merged()
  await record.renew()
  expect(record.value!.renters).toEqual(there)
  // `value` is still the record's own object: once a form has begun on it, news is written into it
  // instead of replacing it.
  expect(isChanged(value!)).toBe(false)
})

// Arrival of another choice is judged by its id alone, so the differing `isFree` does not count as
// a change made here.
test('a room that was chosen here has arrived, whatever else is known of it there', async () => {
  const replies = [1, 1, 2].map(id => ({ room: { id, isFree: id === 1 } }))
  const record = new RemoteRecord(async () => ({ data: replies.shift()! }))
  await record.load()
  runInAction(() => (record.value!.room = { id: 2, isFree: true }))
  await record.merged()
  await record.renew()
  expect(record.value!.room.isFree).toBe(false)
  expect(record.hasTyped).toBe(false)
})

// The first failure finds no value yet, so `onGone` stays silent; the last one comes after a
// successful load.
test('one that is gone takes its page with it, but not one that was never there', async () => {
  const gone = Object.assign(new Error('Không tìm thấy'), { name: 'NotFoundError' })
  const fetch = vi.fn().mockRejectedValueOnce(gone).mockResolvedValueOnce({ data: post }).mockRejectedValueOnce(gone)
  const record = new RemoteRecord<Post>(fetch)
  record.onGone = vi.fn()
  await record.load()
  await record.load()
  expect(record.onGone).not.toHaveBeenCalled()
  await record.refresh()
  expect(record.onGone).toHaveBeenCalledOnce()
})

const [an, storedAn] = [
  { id: null, name: 'An' },
  { id: 9, name: 'An' },
]
// Without a last column, what stands here is expected unchanged. In the first case 4 was saved as
// 5 and set back to 4, which equals the state first loaded; only the remembered 5 tells that this
// is a new change and not an untouched field. In a list, a row equal to a sent one gets its stored
// form by position, and a corrected one stays without an id.
test.each<[string, before: unknown, saved: unknown, there: unknown, here: unknown, shows?: unknown]>([
  ['set back', 4, 5, 5, 4],
  ['corrected in a new row', [], [an], [storedAn], [{ ...an, name: 'Ân' }]],
  ['added to a new row', [], [an], [storedAn], [an, { id: null, name: 'Tú' }], [storedAn, { id: null, name: 'Tú' }]],
  ['taken out again', [], [an], [storedAn], []],
  ['chosen again', { id: 1, isFree: false }, { id: 2, isFree: true }, { id: 2, isFree: false }, { id: 1, isFree: true }],
])('what is %s after a save that arrived unheard is sent so', async (_, before, saved, there, here, shows = here) => {
  // One reply for `load` and one for each `merged`; the save arrives between the last two.
  const replies = [before, before, there].map(value => ({ value, floor: 1 }))
  const record = new RemoteRecord(async () => ({ data: structuredClone(replies.shift()!) }))
  await record.load()
  begin(record.value!)
  runInAction(() => (record.value!.value = saved))
  await record.merged()
  runInAction(() => (record.value!.value = here))
  expect(await record.merged()).toEqual({ value: shows, floor: 1 })
  expect(isChanged(record.value!)).toBe(true)
})

test('what was typed and has arrived there, though its reply was lost, is no longer only here', async () => {
  const replies = [post, { ...post, title: 'Phòng mới' }]
  const record = new RemoteRecord(async () => ({ data: structuredClone(replies.shift()!) }))
  await record.load()
  const { value } = record
  begin(value!)
  runInAction(() => type('Phòng mới')(value!))
  // No `merged` came before, so nothing is remembered as sent. The title there equals the typed
  // one, and that is enough.
  await record.renew()
  expect(isChanged(value!)).toBe(false)
})

test('a save goes on when its page is left, but not when the session ends', async () => {
  const page = new Lifetime()
  const record = page.make(() => new RemoteRecord(async () => ({ data: post })))
  await record.load()
  page.end()
  // An ended page does not stop the save; only `isReplaced` does. The refusal comes after the
  // fetch but before the caller gets anything to send, and as an `AbortError`, which
  // `RecordAction` passes over without a toast.
  expect(await record.merged()).toEqual(post)
  page.isReplaced = true
  await expect(record.merged()).rejects.toMatchObject({ name: 'AbortError' })
})
