import { reaction } from 'mobx'
import type { ChatMessage, Content } from '~/components/chat/chat_message'
import { MessageEntries } from '~/components/conversation/message_entries'
import { messageOf } from '~/components/conversation/message_of'
import { ChatRepository } from '~/data/repository/chat_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { UserInfo } from '~/utils/user_info'

/** What is posted for a message, once it is ready; a second attempt asks again. */
type Letter = () => Promise<{ content?: string; images?: string[]; listMoPostId?: number[] }>

/** What one writes to one person: kept, and sent to its end, also when the conversation is left. */
export class Thread {
  readonly entries = new MessageEntries()
  /** Typed and not sent. */
  draft = ''
  private readonly letters = new Map<string, Letter>()
  /** One after the other, so that they arrive in the order in which they were written. */
  private last: Promise<unknown> = Promise.resolve()

  private readonly token = UserInfo.token

  constructor(private readonly userId: number | null) {}

  /** Shows it at once. */
  write(content: Content, letter: Letter) {
    const id = crypto.randomUUID()
    this.letters.set(id, letter)
    this.send({ ...content, id, author: { id: String(DataAppController.user.id) } })
  }
  /** The back-end knows a message by its id, should it have come the first time after all. */
  sendAgain = (message: ChatMessage) => {
    this.entries.remove(message.id)
    this.send(message)
  }
  discard = ({ id }: ChatMessage) => {
    this.letters.delete(id)
    this.entries.remove(id)
  }

  private send(message: ChatMessage) {
    this.entries.write({ ...message, createdAt: Date.now(), status: 'sending' })
    const letter = this.letters.get(message.id)!()
    letter.catch(() => {}) // heard of when its turn has come
    this.last = this.last.then(() => this.post(message.id, letter))
  }
  private async post(id: string, letter: ReturnType<Letter>) {
    try {
      const content = await letter
      if (this.token !== UserInfo.token) return // someone else is here now
      const { data } = await ChatRepository.chatPerson({ userId: this.userId, id, content: '', ...content })
      this.letters.delete(id)
      if (data!.id !== id) this.entries.change(id, { id: data!.id! })
      this.entries.receive([messageOf(data!, DataAppController.user)])
    } catch (error) {
      this.entries.change(id, { status: 'error' })
      LumoAlert.showError((error as Error).message)
    }
  }
}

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
