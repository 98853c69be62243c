/*
 * Asks for a range of floors and closes with the two numbers. The fields write into a draft begun
 * from the range in force, and confirming either shows what is missing or gives back a copy of the
 * draft.
 */
import { useState } from 'react'
import { draftOf } from '~/kit/form/draft'
import { FormDialog } from '~/kit/form/form_dialog'
import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { type Fault, isRefused } from '~/kit/text_field/faults'
import { LumoTextField } from '~/kit/text_field/lumo_text_field'

export interface FloorRange {
  from?: number | null
  to?: number | null
}

/** Two emptied fields lift the limit again. */
export default function FloorRangeDialog(now: FloorRange & Gives<FloorRange>) {
  const route = useRoute()
  // The draft is made once, by the state initialiser, so a later render can't undo what was typed.
  const [range] = useState(() => draftOf({ from: now.from ?? null, to: now.to ?? null }))
  const faults = (): Fault[] => {
    const { from, to } = range
    // With now.from at 3, two null fields pass and lift the limit; without a limit the same two
    // fields are refused, and one alone is refused either way.
    const isLifted = now.from != null && from === null && to === null
    return [
      from === null && !isLifted && ['Chưa chọn số tầng bắt đầu', 'from'],
      to === null && !isLifted && ['Chưa chọn số tầng kết thúc', 'to'],
    ]
  }
  const confirm = () => isRefused(faults) || route.close({ ...range })
  return (
    <FormDialog title="Lọc" yes={{ text: 'Xác nhận', press: confirm }} no="Huỷ">
      <p>Khoảng tầng</p>
      <LumoTextField hintText="Từ" textInputType="number" of={range} at="from" />
      <LumoTextField hintText="Đến" textInputType="number" of={range} at="to" />
    </FormDialog>
  )
}
