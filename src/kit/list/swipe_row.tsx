import { type CSSProperties, type ReactNode, useRef } from 'react'
import { MdDelete } from 'react-icons/md'
import styles from './swipe_row.module.css'

/** Pushed towards its start, a row uncovers what deletes it. The browser itself does the pushing. */
export function SwipeRow({ onDelete, color, children }: { onDelete: () => void; color?: string; children: ReactNode }) {
  const row = useRef<HTMLDivElement>(null)
  const press = () => {
    row.current!.scrollTo({ left: 0, behavior: 'smooth' })
    onDelete()
  }
  return (
    <div ref={row} className={styles.row} style={{ '--surface': color } as CSSProperties}>
      {children}
      <button type="button" className={styles.delete} onClick={press}>
        <MdDelete />
        Xoá
      </button>
    </div>
  )
}
