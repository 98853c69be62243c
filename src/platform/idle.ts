/** When the phone has nothing better to do; at once after `patience` milliseconds. */
export function whenIdle(run: () => void, patience = 2000) {
  if ('requestIdleCallback' in globalThis) requestIdleCallback(run, { timeout: patience })
  else setTimeout(run, 200) // Safari has none
}
