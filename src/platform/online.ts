/** At every return of the connection. The browser itself tells: without a connection nothing else could be loaded to do so. */
export const onOnline = (run: () => void) => addEventListener('online', run)
/** Runs it again with the next connection, where it has failed for want of one. */
export const tryAgainOnline = (run: () => void) => navigator.onLine || addEventListener('online', run, { once: true })
/** False only where nothing can leave the phone. */
export const isOnline = () => globalThis.navigator?.onLine !== false
