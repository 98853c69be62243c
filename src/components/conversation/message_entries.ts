import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import type { ChatMessage } from '~/components/chat/chat_message'
import type { Lifetime } from '~/kit/navigator/lifetime'

const isSent = ({ status }: ChatMessage) => status !== 'sending' && status !== 'error'
type Moment = Pick<ChatMessage, 'id' | 'createdAt'>
const isNewer = (one: Moment, other: Moment) => one.createdAt! > other.createdAt!
/** Before the first message. */
const START: Moment = { id: '', createdAt: 0 }

/**
 * The messages of one conversation, newest first: each once, whichever way it comes. Those that the back-end does not hold
 * yet stand before all that it does, in the order in which they were written.
 */
export class MessageEntries {
  rows: readonly ChatMessage[] = []
  /** Nothing is missing below it. What came in since, such as one's own, may have left others out. */
  private complete?: Moment
  private shown = 0

  constructor() {
    makeAutoObservable<this, 'complete' | 'shown'>(this, { rows: observableRef, complete: false, shown: false })
  }

  get sent() {
    return this.rows.filter(isSent)
  }
  get unsent() {
    return this.rows.filter(row => !isSent(row))
  }

  get isSending() {
    return this.rows.some(({ status }) => status === 'sending')
  }

  /** Of one's own, before it is sent. */
  write(message: ChatMessage) {
    this.rows = [message, ...this.rows]
  }
  change(id: string, changes: Partial<ChatMessage>) {
    this.rows = this.rows.map(row => (row.id === id ? ({ ...row, ...changes } as ChatMessage) : row))
  }
  remove(id: string) {
    this.rows = this.rows.filter(row => row.id !== id)
  }
  /** A page shows them until `life` is over; the last one leaves as many as fill the first view of the next. */
  showUntil(life: Lifetime) {
    this.shown++
    life.onEnd(() => --this.shown || this.trim())
  }
  private trim() {
    const newest = new Set(this.sent.slice(0, 20))
    this.rows = this.rows.filter(row => !isSent(row) || newest.has(row))
  }
  /** Its author does not want it read any more: it shrinks away where it was. */
  takeBack(id: string) {
    this.change(id, { isLeaving: true })
    setTimeout(() => this.remove(id), 250)
  }

  /** What came last: a live message, the reply to one's own, the newest page; newest first. */
  receive(messages: readonly ChatMessage[]) {
    const rows = [...this.rows]
    for (const message of [...messages].reverse()) {
      const at = rows.findIndex(({ id }) => id === message.id)
      const known = rows[at]
      if (known && isSent(known)) continue
      if (known) rows.splice(at, 1)
      const place = rows.findIndex(row => isSent(row) && !isNewer(row, message))
      rows.splice(place < 0 ? rows.length : place, 0, known ? sentCopy(known, message) : message)
    }
    this.rows = rows
  }
  /** The next page back. False where it tells that newer ones are missing, too. */
  receiveOlder(messages: readonly ChatMessage[]) {
    const known = new Set(this.rows.map(({ id }) => id))
    const fresh = messages.filter(({ id }) => !known.has(id))
    if (fresh.some(message => isNewer(message, this.complete!))) return false
    const oldest = this.sent.at(-1)
    const isOlder = (message: ChatMessage) => !oldest || !isNewer(message, oldest)
    this.rows = [...this.rows, ...fresh.filter(isOlder)]
    this.receive(fresh.filter(message => !isOlder(message)))
    return true
  }
  /** Whether the newest pages, up to this message, join what is here without a gap. */
  isJoinedBy(oldest: ChatMessage | undefined) {
    const { complete } = this
    return !!oldest && !!complete && (oldest.id === complete.id || isNewer(complete, oldest))
  }
  /** The newest pages. Of the messages `before`, what they should hold and don't was taken back; `isAll`: they hold all there is. */
  catchUp(messages: readonly ChatMessage[], before: readonly ChatMessage[], isAll: boolean) {
    const there = new Set(messages.map(({ id }) => id))
    const oldest = messages.at(-1)
    const gone = new Set(before.filter(row => !there.has(row.id) && (isAll || isNewer(row, oldest!))))
    this.complete = messages[0] ?? START
    runInAction(() => {
      if (gone.size) this.rows = this.rows.filter(row => !gone.has(row))
      this.receive(messages)
    })
  }
  /** The conversation was cleared away, with what has failed in it. */
  clear() {
    this.rows = this.rows.filter(({ status }) => status === 'sending')
  }
}

/** One's own picture stays the one on this phone: it need not load again. */
const sentCopy = (known: ChatMessage, { createdAt, status, ...message }: ChatMessage) =>
  ({ ...(known.type === 'image' && known.uri ? known : message), createdAt, status }) as ChatMessage
