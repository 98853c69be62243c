/** A request that failed, with the text that its user sees. */
export class Failure extends Error {}
/** No answer came: the request may have done its work all the same. */
export class LostReply extends Failure {}

/** Sends what must not be done twice. Where its reply is lost, `find` looks whether it was done: then that counts. */
export async function doneOnce<T>(send: () => Promise<T>, find: () => Promise<T | undefined>) {
  try {
    return await send()
  } catch (error) {
    const found = error instanceof LostReply ? await find().catch(() => undefined) : undefined
    if (found === undefined) throw error
    return found
  }
}
