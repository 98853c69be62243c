/*
 * Asks for the name and quantity of a piece of furniture, starting from the given values or from
 * empty ones. The fields edit a draft, and confirming closes the dialog with both values once
 * `faults` finds nothing missing.
 */
import { useState } from 'react'
import { draftOf } from '~/kit/form/draft'
import { FormDialog } from '~/kit/form/form_dialog'
import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { type Fault, isRefused } from '~/kit/text_field/faults'
import { LumoTextField } from '~/kit/text_field/lumo_text_field'

interface FurnitureInputProps {
  /**
   * Changes only the title and whether the name takes the focus.
   */
  isFix?: boolean
  nameService?: string | null
  quantity?: number | null
}

export default function FurnitureInputDialog(props: FurnitureInputProps & Gives<{ name: string; quantity: number }>) {
  const route = useRoute()
  const [piece] = useState(() => draftOf({ name: props.nameService ?? '', quantity: props.quantity ?? null }))
  // An empty name is refused, but a quantity only when it is null, so 0 passes this check.
  const faults = (): Fault[] => [
    !piece.name && ['Chưa nhập tên', 'name'],
    piece.quantity === null && ['Chưa nhập số lượng', 'quantity'],
  ]
  const confirm = () => {
    const { name, quantity } = piece
    // `quantity!` holds because a null quantity has been refused just before.
    if (!isRefused(faults)) route.close({ name, quantity: quantity! })
  }
  return (
    <FormDialog title={props.isFix ? 'Sửa nội thất' : 'Thêm nội thất'} yes={{ text: 'Xác nhận', press: confirm }} no="Huỷ">
      <LumoTextField hintText="Tên nội thất" textInputType="text" of={piece} at="name" autoFocus={!props.isFix} />
      <LumoTextField hintText="Số lượng" textInputType="number" of={piece} at="quantity" />
    </FormDialog>
  )
}
