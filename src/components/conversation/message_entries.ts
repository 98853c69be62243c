import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import type { ChatMessage } from '~/components/chat/chat_message'
import type { Lifetime } from '~/kit/navigator/lifetime'

const isSent = ({ status }: ChatMessage) => status !== 'sending' && status !== 'error'
const isNewer = (one: ChatMessage, other: ChatMessage) => one.createdAt! > other.createdAt!

/**
 * The messages of one conversation, newest first: each once, whichever way it comes. Those that the back-end does not hold
 * yet stand before all that it does, in the order in which they were written.
 */
export class MessageEntries {
  rows: readonly ChatMessage[] = []
  private shown = 0

  constructor() {
    makeAutoObservable<this, 'shown'>(this, { rows: observableRef, shown: false })
  }

  get sent() {
    return this.rows.filter(isSent)
  }
  get unsent() {
    return this.rows.filter(row => !isSent(row))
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
  /** The next page back. */
  receiveOlder(messages: readonly ChatMessage[]) {
    const known = new Set(this.rows.map(({ id }) => id))
    this.rows = [...this.rows, ...messages.filter(({ id }) => !known.has(id))]
  }
  /** All that was written since some of the messages `before`. What they no longer hold was taken back. */
  catchUp(messages: readonly ChatMessage[], before: readonly ChatMessage[], isAll = false) {
    const there = new Set(messages.map(({ id }) => id))
    const oldest = messages.at(-1)
    const gone = new Set(before.filter(row => !there.has(row.id) && (isAll || !oldest || isNewer(row, oldest))))
    runInAction(() => {
      if (gone.size) this.rows = this.rows.filter(row => !gone.has(row))
      this.receive(messages)
    })
  }
}

/** One's own picture stays the one on this phone: it need not load again. */
const sentCopy = (known: ChatMessage, { createdAt, status, ...message }: ChatMessage) =>
  ({ ...(known.type === 'image' && known.uri ? known : message), createdAt, status }) as ChatMessage
