/*
 * Shows a floating button that opens the network log or closes the one it opened. A click can
 * follow a drag too, so the two are told apart by how far the pointer went. The place is state
 * because it is drawn; drag and log are refs because only the handlers read them.
 */
import { type PointerEvent, useRef, useState } from 'react'
import { MdOutlineCloudSync } from 'react-icons/md'
import { Navigator, type Route } from '~/components/navigator/navigator'
import { NetworkLogScreen } from '~/screen/screens'
import styles from './network_log_button.module.css'

const SIZE = 48
/**
 * Keeps the whole button in view: in a room of 400, 390 becomes 352 and -5 becomes 0.
 */
const inside = (value: number, room: number) => Math.min(Math.max(value, 0), room - SIZE)

/** Opens and closes the network log. It can be dragged away from what it covers. */
export default function NetworkLogButton() {
  const [place, setPlace] = useState({ x: 0, y: 200 })
  const drag = useRef<{ x: number; y: number; moved: boolean }>(null)
  const log = useRef<Route>(null)

  const move = (event: PointerEvent) => {
    const { current: from } = drag
    // `drag` stays set after the release, because the click still needs its mark; a pointer that
    // merely hovers is stopped by `buttons` being 0.
    if (!from || !event.buttons) return
    // `from` is the grip within the button. Grabbed at 110 with the place at 100, it holds 10; a
    // pointer at 119 then asks for 109, which is 9 away and makes it a drag.
    if (Math.hypot(event.clientX - from.x - place.x, event.clientY - from.y - place.y) > 8) from.moved = true
    const { clientWidth, clientHeight } = document.getElementById('app')!
    if (from.moved) setPlace({ x: inside(event.clientX - from.x, clientWidth), y: inside(event.clientY - from.y, clientHeight) })
  }
  const press = () => {
    if (drag.current?.moved) return
    // The log may have been closed by other means; then a new one is pushed.
    if (log.current && !log.current.closed) return log.current.close()
    Navigator.push(NetworkLogScreen)
    log.current = Navigator.top ?? null
  }
  return (
    <button
      type="button"
      className={styles.button}
      style={{ translate: `${place.x}px ${place.y}px` }}
      aria-label="Nhật ký mạng"
      onPointerDown={event => {
        // Keeps the moves coming when the pointer outruns the button.
        event.currentTarget.setPointerCapture(event.pointerId)
        drag.current = { x: event.clientX - place.x, y: event.clientY - place.y, moved: false }
      }}
      onPointerMove={move}
      onClick={press}
    >
      <MdOutlineCloudSync />
    </button>
  )
}
