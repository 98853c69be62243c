import { type ReactNode, useEffect, useRef } from 'react'
import styles from './floating_header.module.css'
import { giveWay } from './give_way'

/** The last part of a list's header: it leaves with the rows, and is back as soon as someone scrolls towards the top. */
export function FloatingHeader({ children }: { children: ReactNode }) {
  const ref = useRef<HTMLDivElement>(null)
  useEffect(() => {
    const bar = ref.current!
    const scroller = bar.parentElement!
    // Only once the rows have passed under it: it would leave a gap above them.
    const isPassed = () => bar.nextElementSibling!.getBoundingClientRect().top < scroller.getBoundingClientRect().top
    const follow = giveWay(bar, isPassed)
    scroller.addEventListener('scroll', follow, { passive: true })
    return () => scroller.removeEventListener('scroll', follow)
  }, [])
  return (
    <div ref={ref} className={styles.header}>
      {children}
    </div>
  )
}
