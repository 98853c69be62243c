import { now } from '~/utils/now'
import type { ChatMessage } from './chat_message'

const MINUTE = 60_000

/** A message with what its neighbours make of it. */
export interface ChatEntry {
  message: ChatMessage
  isOwn: boolean
  /** Says above it when it was written. */
  isDated: boolean
  /** The next one belongs to it: no space, no picture of the author between them. */
  nextMessageInGroup: boolean
  showName: boolean
}
interface Known {
  entry: ChatEntry
  older?: ChatMessage
  newer?: ChatMessage
  isNamePending: boolean
}

const gap = (older: ChatMessage, newer: ChatMessage) =>
  older.createdAt === undefined || newer.createdAt === undefined ? undefined : newer.createdAt - older.createdAt
const dayOf = ({ createdAt }: ChatMessage) => new Date(createdAt!).getDate()

/**
 * Lays out a conversation, newest first. What stays as it was keeps its entry, so that a long conversation is not drawn
 * anew for each message.
 */
export function chatLayout() {
  let known = new WeakMap<ChatMessage, Known>()
  let today = ''

  return function calculateChatMessages(messages: readonly ChatMessage[], userId: string): ChatEntry[] {
    const day = new Date(now()).toDateString()
    if (day !== today) known = new WeakMap() // what was written today bears its date tomorrow
    today = day
    const entries = new Array<ChatEntry>(messages.length)
    /** A group has begun with a picture: the name stands above its first text. */
    let isNamePending = false
    for (let at = messages.length - 1; at >= 0; at--) {
      const message = messages[at]!
      const [older, newer] = [messages[at + 1], messages[at - 1]]
      const isOwn = message.author.id === userId
      const isFirstOfGroup = !isOwn && (!older || older.author.id !== message.author.id || (gap(older, message) ?? 0) > MINUTE)
      if (isFirstOfGroup) isNamePending = true

      const last = known.get(message)
      if (last && last.older === older && last.newer === newer && last.isNamePending === isNamePending) entries[at] = last.entry
      else {
        const before = older && gap(older, message)
        const after = newer && gap(message, newer)
        const entry: ChatEntry = {
          message,
          isOwn,
          isDated:
            message.createdAt !== undefined &&
            (!older || (before !== undefined && (before >= 15 * MINUTE || dayOf(older) !== dayOf(message)))),
          nextMessageInGroup: newer?.author.id === message.author.id && after !== undefined && after <= MINUTE,
          showName: !isOwn && message.type === 'text' && isNamePending,
        }
        known.set(message, { entry, older, newer, isNamePending })
        entries[at] = entry
      }
      if (message.type === 'text') isNamePending = false
    }
    return entries
  }
}

const date = new Intl.DateTimeFormat('vi', { day: 'numeric', month: 'short' })
const time = new Intl.DateTimeFormat('vi', { hour: '2-digit', minute: '2-digit', hourCycle: 'h23' })

/** "09:05" today, else "20 thg 7, 09:05". */
export function getVerboseDateTimeRepresentation(moment: Date) {
  const isToday = moment.toDateString() === new Date().toDateString()
  return isToday ? time.format(moment) : `${date.format(moment)}, ${time.format(moment)}`
}
