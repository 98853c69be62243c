/*
 * Checks the chat from both ends: messages are sent over HTTP, and the events that they cause are
 * collected from real socket connections. `listen` logs an account in to the socket and returns a
 * growing array, which the tests read after waiting for the expected number of events. The sandbox
 * and its store last for the whole run, while the sockets are closed after each test so that they
 * hear nothing of the next one.
 */
import { io, type Socket } from 'socket.io-client'
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest'
import { tokenOf } from './engine/session'
import { type Row, store } from './engine/store'
import { startSandbox } from './engine/test_server'
import { user } from './seed/people'

let sandbox: Awaited<ReturnType<typeof startSandbox>>
beforeAll(async () => {
  sandbox = await startSandbox()
})
afterAll(() => sandbox.close())
/**
 * Looks up `sandbox` at the time of the call; it is still undefined when this line runs and is
 * filled in `beforeAll`.
 */
const ask: typeof sandbox.ask = (...sent) => sandbox.ask(...sent)

const seeker = '0901000001'
const renter = '0901000002'
const host = '0902000001'
const other = '0902000002'
const admin = '0903000001'
const idOf = (phone: string) => user(phone).id

const sockets: Socket[] = []
/** The events that an account hears, newest first. */
async function listen(phone: string) {
  const heard: [event: string, data: any][] = []
  const socket = io(sandbox.address, { transports: ['websocket'], auth: { token: tokenOf(user(phone)) }, forceNew: true })
  // The listener is attached before the connection stands, so an event that comes right after it
  // isn't missed. `unshift` puts the newest first.
  socket.onAny((event, data) => heard.unshift([event, data]))
  sockets.push(socket)
  // A message sent before the socket is connected would not be heard, so callers get the array
  // only after that.
  await new Promise<void>(resolve => socket.on('connect', resolve))
  return heard
}
afterEach(() => {
  // `splice(0)` empties the list while handing over its sockets, so none is closed again after a
  // later test.
  for (const socket of sockets.splice(0)) socket.close()
})
const say = (as: string, to: string, body: object) => ask('POST', `user/community/person_chat/${idOf(to)}/messages`, { as, body })
const list = async (as: string, page = 1) => (await ask('GET', `user/community/person_chat?page=${page}`, { as })).data

test('a live list is the page that is asked for: the next one goes on from it', async () => {
  // Enough strangers to fill more than one page of conversations. The three named accounts are
  // left out because their own conversations are looked at separately.
  const guests = store.users.all(row => !row.is_admin && ![seeker, renter, host].includes(row.phone_number)).slice(0, 23)
  for (const guest of guests) await say(guest.phone_number, renter, { content: 'Chào bạn' })
  const heard = await listen(renter)
  const dataOf = (event: string) => heard.find(([name]) => name.startsWith(event))![1]

  await say(host, renter, { id: 'a', content: '', images: ['/sandbox/files/image/a.png'] })
  // One message causes two events for its receiver: the new list and the message itself.
  await vi.waitFor(() => expect(heard.length).toBe(2))
  const live = dataOf('chat:message_list_person')
  // The live list is one row longer than a page: the conversation that just changed stands on top,
  // and the rest must equal page 1 as HTTP gives it.
  const [pinned, ...rows] = live.data.map(({ id }: Row) => id)
  const [page, next] = [await list(renter), await list(renter, 2)]
  expect(rows).toEqual(page.data.map(({ id }: Row) => id))
  expect(live.data[0]).toMatchObject({ id: pinned, last_mess: 'Đã gửi một ảnh', to_user: { id: idOf(host) }, seen: false })
  // Ids of page 1 and page 2 go into one set. Its size equals `total` only if the two pages
  // overlap nowhere and leave nobody out.
  expect([live.next_page_url !== null, new Set([...rows, ...next.data.map(({ id }: Row) => id)]).size]).toEqual([
    true,
    page.total,
  ])
  // The image was sent as a path and arrives with the sandbox's address before it, so a client can
  // load it as it is.
  expect(dataOf('chat:message_from')).toMatchObject({ id: 'a', images: [`${sandbox.address}/sandbox/files/image/a.png`] })
})

test('what arrives in an open conversation is read when it closes', async () => {
  const unread = async () => (await ask('GET', 'user/badges', { as: seeker })).data.chat_unread
  await say(other, seeker, { content: 'Chào em' })
  const before = await unread()
  // The newest conversation is on top of the list, so the first row is the one with `other`.
  // Fetching it by its id marks it as read, which takes one off the badge.
  const { id } = (await list(seeker)).data[0]
  await ask('GET', `user/community/person_chat/${id}`, { as: seeker })
  expect(await unread()).toBe(before - 1)
})

test('an administrator reads along with both sides, and clears the conversation of the account away', async () => {
  const [mine, heard] = [await listen(seeker), await listen(admin)]
  // Shortens each event to its name without the prefix, plus `is_sender` where the data has it;
  // for lists that part stays empty.
  const events = () => heard.map(([event, { is_sender }]) => `${event.replace('chat:message_', '')} ${is_sender ?? ''}`)
  await ask('GET', `admin/person_chat/${idOf(seeker)}?page=1`, { as: admin })
  await say(seeker, other, { id: 'b', content: 'Phòng còn không ạ?' })
  await say(other, seeker, { id: 'c', content: 'Còn em' })
  await vi.waitFor(() => expect(heard.length).toBe(4))
  const [guest, landlord] = [idOf(seeker), idOf(other)]
  // Read from the bottom up: the seeker's question gives a message event with true and a list,
  // then the landlord's answer one with false and a list. So `is_sender` is told from the side of
  // the account being watched, not of the administrator.
  expect(events()).toEqual([
    `list_person:${guest} `,
    `from_user_to_user:${landlord}:${guest} false`,
    `list_person:${guest} `,
    `from_user_to_user:${guest}:${landlord} true`,
  ])

  // Another client of the service takes the question back.
  mine.length = 0
  await ask('DELETE', `user/community/person_chat/${landlord}/messages/b`, { as: seeker })
  await vi.waitFor(() =>
    expect(mine).toMatchObject([[`chat:message_from_user_to_user:${landlord}:${guest}`, { id: 'b', type: 1 }]]),
  )

  const path = `user/person_chat/${landlord}?user_id=${guest}`
  expect((await ask('DELETE', path, { as: host })).success).toBe(false)
  expect((await ask('DELETE', path, { as: admin })).success).toBe(true)
  const thread = async (as: string, to: string) =>
    (await ask('GET', `user/community/person_chat/${idOf(to)}/messages`, { as })).data.data.map(({ id }: Row) => id)
  // The seeker's side is empty, while the landlord still finds the answer 'c' as the newest
  // message: clearing works on one side of a conversation.
  expect([await thread(seeker, other), (await thread(other, seeker))[0]]).toEqual([[], 'c'])
})
