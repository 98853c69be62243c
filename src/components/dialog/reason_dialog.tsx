/*
 * Lets the user pick one of a few fixed reasons and closes with its text. The dropdown writes the
 * choice into a draft, which is checked when the user agrees.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { AgreeActions } from '~/kit/dialog/agree_actions'
import { DialogFrame } from '~/kit/dialog/dialog_frame'
import { draftOf } from '~/kit/form/draft'
import { Dropdown } from '~/kit/form/dropdown'
import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { write } from '~/kit/text_field/bound'
import { isRefused } from '~/kit/text_field/faults'
import { Part } from '~/kit/text_field/told'

/**
 * Code and label are the same, so the chosen code is already the text to give back.
 */
const reasons = [
  'Ảnh chân dung bị mờ hoặc tối',
  'Thông tin không trùng khớp',
  'Không rõ thông tin trên CCCD/CMND',
  'Thông tin người dùng đã tồn tại',
].map(text => ({ code: text, label: text }))

/** Why an identity check is refused. `none`: told when it is confirmed without a choice; else that gives an empty text. */
export default observer(function ReasonDialog({ none }: { none?: string } & Gives<string>) {
  const route = useRoute()
  const [answer] = useState(() => draftOf({ reason: '' }))
  // With `none` set and nothing chosen, the check yields that text paired with 'reason', the name
  // that the part around the dropdown bears. Without `none` it yields false, and the dialog can
  // close with ''.
  const agree = () => isRefused(() => [!!none && !answer.reason && [none, 'reason']]) || route.close(answer.reason)
  return (
    <DialogFrame
      title={<span style={{ color: 'var(--brand-deep)' }}>Lý do</span>}
      centred
      actions={<AgreeActions onAgree={agree} />}
    >
      <Part at="reason">
        <Dropdown
          label="Lý do"
          hintText="Chọn lý do"
          choices={reasons}
          value={answer.reason}
          onChosen={reason => write(answer, 'reason', reason)}
        />
      </Part>
    </DialogFrame>
  )
})
