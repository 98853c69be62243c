import { useState } from 'react'
import { AgreeActions } from '~/kit/dialog/agree_actions'
import styles from '~/kit/dialog/dialog.module.css'
import { DialogFrame } from '~/kit/dialog/dialog_frame'
import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'

const reasons = [
  'Ảnh chân dung bị mờ hoặc tối',
  'Thông tin không trùng khớp',
  'Không rõ thông tin trên CCCD/CMND',
  'Thông tin người dùng đã tồn tại',
]

/** Why an identity check is refused; an empty text when it was confirmed without a choice. */
export default function ReasonDialog(_: Gives<string>) {
  const route = useRoute()
  const [reason, setReason] = useState('')
  return (
    <DialogFrame
      title={<span style={{ color: 'var(--brand-deep)' }}>Lý do</span>}
      centred
      actions={<AgreeActions onAgree={() => route.close(reason)} />}
    >
      <select className={styles.select} aria-label="Lý do" value={reason} onChange={event => setReason(event.target.value)}>
        <option value="" disabled>
          Chọn lý do
        </option>
        {reasons.map(text => (
          <option key={text}>{text}</option>
        ))}
      </select>
    </DialogFrame>
  )
}
