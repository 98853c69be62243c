import { makeAutoObservable, observableRef, reaction, runInAction } from 'mobx'
import { Conversation } from '~/components/conversation/conversation'
import { ChatRepository } from '~/data/repository/chat_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Lifetime } from '~/kit/navigator/lifetime'
import type { MotelPost } from '~/model/motel_post'
import type { User } from '~/model/user'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { goLive, live } from '~/session/live'
import { photoOf } from './photo'
import { threadWith } from './thread'

/** One's own conversation with someone. */
export class ChatDetailController {
  readonly thread
  readonly conversation
  readonly draft = () => this.thread.draft

  constructor(
    user: User,
    /** A room to talk about, which goes out with the first message. */
    public motelPost: MotelPost | null | undefined,
  ) {
    this.thread = threadWith(user.id)
    this.conversation = new Conversation(DataAppController.user, user, ChatRepository.getAllMess, this.thread.entries)
    makeAutoObservable(this, { motelPost: observableRef, thread: false, conversation: false, draft: false })
    // Someone opened by a notification has no name yet.
    const follow = (toUser: User) => {
      if (toUser.name !== null) this.thread.toUser = toUser
    }
    reaction(() => this.conversation.toUser, follow, { fireImmediately: true, signal: Lifetime.current.signal })
    goLive('chat', { userId: user.id!, refresh: () => this.conversation.resume() })
    Lifetime.current.onEnd(() => this.leave(user.id!))
  }
  /** What came in meanwhile has been read: the back-end takes it so when it is asked for the conversation. */
  private async leave(userId: number) {
    if (live.chatList) return live.chatList.seen(userId)
    await ChatRepository.getAllMess({ userId, page: 1 }).catch(() => {})
    DataAppController.getBadge()
  }

  sendText(text: string) {
    this.sendMotelPost()
    this.thread.write({ type: 'text', text })
  }
  /** Shown once it is decoded, stored meanwhile. */
  async sendImage(file: File | undefined) {
    if (!file) return
    try {
      const photo = await photoOf(file)
      runInAction(() => this.sendMotelPost())
      this.thread.writePhoto(photo, file)
    } catch (error) {
      LumoAlert.showError((error as Error).message)
    }
  }
  handleSendMotelPost(listRoom: MotelPost[]) {
    this.thread.write({ type: 'custom', listRoom })
  }
  private sendMotelPost() {
    if (this.motelPost) this.handleSendMotelPost([this.motelPost])
    this.motelPost = null
  }
}
