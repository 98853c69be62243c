import type { ReactNode } from 'react'
import styles from './order.module.css'

/** A text behind the sign that it is found by. */
export const Signed = ({ icon, children }: { icon: ReactNode; children: ReactNode }) => (
  <span className={styles.signed}>
    {icon}
    <span>{children}</span>
  </span>
)
