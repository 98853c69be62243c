import { isOnline } from '~/platform/online'
import { SecureStore } from '~/platform/secure_store'
import { LostReply } from './failure'

export interface Attempt {
  sentAt: string
  /** What was sent, as JSON has it. */
  call: any
}
interface Session {
  userId: () => number | null
  /** Whether to add more at this endpoint, though what was sent then may have arrived; nothing where that stays open. */
  ask: (endpoint: unknown, lost: Attempt, call: unknown) => Promise<boolean | undefined>
}
let session: Session = { userId: () => null, ask: async () => true }
/** The session knows whose additions they are, and can ask him. */
export const settleWith = (user: Session) => {
  session = user
}

/**
 * What is added is kept in mind until its reply has come. Where that was lost, or the app has ended meanwhile, only the user can
 * tell whether it has arrived: he is asked before the next one goes. `settle` asks only, for whoever has to look at something
 * else between the answer and the sending.
 */
export function settled<E extends (call: any) => Promise<unknown>>(place: string, send: E) {
  const keyOf = () => `UNSETTLED ${session.userId()} ${place}`
  const settle = async (call: unknown) => {
    const key = keyOf()
    const lost = await SecureStore.get(key).catch(() => null)
    if (lost === null || !isOnline()) return
    const isWanted = await session.ask(endpoint, JSON.parse(lost), call)
    if (isWanted !== undefined) await SecureStore.set(key, null)
    if (!isWanted) throw new DOMException('Chưa gửi thêm lần nào', 'AbortError')
  }
  const endpoint = (async (call: unknown) => {
    if (!isOnline()) return send(call) // it fails before anything has left
    await settle(call)
    const key = keyOf()
    const attempt = JSON.stringify({ sentAt: new Date().toISOString(), call })
    // Another window may have sent something since.
    const forget = async () => (await SecureStore.get(key)) === attempt && SecureStore.set(key, null)
    await SecureStore.set(key, attempt) // plain settings reach the disk up to a minute later
    try {
      const reply = await send(call)
      await forget()
      return reply
    } catch (error) {
      if (!(error instanceof LostReply)) await forget()
      throw error
    }
  }) as E
  return Object.assign(endpoint, { settle })
}
