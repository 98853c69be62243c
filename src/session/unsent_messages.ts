import { FileStore } from '~/platform/file_store'
import { SecureStore } from '~/platform/secure_store'
import { UserInfo } from '~/utils/user_info'

/** A text, rooms as the back-end writes them, or neither for a photo, which lies in a file under this id. */
export interface UnsentMessage {
  id: string
  text?: string
  rooms?: unknown[]
}
/** What was written to one person and is not sent: the text in the field, and those that wait or have failed, the oldest first. */
export interface Unsent {
  draft: string
  messages: UnsentMessage[]
}

const KEY = 'UNSENT_MESSAGES'
const read = async () => JSON.parse((await SecureStore.get(KEY)) ?? '{}') as Record<string, Unsent | undefined>

/** One after the other, so that none writes over another one's change. */
let last: Promise<unknown> = Promise.resolve()
const inTurn = <T>(act: () => Promise<T>) => {
  const done = last.then(act)
  last = done.catch(error => console.error('ERROR:', error))
  return done
}

/** It outlives the app, which a phone may end at any time, but no logout. */
export const UnsentMessages = {
  get: (conversation: string) => inTurn(async (): Promise<Unsent> => (await read())[conversation] ?? { draft: '', messages: [] }),
  set(conversation: string, unsent: Unsent) {
    const isEmpty = !unsent.draft && !unsent.messages.length
    return inTurn(async () =>
      SecureStore.set(KEY, JSON.stringify({ ...(await read()), [conversation]: isEmpty ? undefined : unsent })),
    )
  },
  /** How many a logout would lose. */
  count: () => inTurn(async () => Object.values(await read()).reduce((sum, unsent) => sum + unsent!.messages.length, 0)),
}
UserInfo.onLogout(() => inTurn(() => Promise.all([SecureStore.set(KEY, null), FileStore.clear()])))
