import { useState } from 'react'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { draftOf } from '~/kit/form/draft'
import { FormDialog } from '~/kit/form/form_dialog'
import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { LumoTextField } from '~/kit/text_field/lumo_text_field'

export interface FloorRange {
  from?: number | null
  to?: number | null
}

/** Two emptied fields lift the limit again. */
export default function FloorRangeDialog(now: FloorRange & Gives<FloorRange>) {
  const route = useRoute()
  const [range] = useState(() => draftOf({ from: now.from ?? null, to: now.to ?? null }))
  const confirm = () => {
    const { from, to } = range
    const isLifted = now.from != null && from === null && to === null
    if (from === null && !isLifted) LumoAlert.showError('Chưa chọn số tầng bắt đầu')
    else if (to === null && !isLifted) LumoAlert.showError('Chưa chọn số tầng kết thúc')
    else route.close({ from, to })
  }
  return (
    <FormDialog title="Lọc" yes={{ text: 'Xác nhận', press: confirm }} no="Huỷ">
      <p>Khoảng tầng</p>
      <LumoTextField hintText="Từ" textInputType="number" of={range} at="from" />
      <LumoTextField hintText="Đến" textInputType="number" of={range} at="to" />
    </FormDialog>
  )
}
