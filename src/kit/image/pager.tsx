import { type ReactNode, useEffect, useRef } from 'react'
import styles from './pager.module.css'

interface PagerProps {
  /** The page shown, from 0. */
  at: number
  onTurn: (page: number) => void
  /** One child a page. */
  children: ReactNode
}

/** Pages side by side, swiped by the browser itself, which scrolls smoothly also while the app is busy. */
export function Pager({ at, onTurn, children }: PagerProps) {
  const view = useRef<HTMLDivElement>(null)
  const heading = useRef<number>(undefined) // on a way that `at` has ordered, the pages between are not turned to
  const shown = () => Math.round(view.current!.scrollLeft / view.current!.clientWidth)
  useEffect(() => {
    if (shown() === at) return
    heading.current = at
    view.current!.scrollTo({ left: at * view.current!.clientWidth, behavior: 'smooth' })
  }, [at])
  return (
    <div
      ref={view}
      className={styles.pager}
      onPointerDown={() => {
        heading.current = undefined
      }}
      onScroll={() => {
        const page = shown()
        if (heading.current !== undefined && heading.current !== page) return
        heading.current = undefined
        if (page !== at) onTurn(page)
      }}
    >
      {children}
    </div>
  )
}
