import { SecureStore } from '~/platform/secure_store'
import { Failure, LostReply } from './failure'
import { heardLately } from './pipeline'

export interface Attempt {
  /** Another window may send something in the same moment. */
  id: string
  sentAt: string
  /** What was sent, as JSON has it. */
  call: any
  /** Its user has sent another one all the same. */
  isPassed?: boolean
}
interface Session {
  userId: () => number | null
  /** Asks for something small, which changes nothing. */
  knock: () => Promise<unknown>
  /** Whether to add more at this endpoint, though what was sent then may have arrived; nothing where that stays open. */
  ask: (endpoint: unknown, lost: Attempt[], call: unknown) => Promise<boolean | undefined>
}
let session: Session = { userId: () => null, knock: async () => {}, ask: async () => true }
/** The session knows whose additions they are, and can ask him. */
export const settleWith = (user: Session) => {
  session = user
}

/** Where nothing comes back, nothing is sent: then it is known for certain that nothing was added, and nobody need be asked. */
async function reach() {
  if (heardLately()) return
  const silence = await session.knock().catch((error: Error) => error)
  if (silence instanceof LostReply && !heardLately()) throw new Failure(silence.message)
}

const unpack = (stored: string | null): Attempt[] => JSON.parse(stored ?? '[]')
const known = async (key: string) => unpack(await SecureStore.get(key).catch(() => null))
/** Another window may have sent something since. */
const change = (keys: string[], by: (attempts: Attempt[]) => Attempt[]) =>
  Promise.all(
    keys.map(key =>
      SecureStore.change(key, stored => {
        const attempts = by(unpack(stored))
        return attempts.length ? JSON.stringify(attempts) : null
      }),
    ),
  )

/** Posts are reserved and reported each by itself. */
const postOf = (call: any) =>
  Object.entries({ ...call, ...call?.record }).find(([name, id]) => /^moPost\w*Id$/.test(name) && id != null)?.[1] ?? ''

/**
 * Remembers each addition on the phone until its reply has come. Where the reply was lost, or the app was ended before, only the
 * user can tell whether the addition has arrived: he is asked before the next one is sent. `endpoint.settle()` asks that
 * question without sending, for callers that check something else in between.
 */
export function settled<E extends (call: any) => Promise<unknown>>(place: string, send: E) {
  /** The user's own, and a guest's: he may have logged in since. */
  const keysOf = (call: unknown) =>
    [...new Set([session.userId(), null])].map(id => `UNSETTLED ${id} ${place} ${postOf(call)}`.trimEnd())
  const settle = async (call?: unknown) => {
    await reach()
    const keys = keysOf(call)
    const lost = (await Promise.all(keys.map(known))).flat()
    if (lost.every(({ isPassed }) => isPassed)) return
    const isWanted = await session.ask(endpoint, lost, call)
    const isAsked = ({ id }: Attempt) => lost.some(other => other.id === id)
    if (isWanted !== undefined)
      await change(keys, attempts => attempts.flatMap(one => (isAsked(one) ? (isWanted ? { ...one, isPassed: true } : []) : one)))
    if (!isWanted) throw new DOMException('Chưa gửi thêm lần nào', 'AbortError')
  }
  const endpoint = (async (call: unknown) => {
    await settle(call)
    const keys = keysOf(call)
    const attempt: Attempt = { id: crypto.randomUUID(), sentAt: new Date().toISOString(), call }
    const forget = () => change(keys, attempts => attempts.filter(one => !one.isPassed && one.id !== attempt.id))
    await change(keys.slice(0, 1), attempts => [...attempts, attempt])
    try {
      const reply = await send(call)
      forget() // nobody waits for that
      return reply
    } catch (error) {
      if (!(error instanceof LostReply)) forget()
      throw error
    }
  }) as E
  return Object.assign(endpoint, { settle })
}
