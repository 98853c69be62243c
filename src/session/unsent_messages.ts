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
}

const prefix = 'UNSENT '

/** Like every draft, it outlives the app, which a phone may end at any time, but no logout. */
export const UnsentMessages = {
  get: (conversation: string): Unsent => JSON.parse(DraftStore.get(prefix + conversation) ?? '{"draft":"","messages":[]}'),
  set(conversation: string, unsent: Unsent) {
    const isEmpty = !unsent.draft && !unsent.messages.length
    return DraftStore.set(prefix + conversation, isEmpty ? null : JSON.stringify(unsent))
  },
  /** How many a logout would lose, with those that are only typed. */
  count() {
    const conversations = DraftStore.names().filter(name => name.startsWith(prefix))
    return conversations.reduce((sum, name) => {
      const { draft, messages } = this.get(name.slice(prefix.length))
      return sum + messages.length + (draft.trim() ? 1 : 0)
    }, 0)
  },
}
