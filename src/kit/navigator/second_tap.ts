const quick = 400 // milliseconds
const near = 48 // pixels: a fingertip

/**
 * The second tap of a quick finger is not meant for what the first one has opened or uncovered: for a moment after a change,
 * a tap at the place of the one before counts for nothing. Taps elsewhere count at once. `isMoving`: the change still shows.
 */
export function followSecondTaps(isMoving: () => boolean) {
  let changed = Number.NEGATIVE_INFINITY
  let last: PointerEvent | undefined // that counted
  let isRefused = false

  const begin = (event: PointerEvent) => {
    const isNew = event.timeStamp < changed + quick || isMoving()
    isRefused = !!last && isNew && Math.hypot(event.clientX - last.clientX, event.clientY - last.clientY) < near
    if (!isRefused) last = event
  }
  const refuse = (event: Event) => {
    const { type, detail } = event as UIEvent
    if (type === 'pointerdown') begin(event as PointerEvent)
    else if (type === 'click') {
      if (!detail) return // by a key
      if (last && last.timeStamp < changed) isRefused = true // what has come under the finger meanwhile was not tapped
    }
    if (!isRefused) return
    event.stopPropagation()
    if (type === 'mousedown' || type === 'click') event.preventDefault() // the focus stays where it is
  }
  for (const type of ['pointerdown', 'pointerup', 'touchstart', 'touchend', 'mousedown', 'mouseup', 'click'])
    addEventListener(type, refuse, { capture: true, passive: type.startsWith('touch') })
  // Who has typed since has seen what is there now.
  for (const type of ['keydown', 'beforeinput']) addEventListener(type, () => (last = undefined), true)
  return () => {
    changed = performance.now()
  }
}
