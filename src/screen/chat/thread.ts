import { compareStructural, makeAutoObservable, reaction } from 'mobx'
import type { ChatMessage, Content, ImageContent } from '~/components/chat/chat_message'
import { MessageEntries } from '~/components/conversation/message_entries'
import { messageOf } from '~/components/conversation/message_of'
import { once } from '~/data/remote/once'
import { ChatRepository } from '~/data/repository/chat_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { FileStore } from '~/platform/file_store'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { UserInfo } from '~/utils/user_info'
import { photoLetter, photoOf } from './photo'
import { UnsentStore } from './unsent'

const report = (error: unknown) => console.error('ERROR:', error)

/** What is posted for a message, once it is ready; a second attempt asks again. */
type Letter = () => Promise<{ content?: string; images?: string[]; listMoPostId?: number[] }>

/** What one writes to one person: kept, and sent to its end, also when the conversation is left. */
export class Thread {
  readonly entries = new MessageEntries()
  /** Typed and not sent. */
  draft: string
  private readonly letters = new Map<string, Letter>()
  /** One after the other, so that they arrive in the order in which they were written. */
  private last: Promise<unknown> = Promise.resolve()
  private readonly token = UserInfo.token
  private readonly me = DataAppController.user

  constructor(private readonly userId: number | null) {
    const conversation = `${this.me.id} ${userId}`
    const { draft, texts } = UnsentStore.get(conversation)
    this.draft = draft
    for (const [id, text] of [...texts].reverse()) {
      if (text === null) this.restorePhoto(id)
      else this.show({ type: 'text', text }, async () => ({ content: text }), id, 'error')
    }
    makeAutoObservable<this, Hidden>(this, {
      entries: false,
      letters: false,
      last: false,
      token: false,
      me: false,
      userId: false,
    })
    reaction(
      () => ({ draft: this.draft, texts: this.unsentTexts }),
      (unsent, before) => {
        if (!this.isMine) return
        UnsentStore.set(conversation, unsent)
        const ids = new Set(unsent.texts.map(([id]) => id))
        for (const [id, text] of before.texts) if (text === null && !ids.has(id)) FileStore.delete(id).catch(report)
      },
      { equals: compareStructural },
    )
  }
  private get unsentTexts() {
    const kept = this.entries.unsent.filter(({ type }) => type === 'text' || type === 'image')
    return kept.map(row => [row.id, row.type === 'text' ? row.text : null] as [string, string | null])
  }
  /** Nobody else has logged in meanwhile. */
  private get isMine() {
    return this.token === UserInfo.token
  }

  type(text: string) {
    this.draft = text
  }
  /** Shows it at once. */
  write(content: Content, letter: Letter) {
    this.send(this.show(content, letter))
  }
  writePhoto(photo: ImageContent, file: File) {
    const id = this.show(photo, photoLetter(Promise.resolve(file)))
    FileStore.set(id, file).catch(report)
    this.send(id)
  }
  /** The back-end knows a message by its id, should it have come the first time after all. */
  sendAgain(message: ChatMessage) {
    this.entries.remove(message.id)
    this.entries.write({ ...message, createdAt: Date.now(), status: 'sending' })
    this.send(message.id)
  }
  discard({ id }: ChatMessage) {
    this.letters.delete(id)
    this.entries.remove(id)
  }

  private show(content: Content, letter: Letter, id: string = crypto.randomUUID(), status: 'sending' | 'error' = 'sending') {
    this.letters.set(id, letter)
    this.entries.write({ ...content, id, author: { id: String(this.me.id) }, createdAt: Date.now(), status })
    return id
  }
  private async restorePhoto(id: string) {
    const file = FileStore.get(id).then(file => file ?? Promise.reject(new Error('Lỗi ảnh')))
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
  private send(id: string) {
    const letter = this.letters.get(id)!()
    letter.catch(() => {}) // heard of when its turn has come
    this.last = this.last.then(() => this.post(id, letter))
  }
  private async post(id: string, letter: ReturnType<Letter>) {
    try {
      const content = await letter
      if (!this.isMine) return
      const stored = await once(
        async () => (await ChatRepository.chatPerson({ userId: this.userId, id, content: '', ...content })).data!,
        () => this.find(id),
      )
      this.letters.delete(id)
      if (stored.id !== id) this.entries.change(id, { id: stored.id! })
      this.entries.receive([messageOf(stored, this.me)])
    } catch (error) {
      if (!this.isUnsent(id)) return // it has arrived: the conversation has caught up meanwhile
      this.entries.change(id, { status: 'error' })
      LumoAlert.showError((error as Error).message)
    }
  }
  private async find(id: string) {
    const { data } = await ChatRepository.getAllMess({ userId: this.userId, page: 1 })
    return data!.items!.find(mess => mess.id === id)
  }
}
type Hidden = 'letters' | 'last' | 'token' | 'me' | 'userId'

const threads = new Map<number | null, Thread>()
reaction(
  () => UserInfo.token,
  () => threads.clear(),
)

export function threadWith(userId: number | null) {
  const thread = threads.get(userId) ?? new Thread(userId)
  threads.set(userId, thread)
  return thread
}
