import type { ReactNode } from 'react'
import styles from './floating_header.module.css'
import { useGiveWay } from './give_way'

/** Else it would leave a gap above the rows. */
const hasRowsUnderIt = (scroller: HTMLElement, bar: HTMLElement) =>
  bar.nextElementSibling!.getBoundingClientRect().top < scroller.getBoundingClientRect().top

/** The last part of a list's header: it leaves with the rows, and is back as soon as someone scrolls towards the top. */
export const FloatingHeader = ({ children }: { children: ReactNode }) => (
  <div ref={useGiveWay(hasRowsUnderIt)} className={styles.header}>
    {children}
  </div>
)
