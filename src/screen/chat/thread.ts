/*
 * Holds what is written in each conversation and sends it in order, independently of the screen. A
 * written message gets a row and a letter under the same id, then joins a queue that posts one
 * message at a time. A reaction stores the draft and the unsent rows on each change, and a new
 * Thread brings them back as failed rows that wait for sendAgain. Threads are shared through
 * threadWith until the login token changes.
 */
import { compareStructural, makeAutoObservable, reaction } from 'mobx'
import type { ChatMessage, Content, ImageContent, RoomContent, TextContent } from '~/components/chat/chat_message'
import { MessageEntries } from '~/components/conversation/message_entries'
import { messageOf } from '~/components/conversation/message_of'
import { once } from '~/data/remote/once'
import { ChatRepository } from '~/data/repository/chat_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { MotelPost } from '~/model/motel_post'
import { User } from '~/model/user'
import { DraftStore } from '~/platform/draft_store'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { type UnsentMessage, UnsentMessages } from '~/session/unsent_messages'
import { UserInfo } from '~/utils/user_info'
import { photoLetter, photoOf } from './photo'

const report = (error: unknown) => console.error('ERROR:', error)

/** What is posted for a message, once it is ready; a second attempt asks again. */
type Letter = () => Promise<{ content?: string; images?: string[]; listMoPostId?: number[] }>

/** What one writes to one person: kept, and sent to its end, also when the conversation is left. */
export class Thread {
  readonly entries = new MessageEntries()
  /** Typed and not sent. */
  draft: string
  /**
   * Not observed: a new name or picture is stored along with the next change to the draft or the
   * unsent rows.
   */
  toUser: User
  /**
   * By message id, kept after a failure so that sendAgain can ask for the content again.
   */
  private readonly letters = new Map<string, Letter>()
  /** One after the other, so that they arrive in the order in which they were written. */
  private last: Promise<unknown> = Promise.resolve()
  /**
   * Noted at creation and compared with the current one before anything is stored or posted.
   */
  private readonly token = UserInfo.token
  private readonly me = DataAppController.user

  constructor(private readonly userId: number | null) {
    const conversation = String(userId)
    const { draft, messages, toUser } = UnsentMessages.get(conversation)
    this.draft = draft
    this.toUser = User({ id: userId, ...toUser })
    // Stored oldest first, so writing them in this order puts the newest on top again. This comes
    // before the reaction is set up, so restoring does not store anything.
    for (const message of messages) this.restore(message)
    makeAutoObservable<this, Hidden>(this, {
      entries: false,
      letters: false,
      last: false,
      token: false,
      me: false,
      userId: false,
      toUser: false,
    })
    // Compared by structure, and unsentOf leaves out the status: a row that merely goes from
    // sending to error is not stored again.
    reaction(
      () => ({ draft: this.draft, messages: this.unsent }),
      (unsent, before) => {
        if (!this.isMine) return
        const { name, avatarImage } = this.toUser
        UnsentMessages.set(conversation, { ...unsent, toUser: { name, avatarImage } })
        // A photo that was unsent before and is not now has been sent or dropped, so its file can
        // go. With a and b before and only b now, the file of a is deleted.
        const ids = new Set(unsent.messages.map(({ id }) => id))
        for (const message of before.messages)
          if (isPhoto(message) && !ids.has(message.id)) DraftStore.setFile(message.id, null).catch(report)
      },
      { equals: compareStructural },
    )
  }
  private get unsent(): UnsentMessage[] {
    return this.entries.unsent.map(unsentOf).reverse()
  }
  get hasFailed() {
    return this.entries.rows.some(({ status }) => status === 'error')
  }
  /** Nobody else has logged in meanwhile. */
  private get isMine() {
    return this.token === UserInfo.token
  }

  type(text: string) {
    this.draft = text
  }
  /** Shows it at once. */
  write(content: Written) {
    this.send(this.show(content, letterOf(content)))
  }
  /**
   * The letter holds the file itself, so the message still goes out if storing the file fails.
   */
  writePhoto(photo: ImageContent, file: File) {
    const id = this.show(photo, photoLetter(Promise.resolve(file)))
    DraftStore.setFile(id, file).catch(report)
    this.send(id)
  }
  /** The back-end knows a message by its id, should it have come the first time after all. */
  sendAgain(message: ChatMessage) {
    // Both steps run in one MobX action, so the reaction never sees the row missing; otherwise it
    // would delete the stored file of a photo.
    this.entries.remove(message.id)
    this.entries.write({ ...message, createdAt: Date.now(), status: 'sending' })
    this.send(message.id)
  }
  discard({ id }: ChatMessage) {
    this.letters.delete(id)
    this.entries.remove(id)
  }

  /** The conversation was cleared away. */
  clear() {
    this.draft = ''
    this.entries.clear()
  }

  /**
   * A restored message passes its old id, under which its file is stored and the back-end may
   * already know it.
   */
  private show(content: Content, letter: Letter, id: string = crypto.randomUUID(), status: 'sending' | 'error' = 'sending') {
    this.letters.set(id, letter)
    this.entries.write({ ...content, id, author: { id: String(this.me.id) }, createdAt: Date.now(), status })
    return id
  }
  private restore(message: UnsentMessage) {
    if (isPhoto(message)) return this.restorePhoto(message.id)
    const { id, text, rooms } = message
    const content: Written = rooms ? { type: 'custom', listRoom: rooms.map(MotelPost.read) } : { type: 'text', text: text! }
    this.show(content, letterOf(content), id, 'error')
  }
  /**
   * The row is written before the first await, so the photo keeps its place among the restored
   * messages; the picture follows once the file is read.
   */
  private async restorePhoto(id: string) {
    // One promise serves both the picture and the letter, so a missing file makes both fail.
    const file = DraftStore.getFile(id).then(file => file ?? Promise.reject(new Error('Lỗi ảnh')))
    this.show({ type: 'image', uri: '' }, photoLetter(file), id, 'error')
    try {
      this.entries.change(id, await photoOf(await file))
    } catch (error) {
      report(error)
      if (this.isUnsent(id)) this.entries.remove(id)
    }
  }
  private isUnsent(id: string) {
    return this.entries.unsent.some(row => row.id === id)
  }
  /**
   * Asks for the letter at once, so an upload can run while earlier messages go out; only the
   * posting waits its turn. As post catches its own errors, a failed message does not hold up the
   * next.
   */
  private send(id: string) {
    const letter = this.letters.get(id)!()
    letter.catch(() => {}) // heard of when its turn has come
    this.last = this.last.then(() => this.post(id, letter))
  }
  private async post(id: string, letter: ReturnType<Letter>) {
    try {
      const content = await letter
      if (!this.isMine) return
      // The default content gives way to that of the letter: a text replaces it, a list of rooms
      // leaves it as it is. After a lost reply, find tells whether the message was stored.
      const stored = await once(
        async () => (await ChatRepository.chatPerson({ userId: this.userId, id, content: '', ...content })).data!,
        () => this.find(id),
      )
      this.letters.delete(id)
      // The row takes the id of the stored message first, so that both carry the same one when it
      // is received.
      if (stored.id !== id) this.entries.change(id, { id: stored.id! })
      this.entries.receive([messageOf(stored, this.me)])
    } catch (error) {
      if (!this.isUnsent(id)) return // it has arrived: the conversation has caught up meanwhile
      this.entries.change(id, { status: 'error' })
      LumoAlert.showError((error as Error).message)
    }
  }
  /**
   * Looks at the first page only, and gives undefined if the message is not there.
   */
  private async find(id: string) {
    const { data } = await ChatRepository.getAllMess({ userId: this.userId, page: 1 })
    return data!.items!.find(mess => mess.id === id)
  }
}
/**
 * Private members are missing from keyof Thread, so makeAutoObservable accepts overrides for them
 * only when they are named here.
 */
type Hidden = 'letters' | 'last' | 'token' | 'me' | 'userId'

type Written = TextContent | RoomContent
const letterOf =
  (content: Written): Letter =>
  async () =>
    content.type === 'text' ? { content: content.text } : { listMoPostId: content.listRoom.map(({ id }) => id!) }

/**
 * An empty text still counts as text, because only undefined is tested.
 */
const isPhoto = ({ text, rooms }: UnsentMessage) => text === undefined && !rooms
/**
 * An image yields nothing but its id, which is how isPhoto recognises it later.
 */
const unsentOf = (message: ChatMessage): UnsentMessage => ({
  id: message.id,
  ...(message.type === 'text' && { text: message.text }),
  ...(message.type === 'custom' && { rooms: message.listRoom.map(MotelPost.write) }),
})

const threads = new Map<number | null, Thread>()
// A new login starts with new Threads; those still at work stop at isMine.
reaction(
  () => UserInfo.token,
  () => threads.clear(),
)

export function threadWith(userId: number | null) {
  const thread = threads.get(userId) ?? new Thread(userId)
  threads.set(userId, thread)
  return thread
}

/** Whom a message has not reached. */
export const unreached = () => [...threads.values()].filter(({ hasFailed }) => hasFailed).map(({ toUser }) => toUser)
