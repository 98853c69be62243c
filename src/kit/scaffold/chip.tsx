import type { ReactNode } from 'react'
import type { Tone } from '~/const/codes'
import styles from './chip.module.css'

export type { Tone }

/** The state of a record. */
export const StatusBadge = ({ tone = 'past', children }: { tone?: Tone; children: ReactNode }) => (
  <span className={styles.status} data-tone={tone}>
    {children}
  </span>
)

/** The red number on an icon or a menu entry; nothing at 0. */
export const CountBadge = ({ count }: { count?: number | null }) =>
  count ? <span className={styles.count}>{count > 99 ? '99+' : count}</span> : null

/** A choice that is on or off; in rows that wrap: put them into `Chips`. */
export const Chip = (props: { selected?: boolean; onPressed?: () => void; children: ReactNode }) => (
  <button type="button" className={styles.chip} aria-pressed={props.selected ?? false} onClick={props.onPressed}>
    <span>{props.children}</span>
  </button>
)
export const Chips = ({ children }: { children: ReactNode }) => <div className={styles.chips}>{children}</div>
