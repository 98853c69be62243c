import { LostReply } from './failure'

/** Does what must not be done twice. Where its reply is lost, `find` looks whether it was done: then that counts. */
export async function once<T>(send: () => Promise<T>, find: () => Promise<T | undefined>) {
  try {
    return await send()
  } catch (error) {
    const found = error instanceof LostReply ? await find().catch(() => undefined) : undefined
    if (found === undefined) throw error
    return found
  }
}
