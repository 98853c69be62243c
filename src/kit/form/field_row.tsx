import type { ReactNode } from 'react'
import styles from './field_row.module.css'

/** Short fields that belong together share one row. */
export const FieldRow = ({ children }: { children: ReactNode }) => <div className={styles.row}>{children}</div>
