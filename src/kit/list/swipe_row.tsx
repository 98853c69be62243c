import type { CSSProperties, ReactNode } from 'react'
import { MdDelete } from 'react-icons/md'
import styles from './swipe_row.module.css'

/** Pushed towards its start, a row uncovers what deletes it. The browser itself does the pushing. */
export const SwipeRow = ({ onDelete, color, children }: { onDelete: () => void; color?: string; children: ReactNode }) => (
  <div className={styles.row} style={{ '--surface': color } as CSSProperties}>
    {children}
    <button type="button" className={styles.delete} onClick={onDelete}>
      <MdDelete />
      Xoá
    </button>
  </div>
)
