/** At every return of the connection. The browser itself tells: without a connection nothing else could be loaded to do so. */
export const onOnline = (run: () => void) => addEventListener('online', run)
/** False only where nothing can leave the phone. */
export const isOnline = () => globalThis.navigator?.onLine !== false

/** With the next connection; now and then also where the browser has missed none: a line may stand and carry nothing. */
export function tryAgain(run: () => void, pause: number) {
  const again = () => {
    clearTimeout(timer)
    removeEventListener('online', again)
    run()
  }
  const timer = setTimeout(() => isOnline() && again(), pause)
  addEventListener('online', again)
}

/** What must be done once, however long the line is down: taken again until it succeeds. Ends with its first try. */
export async function untilDone(name: string, step: () => unknown, pause = 5000) {
  try {
    await step()
  } catch (error) {
    console.error(`ERROR: ${name}:`, error)
    tryAgain(() => untilDone(name, step, Math.min(pause * 2, 300_000)), pause)
  }
}
