/*
 * Runs `Conversation` and `MessageEntries` against a small back-end kept in memory. `write` adds
 * messages to `held`, `load` serves them in pages, and `tell` plays live events, so a message can
 * exist without having been announced. Timers are faked, which lets a test step through retries
 * and delays. Ids rise with time, so an expected list is simply a falling run of numbers.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { SocketUser } from '~/data/socket/socket_user'
import { Lifetime } from '~/kit/navigator/lifetime'
import { Mess } from '~/model/mess'
import { User } from '~/model/user'
import { DateTime } from '~/utils/date_time'
import { Conversation } from './conversation'
import { MessageEntries } from './message_entries'
import { messageOf } from './message_of'

// `retry` reports a failed request through this alert; the stub keeps the kit's real one out of
// the test.
vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: vi.fn() } }))

const [me, other] = [User({ id: 1 }), User({ id: 2, name: 'Lan' })]
/** What the back-end holds, newest first. */
let held: Mess[]
let pageSize: number
/** The pages that were asked for. */
let asked: number[]
let isDown: boolean
let life: Lifetime
beforeEach(() => {
  vi.useFakeTimers()
  // Ends the listeners of the test before, which would otherwise still answer events; there is no
  // life yet before the first test.
  life?.end()
  life = new Lifetime()
  held = []
  pageSize = 5
  asked = []
  isDown = false
  // Twelve messages at five a page: 12 to 8, 7 to 3, then 2 and 1.
  write(12)
})
/** The other one writes, or oneself, with this phone or another one. */
function write(count: number, userId = 2) {
  // Numbering goes on from the newest one held: after 12, `write(13)` adds 13 to 25.
  for (let id = Number(held[0]?.id ?? 0) + 1, last = id + count; id < last; id++)
    held.unshift(Mess({ id: `${id}`, userId, content: `${id}`, createdAt: DateTime.of(new Date(id * 1000)) }))
  return held[0]!
}
const load = async ({ page }: { page: number }) => {
  if (isDown) throw new Error('Mất mạng')
  asked.push(page)
  // Cut at the time of the call, so pages shift when messages are added or removed, as they do for
  // a real reader.
  const items = held.slice((page - 1) * pageSize, page * pageSize)
  const data = { currentPage: page, items, nextPageUrl: page * pageSize < held.length ? 'next' : null, total: null }
  return { code: 200, success: true, msgCode: '', msg: '', data, toUser: other }
}
const hear = ({ id, createdAt }: Mess) =>
  tell('chat:message_from_user_to_user:2:1', { id, user_id: 2, content: id, created_at: String(createdAt) })
const tell = (event: string, payload?: object) => SocketUser.tell(event, payload)

async function open(entries = new MessageEntries()) {
  // `Conversation` takes `Lifetime.current` while it is constructed, so it has to be made within
  // this life.
  const conversation = life.make(() => new Conversation(me, other, load, entries))
  await vi.advanceTimersByTimeAsync(0)
  return { conversation, ids: () => conversation.rows.map(({ id }) => Number(id)) }
}
/**
 * Both ends are included: `down(12, 8)` is 12, 11, 10, 9, 8.
 */
const down = (from: number, to: number) => Array.from({ length: from - to + 1 }, (_, at) => from - at)

test('pages back to the first message, though others came and went meanwhile', async () => {
  const { conversation, ids } = await open()
  expect(ids()).toEqual(down(12, 8))
  // Index 2 is message 10. The event of type 1 takes it off the screen after 250 ms, hence the
  // wait of 300.
  const [taken] = held.splice(2, 1)
  tell('chat:message_from_user_to_user:2:1', { id: taken!.id, user_id: 2, type: 1 })
  await vi.advanceTimersByTimeAsync(300)
  // Four rows are left, so page 1 is asked for again and adds only 7; the next calls bring 6 to 2,
  // then 1.
  await conversation.more()
  await conversation.more()
  await conversation.more()
  expect(ids()).toEqual(down(12, 1).filter(id => id !== 10))
})

test('catches up after a break, however much was written, and also when that fails at first', async () => {
  const { ids } = await open()
  write(13)
  isDown = true
  tell('connect')
  // The failed attempt is repeated after 5000 ms, so nothing may have changed yet.
  await vi.advanceTimersByTimeAsync(1000)
  expect(ids()).toEqual(down(12, 8))
  isDown = false
  await vi.advanceTimersByTimeAsync(5000)
  expect(ids()).toEqual(down(25, 8))
})

test.each<[string, (conversation: Conversation) => unknown]>([
  ['one reads on', conversation => conversation.more()],
  ['one writes', ({ entries }) => entries.receive([messageOf(write(1, 1), me)])],
  ['news of one come first', () => hear(write(1))],
])('misses nothing of what came in a break, though %s before it is over', async (_, act) => {
  const { conversation, ids } = await open()
  write(21)
  await act(conversation)
  tell('connect')
  await vi.advanceTimersByTimeAsync(0)
  const newest = Number(held[0]!.id)
  // From `newest` down to 8 there are `newest - 7` rows: 26 for 33. The slice is needed because
  // reading on may already have brought older ones.
  expect(ids().slice(0, newest - 7)).toEqual(down(newest, 8))
  await conversation.more()
  await conversation.more()
  expect(ids()).toEqual(down(newest, 1))
})

test('a conversation that was empty misses nothing either', async () => {
  // An empty first page sets the joining point before all messages, so catching up goes on to the
  // last page.
  held = []
  const { ids } = await open()
  write(12)
  tell('connect')
  await vi.advanceTimersByTimeAsync(0)
  expect(ids()).toEqual(down(12, 1))
})

test('opened again it asks for one page, whether that holds more than was kept here or joins none of it', async () => {
  const { conversation } = await open()
  const reopen = async (size: number) => {
    life.end()
    life = new Lifetime()
    pageSize = size
    asked = []
    return (await open(conversation.entries)).ids()
  }
  expect(await reopen(8)).toEqual(down(12, 5))
  write(30)
  // The page 42 to 38 does not reach the kept 12, so the old rows are dropped rather than shown
  // above a gap.
  expect(await reopen(5)).toEqual(down(42, 38))
  expect(asked).toEqual([1])
  held = []
  write(1)
  expect(await reopen(5)).toEqual([1])
})

test('finds what one writes on another phone, also while this one is sending', async () => {
  const { conversation, ids } = await open()
  const { entries } = conversation
  const tellList = ({ createdAt }: Mess) =>
    tell('chat:message_list_person:1', { data: [{ vs_user_id: 2, is_my_last_message: 1, updated_at: String(createdAt) }] })
  const own = { type: 'text', text: '', author: { id: '1' }, createdAt: 0, status: 'sending' } as const
  entries.write({ ...own, id: '14' })
  // Message 13 is announced while 14 is still sending, so the comparison waits. Once 14 is sent,
  // 13 is found missing and fetched.
  tellList(write(1, 1))
  const sent = write(1, 1)
  tellList(sent)
  entries.receive([messageOf(sent, me)])
  await vi.advanceTimersByTimeAsync(0)
  expect(ids()).toEqual(down(14, 8))
  asked = []
  entries.write({ ...own, id: '15' })
  const last = write(1, 1)
  tellList(last)
  entries.receive([messageOf(last, me)])
  await vi.advanceTimersByTimeAsync(0)
  // The announced time is that of 15, which is already here, so no page is requested.
  expect(asked).toEqual([])
})

test('a page that was left hears nothing', async () => {
  const { ids } = await open()
  // This also trims the kept rows to the newest twenty; five stay as they are, so only a heard
  // message could change the list.
  life.end()
  tell('chat:message_from_user_to_user:2:1', { id: 'x', user_id: 2, content: 'Chào' })
  expect(ids()).toEqual(down(12, 8))
})
