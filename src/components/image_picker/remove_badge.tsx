import type { CSSProperties } from 'react'
import { MdClose } from 'react-icons/md'
import styles from './image_picker.module.css'

interface RemoveBadgeProps {
  /** What screen readers call it: a page may have a button for all of its record, too. */
  label?: string
  size: number
  /** How far it stands inside; below 0, outside. */
  inset: number
  dark?: boolean
  onPressed: () => void
}

/** The "x" on the top right corner of a picked picture or video. */
export const RemoveBadge = (props: RemoveBadgeProps) => (
  <button
    type="button"
    className={styles.remove}
    style={{ '--size': `${props.size}px`, '--inset': `${props.inset}px` } as CSSProperties}
    data-dark={props.dark}
    aria-label={props.label ?? 'Xoá ảnh'}
    onClick={event => {
      event.stopPropagation()
      props.onPressed()
    }}
  >
    <MdClose />
  </button>
)
