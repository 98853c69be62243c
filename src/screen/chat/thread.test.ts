import { beforeEach, expect, test, vi } from 'vitest'
import { messageOf } from '~/components/conversation/message_of'
import { LostReply } from '~/data/remote/failure'
import { ChatRepository } from '~/data/repository/chat_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Mess } from '~/model/mess'
import { User } from '~/model/user'
import { UserInfo } from '~/utils/user_info'
import { Thread } from './thread'

const files = vi.hoisted(() => new Map<string, File>())
vi.mock('~/platform/file_store', () => ({
  FileStore: {
    get: async (id: string) => files.get(id),
    set: async (id: string, file: File) => files.set(id, file),
    delete: async (id: string) => files.delete(id),
  },
}))
vi.mock('./photo', () => ({
  photoOf: async ({ name }: File) => ({ type: 'image', uri: name }),
  photoLetter: (file: Promise<File>) => async () => ({ content: (await file).name }),
}))

vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: vi.fn() } }))
vi.mock('~/data/repository/chat_repository', () => ({ ChatRepository: { chatPerson: vi.fn(), getAllMess: vi.fn() } }))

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

test('a photo that was not sent is there too, and its file only until it is sent', async () => {
  isDown = true
  new Thread(8).writePhoto({ type: 'image', uri: 'phòng.jpg' }, new File([], 'phòng.jpg'))
  await settle()

  isDown = false
  const thread = new Thread(8)
  await settle()
  const [photo] = thread.entries.rows
  expect(photo).toMatchObject({ uri: 'phòng.jpg', status: 'error' })
  thread.sendAgain(photo!)
  await settle()
  expect(posted).toEqual(['phòng.jpg'])
  expect(thread.entries.rows).toMatchObject([{ uri: 'phòng.jpg', status: 'seen' }])
  expect(files.size).toBe(0)
  expect(new Thread(8).entries.rows).toEqual([])
})

test('a message whose reply was lost counts as sent, whoever hears of it first', async () => {
  vi.mocked(LumoAlert.showError).mockClear()
  const thread = new Thread(6)
  const envelope = { code: 200, success: true, msgCode: null, msg: null }
  const stored = () => posted.map(id => Mess({ id, content: 'một' }))
  vi.mocked(ChatRepository.chatPerson).mockImplementation(async ({ id }) => {
    posted.push(id as string)
    throw new LostReply('Mất mạng')
  })
  vi.mocked(ChatRepository.getAllMess).mockImplementationOnce(async () => ({
    ...envelope,
    data: { currentPage: 1, items: stored(), nextPageUrl: null, total: 1 },
    toUser: User({ id: 6 }),
  }))
  write(thread, 'một')
  await settle()
  expect(shown(thread)).toEqual(['một seen'])

  vi.mocked(ChatRepository.getAllMess).mockImplementationOnce(async () => {
    thread.entries.receive(stored().map(mess => messageOf(mess, User({ id: 7 }))))
    throw new Error('Mất mạng')
  })
  write(thread, 'một')
  await settle()
  expect(shown(thread)).toEqual(['một seen', 'một seen'])
  expect(LumoAlert.showError).not.toHaveBeenCalled()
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
