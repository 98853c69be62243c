import type { ReactNode } from 'react'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import styles from './permission.module.css'

/** A menu entry that works only for those whose role allows it; for others it lies under a veil. */
export const DecentralizationWidget = ({ child, isAllowed }: { child: ReactNode; isAllowed?: boolean | null }) =>
  isAllowed ? (
    child
  ) : (
    <div className={styles.gate}>
      <div inert>{child}</div>
      <button
        type="button"
        aria-label="Bạn không có quyền truy cập chức năng này"
        onClick={() => LumoAlert.showError('Bạn không có quyền truy cập chức năng này')}
      />
    </div>
  )
