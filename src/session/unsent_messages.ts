import type { User } from '~/model/user'
import { DraftStore } from '~/platform/draft_store'

/** A text, rooms as the back-end writes them, or neither for a photo, which lies in a file under this id. */
export interface UnsentMessage {
  id: string
  text?: string
  rooms?: unknown[]
}
/** What was written to one person and is not sent: the text in the field, and those that wait or have failed, the oldest first. */
interface Unsent {
  draft: string
  messages: UnsentMessage[]
  /** Where it is the first message to someone, nothing but the phone knows whom it was for. */
  toUser?: Pick<User, 'name' | 'avatarImage'>
}

const prefix = 'UNSENT '

/** Like every draft, it outlives the app, which a phone may end at any time, but no logout. */
export const UnsentMessages = {
  get: (conversation: string): Unsent => JSON.parse(DraftStore.get(prefix + conversation) ?? '{"draft":"","messages":[]}'),
  set(conversation: string, unsent: Unsent) {
    const isEmpty = !unsent.draft && !unsent.messages.length
    return DraftStore.set(prefix + conversation, isEmpty ? null : JSON.stringify(unsent))
  },
  conversations: () => DraftStore.names().flatMap(name => (name.startsWith(prefix) ? name.slice(prefix.length) : [])),
  /** How many a logout would lose, with those that are only typed. */
  count() {
    return this.conversations().reduce((sum, conversation) => {
      const { draft, messages } = this.get(conversation)
      return sum + messages.length + (draft.trim() ? 1 : 0)
    }, 0)
  },
}
