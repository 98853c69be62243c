import { beforeEach, expect, test, vi } from 'vitest'
import { SocketUser } from '~/data/socket/socket_user'
import { Lifetime } from '~/kit/navigator/lifetime'
import { Mess } from '~/model/mess'
import { User } from '~/model/user'
import { DateTime } from '~/utils/date_time'
import { Conversation } from './conversation'

vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: vi.fn() } }))

const [me, other] = [User({ id: 1 }), User({ id: 2, name: 'Lan' })]
/** What the back-end holds, newest first; it gives five a page. */
let held: Mess[]
let isDown: boolean
let life: Lifetime
beforeEach(() => {
  vi.useFakeTimers()
  life?.end()
  life = new Lifetime()
  held = []
  isDown = false
  write(12)
})
function write(count: number) {
  for (let id = held.length + 1, last = held.length + count; id <= last; id++)
    held.unshift(Mess({ id: `${id}`, userId: 2, content: `${id}`, createdAt: DateTime.of(new Date(id * 1000)) }))
}
const load = async ({ page }: { page: number }) => {
  if (isDown) throw new Error('Mất mạng')
  const items = held.slice((page - 1) * 5, page * 5)
  const data = { currentPage: page, items, nextPageUrl: page * 5 < held.length ? 'next' : null, total: null }
  return { code: 200, success: true, msgCode: '', msg: '', data, toUser: other }
}
const tell = (event: string, payload?: object) => SocketUser.tell(event, payload)

async function open() {
  const conversation = life.make(() => new Conversation(me, other, load))
  await vi.advanceTimersByTimeAsync(0)
  return { conversation, ids: () => conversation.rows.map(({ id }) => Number(id)) }
}
const down = (from: number, to: number) => Array.from({ length: from - to + 1 }, (_, at) => from - at)

test('pages back to the first message, though others came and went meanwhile', async () => {
  const { conversation, ids } = await open()
  expect(ids()).toEqual(down(12, 8))
  const [taken] = held.splice(2, 1)
  tell('chat:message_from_user_to_user:2:1', { id: taken!.id, user_id: 2, type: 1 })
  await vi.advanceTimersByTimeAsync(300)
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
  await vi.advanceTimersByTimeAsync(1000)
  expect(ids()).toEqual(down(12, 8))
  isDown = false
  await vi.advanceTimersByTimeAsync(5000)
  expect(ids()).toEqual(down(25, 8))
})

test('a page that was left hears nothing', async () => {
  const { ids } = await open()
  life.end()
  tell('chat:message_from_user_to_user:2:1', { id: 'x', user_id: 2, content: 'Chào' })
  expect(ids()).toEqual(down(12, 8))
})
