import { useRef } from 'react'

/** Spread on an element: half a second of holding still counts, and the browser's own menu stays away. */
export function useLongPress(onPress: () => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const from = useRef({ x: 0, y: 0 })
  const cancel = () => clearTimeout(timer.current)
  return {
    onPointerDownCapture(event: React.PointerEvent) {
      cancel()
      if (!event.isPrimary) return
      from.current = { x: event.clientX, y: event.clientY }
      timer.current = setTimeout(onPress, 500)
    },
    onPointerMoveCapture(event: React.PointerEvent) {
      if (Math.hypot(event.clientX - from.current.x, event.clientY - from.current.y) > 10) cancel()
    },
    onPointerUpCapture: cancel,
    onPointerCancelCapture: cancel,
    onContextMenu: (event: React.MouseEvent) => event.preventDefault(),
  }
}
