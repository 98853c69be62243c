/*
 * Turns a one-finger drag at the top of a scroller into a call of refresh, and returns the mark
 * that follows the finger. The touch handlers share from, pulled and busy inside one effect and
 * write styles straight to the mark, so a drag renders nothing anew.
 */
import { type RefObject, useEffect, useRef } from 'react'
import { MdRefresh } from 'react-icons/md'
import styles from './pull_to_refresh.module.css'

const far = 64

/** Pull down at the top of a list to refresh. The list needs `overscroll-behavior: contain`. */
export function usePullToRefresh(scroller: RefObject<HTMLElement | null>, refresh: () => Promise<unknown>) {
  const mark = useRef<HTMLSpanElement>(null)
  // The effect runs again only for another scroller; through this ref its handlers still call the
  // refresh of the latest render.
  const latest = useRef(refresh)
  latest.current = refresh

  useEffect(() => {
    const box = scroller.current!
    let from: Touch | undefined
    let pulled = 0
    let busy = false
    const show = (by: number) => {
      const { style, dataset } = mark.current!
      style.transform = `translateY(${by}px) rotate(${by * 3}deg)`
      style.opacity = String(Math.min(by / far, 1))
      dataset.held = String(from !== undefined)
    }
    const start = (event: TouchEvent) => {
      from = box.scrollTop <= 0 && event.touches.length === 1 && !busy ? event.touches[0]! : undefined
      pulled = 0
    }
    const move = (event: TouchEvent) => {
      if (!from) return
      const down = event.touches[0]!.clientY - from.clientY
      const aside = Math.abs(event.touches[0]!.clientX - from.clientX)
      // Sideways movement ends the pull only before it has begun; scrolling away from the top ends
      // it at any time.
      if (box.scrollTop > 0 || (!pulled && aside > Math.abs(down))) {
        from = undefined
        return show(0)
      }
      // The mark moves half as far as the finger: a drag of 130 pixels gives 65, just past the 64
      // that trigger a refresh.
      pulled = Math.max(0, down) / 2
      show(Math.min(pulled, far * 1.5))
    }
    const stop = async () => {
      if (!from) return
      from = undefined
      if (pulled > far) {
        busy = true
        show(far)
        mark.current!.dataset.busy = 'true'
        await latest.current().finally(() => {
          busy = false
        })
        if (!mark.current) return // left meanwhile
        delete mark.current.dataset.busy
      }
      show(0)
    }
    const ended = new AbortController()
    const passive = { passive: true, signal: ended.signal }
    box.addEventListener('touchstart', start, passive)
    box.addEventListener('touchmove', move, passive)
    box.addEventListener('touchend', stop, passive)
    box.addEventListener('touchcancel', stop, passive)
    // One abort takes off all four listeners.
    return () => ended.abort()
  }, [scroller])

  return (
    <div className={styles.place} aria-hidden>
      <span ref={mark} className={styles.mark}>
        <MdRefresh />
      </span>
    </div>
  )
}
