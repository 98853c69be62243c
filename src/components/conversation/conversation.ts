import { makeAutoObservable, observableRef, runInAction, when } from 'mobx'
import type { ChatMessage } from '~/components/chat/chat_message'
import { type AllMessRes, ChatPersonData } from '~/data/remote/response_request/chat'
import { SocketUser } from '~/data/socket/socket_user'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Lifetime } from '~/kit/navigator/lifetime'
import type { BoxChat } from '~/model/box_chat'
import { Mess } from '~/model/mess'
import type { Of } from '~/model/record'
import type { User } from '~/model/user'
import { hear } from './hear'
import { MessageEntries } from './message_entries'
import { messageOf } from './message_of'

type Load = (call: { userId: number | null; page: number }) => Promise<Of<typeof AllMessRes>>

/** What two people write to each other, as one of them sees it; kept current for as long as its page is there. */
export class Conversation {
  isLoading = false
  /** The last request failed: nothing more is sent by itself until someone tries again. */
  hasFailed = false
  private isEnd = false
  /** As many messages as a page holds; 0 until the first one is here. */
  private pageSize = 0
  private isBehind = false
  /** Catches up one after the other. */
  private last: Promise<unknown> = Promise.resolve()
  private readonly life = Lifetime.current

  constructor(
    private readonly me: User,
    /** The other one, as the back-end last told. */
    public toUser: User,
    private readonly load: Load,
    readonly entries = new MessageEntries(),
    /** What is shown of a message. */
    private readonly part = (mess: Mess) => mess,
  ) {
    makeAutoObservable<this, 'me' | 'load' | 'part' | 'isBehind' | 'last'>(this, {
      me: false,
      load: false,
      part: false,
      isBehind: false,
      last: false,
      toUser: observableRef,
      entries: false,
    })
    const receive = hear(Mess, mess => this.receive(mess))
    const ends = [
      SocketUser.listenUserWithId(me.id!, toUser.id!, receive),
      SocketUser.listenUserWithId(toUser.id!, me.id!, receive),
      SocketUser.chatListPerson(
        me.id!,
        hear(ChatPersonData, ({ items }) => this.compare(items!)),
      ),
      SocketUser.onConnected(() => this.resume()),
    ]
    this.life.onEnd(() => {
      for (const end of ends) end()
    })
    entries.showUntil(this.life)
    this.retry()
  }

  /** Newest first. */
  get rows() {
    return this.entries.rows
  }
  get userId() {
    return String(this.me.id)
  }

  /** The oldest message comes near to view. */
  more() {
    if (!this.isLoading && !this.isEnd && !this.hasFailed) return this.retry()
  }
  async retry() {
    this.isLoading = true
    this.hasFailed = false
    try {
      await (this.pageSize ? this.getOlder() : this.catchUp())
    } catch (error) {
      if (this.life.isOver) return
      runInAction(() => {
        this.hasFailed = true
      })
      LumoAlert.showError((error as Error).message)
    }
    runInAction(() => {
      this.isLoading = false
    })
  }

  /** What the user writes on another phone is pushed only as a new list of conversations, with the time of the newest message. */
  private compare(boxes: BoxChat[]) {
    const box = boxes.find(({ vsUserId }) => vsUserId === this.toUser.id)
    if (box?.isMyLastMessage !== 1) return
    const time = box.updatedAt?.valueOf()
    // It may be what this phone is just sending.
    when(
      () => !this.entries.isSending,
      () => this.entries.sent.some(({ createdAt }) => createdAt === time) || this.resume(),
    )
  }
  /** What came while nothing was heard; it tries until it has it. */
  resume() {
    this.isBehind = true
    this.last = this.last
      .then(async () => this.isBehind && !this.life.isOver && this.catchUp())
      .catch(() => setTimeout(() => this.resume(), 5000))
  }
  /** The newest page, and those before it until they join what is here. For a reader who has just come, one will do. */
  private async catchUp() {
    const isFirst = !this.pageSize
    const before = this.entries.sent
    const fresh: ChatMessage[] = []
    this.isBehind = false
    for (let page = 1; ; page++) {
      const { messages, isLast } = await this.getAllMess(page)
      fresh.push(...messages)
      const isJoined = this.entries.isJoinedBy(messages.at(-1))
      if (!isFirst && !isLast && !isJoined) continue
      this.entries.catchUp(fresh, before, isLast || !isJoined)
      return this.succeed(isLast)
    }
  }
  /** Pages are counted from the newest message, whose number may have changed: the next one is found by what is here. */
  private async getOlder(): Promise<void> {
    const { length } = this.rows
    for (let page = Math.floor(this.entries.sent.length / this.pageSize) + 1; ; page++) {
      const { messages, isLast } = await this.getAllMess(page)
      if (!this.entries.receiveOlder(messages)) {
        await this.catchUp()
        return this.getOlder()
      }
      if (isLast || this.rows.length > length) return this.succeed(isLast)
    }
  }
  private succeed(isLast: boolean) {
    this.hasFailed = false
    if (isLast) this.isEnd = true
  }

  private async getAllMess(page: number) {
    const { data, toUser } = await this.load({ userId: this.toUser.id, page })
    if (!data || !toUser) throw new Error('Có lỗi xảy ra')
    const items = data.items ?? []
    const isLast = data.nextPageUrl === null || !items.length
    runInAction(() => {
      this.toUser = toUser
      this.pageSize ||= items.length || 1
    })
    return { messages: items.map(mess => messageOf(this.part(mess), mess.isSender ? this.me : toUser)), isLast }
  }
  private receive(mess: Mess) {
    if (mess.type === 1) this.entries.takeBack(mess.id!)
    else this.entries.receive([messageOf(this.part(mess), mess.userId === this.me.id ? this.me : this.toUser)])
  }
}
