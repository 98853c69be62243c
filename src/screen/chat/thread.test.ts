import { beforeEach, expect, test, vi } from 'vitest'
import { ChatRepository } from '~/data/repository/chat_repository'
import { Mess } from '~/model/mess'
import { UserInfo } from '~/utils/user_info'
import { Thread } from './thread'

vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: vi.fn() } }))
vi.mock('~/data/repository/chat_repository', () => ({ ChatRepository: { chatPerson: vi.fn() } }))

/** What the back-end was given, in its order. */
const posted: string[] = []
let isDown: boolean
beforeEach(() => {
  posted.length = 0
  isDown = false
  vi.mocked(ChatRepository.chatPerson).mockImplementation(async ({ id, content }) => {
    if (isDown) throw new Error('Mất mạng')
    posted.push(content as string)
    return { code: 200, success: true, msgCode: null, msg: null, data: Mess({ id: id as string, content: content as string }) }
  })
})
const write = (thread: Thread, text: string, ready = Promise.resolve()) =>
  thread.write({ type: 'text', text }, async () => {
    await ready
    return { content: text }
  })
const shown = ({ entries }: Thread) => entries.rows.map(row => `${row.type === 'text' && row.text} ${row.status}`).reverse()
const settle = () => new Promise(done => setTimeout(done))

test('messages arrive in the order in which they were written, whichever is ready first', async () => {
  const thread = new Thread(3)
  let finish = () => {}
  write(thread, 'một', new Promise(done => (finish = done)))
  write(thread, 'hai')
  await settle()
  expect(posted).toEqual([])
  finish()
  await settle()
  expect(posted).toEqual(['một', 'hai'])
  expect(shown(thread)).toEqual(['một seen', 'hai seen'])
})

test('what was not sent is there when the app starts again, and goes out only when it is told to', async () => {
  isDown = true
  const before = new Thread(4)
  write(before, 'một')
  write(before, 'hai')
  before.type('ba')
  await settle()

  isDown = false
  const thread = new Thread(4)
  expect([...shown(thread), thread.draft]).toEqual(['một error', 'hai error', 'ba'])
  await settle()
  expect(posted).toEqual([])
  thread.sendAgain(thread.entries.rows[1]!)
  await settle()
  expect(shown(thread)).toEqual(['một seen', 'hai error'])
})

test('nothing goes out in the name of someone who has logged in meanwhile', async () => {
  const thread = new Thread(5)
  let finish = () => {}
  write(thread, 'một', new Promise(done => (finish = done)))
  await UserInfo.setToken('other')
  finish()
  await settle()
  expect(posted).toEqual([])
})
