/*
 * Drives Thread against a pretend back-end, file store and photo upload, and checks what is
 * posted, what is shown and what survives a restart. The pretend back-end logs its calls in
 * posted, while isDown and upload.isDone let a test make sending fail or hold a photo back. A
 * restart is a second Thread for the same user id, which finds only what the first one stored.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { messageOf } from '~/components/conversation/message_of'
import { LostReply } from '~/data/remote/failure'
import { ChatRepository } from '~/data/repository/chat_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Mess } from '~/model/mess'
import { MotelPost } from '~/model/motel_post'
import { User } from '~/model/user'
import { UnsentMessages } from '~/session/unsent_messages'
import { UserInfo } from '~/utils/user_info'
import { Thread } from './thread'

/**
 * Hoisted because vi.mock factories are moved above the imports and would otherwise run before
 * this map exists.
 */
const files = vi.hoisted(() => new Map<string, File>())
vi.mock('~/platform/file_store', () => ({
  FileStore: {
    get: async (id: string) => files.get(id),
    set: async (id: string, file: File) => files.set(id, file),
    delete: async (id: string) => files.delete(id),
    clear: async () => files.clear(),
  },
}))
/** What a photo waits for before it can go out. */
const upload = vi.hoisted(() => ({ isDone: Promise.resolve() }))
vi.mock('./photo', () => ({
  photoOf: async ({ name }: File) => ({ type: 'image', uri: name }),
  // The promise is read when the letter is asked for, so a test has to replace upload.isDone
  // before it writes the photo.
  photoLetter: (file: Promise<File>) => async () => {
    await upload.isDone
    return { content: (await file).name }
  },
}))

vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: vi.fn() } }))
vi.mock('~/data/repository/chat_repository', () => ({ ChatRepository: { chatPerson: vi.fn(), getAllMess: vi.fn() } }))

/** What the back-end was given, in its order. */
const posted: string[] = []
let isDown: boolean
// The implementation is set anew for each test, since the one about lost replies puts its own in
// place.
beforeEach(() => {
  posted.length = 0
  isDown = false
  upload.isDone = Promise.resolve()
  vi.mocked(ChatRepository.chatPerson).mockImplementation(async ({ id, content, listMoPostId }) => {
    if (isDown) throw new Error('Mất mạng')
    // A list with one id prints as that id, so [9] is logged as "phòng 9".
    posted.push(listMoPostId ? `phòng ${listMoPostId}` : (content as string))
    const moPosts = listMoPostId && [MotelPost()]
    return { code: 200, success: true, msgCode: null, msg: null, data: Mess({ id: id as string, content, moPosts } as Mess) }
  })
})
const write = (thread: Thread, text: string) => thread.write({ type: 'text', text })
const writePhoto = (thread: Thread) => thread.writePhoto({ type: 'image', uri: 'phòng.jpg' }, new File([], 'phòng.jpg'))
/**
 * Rows are held newest first; reversed, they read in the order of a conversation.
 */
const shown = ({ entries }: Thread) =>
  entries.rows.map(row => `${row.type === 'text' ? row.text : row.type} ${row.status}`).reverse()
/** The app starts again. */
const restart = async (userId: number) => {
  // Built directly and not through threadWith, which would hand back the Thread already in memory.
  const thread = new Thread(userId)
  await settle()
  return thread
}
/**
 * A timer fires after the promise callbacks already queued, so chains of resolved promises have
 * run by then.
 */
const settle = () => new Promise(done => setTimeout(done))

test('messages arrive in the order in which they were written, whichever is ready first', async () => {
  const thread = new Thread(3)
  let finish = () => {}
  upload.isDone = new Promise(done => (finish = done))
  writePhoto(thread)
  write(thread, 'hai')
  await settle()
  // The text is ready at once, yet it waits behind the photo.
  expect(posted).toEqual([])
  finish()
  await settle()
  expect(posted).toEqual(['phòng.jpg', 'hai'])
  expect(shown(thread)).toEqual(['image seen', 'hai seen'])
})

test('what was not sent is there when the app starts again, and goes out only when it is told to', async () => {
  isDown = true
  const before = await restart(4)
  before.toUser = User({ id: 4, name: 'Lan' })
  write(before, 'một')
  before.write({ type: 'custom', listRoom: [MotelPost({ id: 9, title: 'Phòng gác xép', money: 2_500_000 })] })
  before.type('ba')
  await settle()
  // Two failed messages and the draft make three.
  expect(UnsentMessages.count()).toBe(3)

  isDown = false
  const thread = await restart(4)
  expect([...shown(thread), thread.draft]).toEqual(['một error', 'custom error', 'ba'])
  // The newest row comes first, so this is the room and not the text.
  expect(thread.entries.rows[0]).toMatchObject({ listRoom: [{ title: 'Phòng gác xép', money: 2_500_000 }] })
  expect(posted).toEqual([])
  expect(thread.toUser).toEqual(before.toUser)
  thread.sendAgain(thread.entries.rows[0]!)
  await settle()
  expect(posted).toEqual(['phòng 9'])
  // The room was written second, but once received it stands before the text that is still unsent.
  expect(shown(thread)).toEqual(['custom seen', 'một error'])
  await UserInfo.logout()
  expect(UnsentMessages.count()).toBe(0)
})

test('a photo that was not sent is there too, and its file only until it is sent', async () => {
  isDown = true
  writePhoto(await restart(8))
  await settle()

  isDown = false
  const thread = await restart(8)
  const [photo] = thread.entries.rows
  expect(photo).toMatchObject({ uri: 'phòng.jpg', status: 'error' })
  thread.sendAgain(photo!)
  await settle()
  expect(posted).toEqual(['phòng.jpg'])
  expect(thread.entries.rows).toMatchObject([{ uri: 'phòng.jpg', status: 'seen' }])
  // The row is no longer unsent, so the reaction in Thread has deleted its file.
  expect(files.size).toBe(0)
  expect((await restart(8)).entries.rows).toEqual([])
})

test('a message whose reply was lost counts as sent, whoever hears of it first', async () => {
  // The mock is shared, and the failures of earlier tests have already called it.
  vi.mocked(LumoAlert.showError).mockClear()
  const thread = new Thread(6)
  const envelope = { code: 200, success: true, msgCode: null, msg: null }
  // A function, so that it sees the ids posted by the time the conversation is fetched.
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

  // Here the message turns up in the conversation while the lookup is running, and the lookup
  // itself then fails. The row has already arrived, so no error may be shown.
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
  upload.isDone = new Promise(done => (finish = done))
  writePhoto(thread)
  // The token changes while the photo is still waiting, after the Thread has noted the old one.
  await UserInfo.setToken('other')
  finish()
  await settle()
  expect(posted).toEqual([])
})
