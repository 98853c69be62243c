import { createAtom } from 'mobx'

const returns = createAtom('returns')
globalThis.document?.addEventListener('visibilitychange', () => document.hidden || returns.reportChanged())

/** For what is told as seen from now: observers tell it anew when the app comes back into view, maybe on another day. */
export function now() {
  returns.reportObserved()
  return Date.now()
}
