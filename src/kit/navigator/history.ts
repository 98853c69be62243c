let isPlain = false
const plain = () => history.replaceState(history.state, '', '/')
/** A shared link would open its page again at every reload. Each entry of the history took the address over. */
export function forgetAddress() {
  isPlain = true
  plain()
}

let within = 0
/** A page that is being left has gone this many steps within its frame: the way back is so much longer. */
export function leaveFrame(steps: number) {
  within += steps
}

/**
 * One step back in the browser for each route above the first. Entries are anonymous, only their number counts, so a
 * route may go from anywhere in the stack. `back` offers a step to the top route and says whether the route went.
 */
export function followInHistory(depth: () => number, back: (still: boolean) => boolean) {
  let at: number = history.state?.depth ?? 0 // the entry we stand on; after a reload an old one
  let last = at // the furthest entry that exists
  let heading: number | undefined // where our own history.go() is on its way to
  let touched = false // since the last "back": browsers pass over entries that were made without a touch
  let timer: ReturnType<typeof setTimeout> | undefined

  const name = (depth: number) => {
    history.replaceState({ depth }, '')
    at = depth
  }
  const travel = (to: number) => {
    if (to === at) return
    heading = to
    history.go(to - at - within)
    within = 0
    // A browser keeps 50 entries. Where the way is gone, the entry we stand on takes the number.
    setTimeout(() => {
      if (heading === to) {
        heading = undefined
        name(to)
        follow()
      }
    }, 1000)
  }
  const follow = () => {
    if (heading !== undefined) return
    if (touched)
      while (at < depth()) {
        history.pushState({ depth: ++at }, '')
        last = at
      }
    travel(Math.min(depth(), last))
  }
  /** A moment later, so that "close this, open that" in one breath leaves the history alone, and a new page is drawn first. */
  const followSoon = () => {
    clearTimeout(timer)
    timer = setTimeout(follow, 50)
  }

  history.scrollRestoration = 'manual'
  name(at)
  for (const touch of ['pointerup', 'keydown'])
    addEventListener(
      touch,
      () => {
        touched = true
        followSoon()
      },
      true,
    )
  addEventListener('popstate', event => {
    const to: number | undefined = event.state?.depth
    if (to === undefined) return history.back() // not ours: a "#…" link
    if (isPlain) plain()
    let steps = (heading ?? at) - to // below 0: forward, to routes that are gone
    if (steps) touched = false
    heading = undefined
    at = to
    while (steps > 0 && back(event.hasUAVisualTransition ?? false)) steps--
    followSoon()
  })
  return followSoon
}
