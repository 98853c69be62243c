const quick = 400 // milliseconds
const near = 48 // pixels: a fingertip

/** Browsers give a tap just beside a small button to that. */
function inside(button: Element | null, { clientX: x, clientY: y }: PointerEvent): readonly [x: number, y: number] {
  if (!button) return [x, y]
  const { left, right, top, bottom } = button.getBoundingClientRect()
  return [Math.min(Math.max(x, left + 1), right - 1), Math.min(Math.max(y, top + 1), bottom - 1)]
}

/**
 * The second tap of a quick finger is not meant for what the first one has opened or uncovered, nor for a button that has come
 * under the finger or says something else now: for a moment after a change, a tap at the place of the one before counts for
 * nothing. Taps elsewhere count at once. `isMoving`: the change still shows.
 */
export function followSecondTaps(isMoving: () => boolean) {
  let turned = Number.NEGATIVE_INFINITY // when another page or dialog came, or went
  let changed = turned // the same, or the button
  let last: PointerEvent | undefined // that counted
  let at: readonly [x: number, y: number] = [0, 0] // where that was, inside the button that it was for
  let isRefused = false

  const buttonOf = (element: Element | null) => element?.closest('button, a, [tabindex="0"]') ?? null
  let pressed: Element | null = null
  /** The button where the last tap was, and what it says. */
  const look = () => {
    const found = last ? document.elementFromPoint(...at) : null
    const button = buttonOf(found)
    return { page: found?.closest('#app > *'), button, text: button?.textContent }
  }
  /** Nothing while pages move: for them the change counts from its beginning. */
  let seen: ReturnType<typeof look> | undefined
  let frame = 0
  const compare = () => {
    cancelAnimationFrame(frame)
    frame = 0
    const now = isMoving() ? undefined : look()
    const isOther = now?.button !== seen?.button || now?.text !== seen?.text
    if (now && now.page === seen?.page && isOther) changed = Math.max(changed, performance.now())
    seen = now
  }
  new MutationObserver(() => {
    if (last) frame ||= requestAnimationFrame(compare)
  }).observe(document, { subtree: true, childList: true, characterData: true, attributes: true })

  const begin = (event: PointerEvent) => {
    if (frame) compare()
    const isNew = event.timeStamp < changed + quick || isMoving()
    isRefused = !!last && isNew && Math.hypot(event.clientX - last.clientX, event.clientY - last.clientY) < near
    if (isRefused) return
    last = event
    changed = Math.min(changed, event.timeStamp) // a longer rest ends with a tap elsewhere
    pressed = buttonOf(event.target as Element)
    at = inside(pressed, event)
    seen = look()
  }
  const refuse = (event: Event) => {
    const { type, detail } = event as UIEvent
    if (type === 'pointerdown') begin(event as PointerEvent)
    else if (type === 'click') {
      if (!detail) return // by a key
      // What has come under the finger meanwhile was not tapped.
      if (last && (last.timeStamp < turned || buttonOf(event.target as Element) !== pressed)) isRefused = true
    }
    if (!isRefused) return
    event.stopPropagation()
    if (type === 'mousedown' || type === 'click') event.preventDefault() // the focus stays where it is
  }
  for (const type of ['pointerdown', 'pointerup', 'touchstart', 'touchend', 'mousedown', 'mouseup', 'click'])
    addEventListener(type, refuse, { capture: true, passive: type.startsWith('touch') })
  // Who has typed or scrolled since has seen what is there now.
  for (const type of ['keydown', 'beforeinput', 'pointercancel']) addEventListener(type, () => (last = undefined), true)
  /** `rest`: who was told meanwhile that something may be done already needs longer to read what the button says now. */
  return (rest = 0) => {
    turned = performance.now()
    const isAnswered = pressed?.closest('[role="dialog"]')?.isConnected === false // that button says nothing any more
    changed = Math.max(changed, turned + (isAnswered ? 0 : rest))
  }
}
