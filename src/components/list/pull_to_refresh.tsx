/*
 * Turns a downward drag at the top of `scroller` into a call of `refresh`, and returns the mark
 * that the caller has to render. One touch runs through `start`, `move` and `stop`, which share
 * `from`, `pulled` and `busy`. The mark is styled directly, so a drag causes no React render.
 */
import { type RefObject, useEffect, useRef } from 'react'
import styles from './pull_to_refresh.module.css'

const far = 64

/** Pull down at the top of a list to refresh. The list needs `overscroll-behavior: contain`. */
export function usePullToRefresh(scroller: RefObject<HTMLElement | null>, refresh: () => Promise<void>) {
  const mark = useRef<HTMLDivElement>(null)
  // Lets the listeners call the newest `refresh` without being attached again.
  const latest = useRef(refresh)
  latest.current = refresh

  useEffect(() => {
    const box = scroller.current!
    let from: number | undefined
    let pulled = 0
    let busy = false
    const show = (by: number) => {
      mark.current!.style.transform = `translateY(${by}px) rotate(${by * 3}deg)`
      mark.current!.style.opacity = String(Math.min(by / far, 1))
    }
    const start = (event: TouchEvent) => {
      from = box.scrollTop <= 0 && event.touches.length === 1 && !busy ? event.touches[0]!.clientY : undefined
      pulled = 0
    }
    const move = (event: TouchEvent) => {
      if (from === undefined) return
      if (box.scrollTop > 0) {
        from = undefined
        return show(0)
      }
      // The mark goes half as far as the finger: 120 px give 60 and no refresh, 130 give 65, just
      // over `far`. It stops at 96.
      pulled = Math.max(0, event.touches[0]!.clientY - from) / 2
      show(Math.min(pulled, far * 1.5))
    }
    const stop = async () => {
      if (from === undefined) return
      from = undefined
      if (pulled > far) {
        // Keeps `start` from taking a new pull while the refresh runs.
        busy = true
        show(far)
        await latest.current().finally(() => {
          busy = false
        })
      }
      show(0)
    }
    const ended = new AbortController()
    const passive = { passive: true, signal: ended.signal }
    box.addEventListener('touchstart', start, passive)
    box.addEventListener('touchmove', move, passive)
    box.addEventListener('touchend', stop, passive)
    box.addEventListener('touchcancel', stop, passive)
    return () => ended.abort()
  }, [scroller])

  return <div ref={mark} className={styles.mark} />
}
