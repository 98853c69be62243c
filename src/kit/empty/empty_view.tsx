import type { ReactNode } from 'react'
import { MdOutlineInbox } from 'react-icons/md'
import styles from './empty.module.css'

/** What an empty list or screen says, and under it what to do next. */
export const EmptyView = ({
  text,
  icon = <MdOutlineInbox />,
  children,
}: {
  text?: string
  icon?: ReactNode
  children?: ReactNode
}) => (
  <div className={styles.view}>
    <span className={styles.icon}>{icon}</span>
    {text && <p>{text}</p>}
    {children}
  </div>
)
