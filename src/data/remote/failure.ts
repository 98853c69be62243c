/** A request that failed, with the text that its user sees. The kit, which knows no back-end, tells those below by their names. */
export class Failure extends Error {}
/** No answer came, or none that tells what was done: the request may have done its work all the same. */
export class LostReply extends Failure {
  override name = 'NetworkError'
}
/** The back-end is busy, or the session has ended: nothing was done, but it may be later. */
export class NotNow extends Failure {}
/** What it was about is no longer there. */
export class Missing extends Failure {
  override name = 'NotFoundError'
}
