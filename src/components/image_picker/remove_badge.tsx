import type { CSSProperties } from 'react'
import { MdClose } from 'react-icons/md'
import styles from './image_picker.module.css'

/** The "x" on the top right corner of a picked picture or video; `inset` is how far it stands inside (below 0: outside). */
export const RemoveBadge = (props: { size: number; inset: number; dark?: boolean; onPressed: () => void }) => (
  <button
    type="button"
    className={styles.remove}
    style={{ '--size': `${props.size}px`, '--inset': `${props.inset}px` } as CSSProperties}
    data-dark={props.dark}
    aria-label="Xoá"
    onClick={event => {
      event.stopPropagation()
      props.onPressed()
    }}
  >
    <MdClose />
  </button>
)
