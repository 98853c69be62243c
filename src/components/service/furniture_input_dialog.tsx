import { useState } from 'react'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { draftOf } from '~/kit/form/draft'
import { FormDialog } from '~/kit/form/form_dialog'
import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { LumoTextField } from '~/kit/text_field/lumo_text_field'

interface FurnitureInputProps {
  isFix?: boolean
  nameService?: string | null
  quantity?: number | null
}

export default function FurnitureInputDialog(props: FurnitureInputProps & Gives<{ name: string; quantity: number }>) {
  const route = useRoute()
  const [piece] = useState(() => draftOf({ name: props.nameService ?? '', quantity: props.quantity ?? null }))
  const confirm = () => {
    const { name, quantity } = piece
    if (!name) LumoAlert.showError('Chưa nhập tên')
    else if (quantity === null) LumoAlert.showError('Chưa nhập số lượng')
    else route.close({ name, quantity })
  }
  return (
    <FormDialog title={props.isFix ? 'Sửa nội thất' : 'Thêm nội thất'} yes={{ text: 'Xác nhận', press: confirm }} no="Huỷ">
      <LumoTextField hintText="Tên nội thất" textInputType="text" of={piece} at="name" autoFocus={!props.isFix} />
      <LumoTextField hintText="Số lượng" textInputType="number" of={piece} at="quantity" />
    </FormDialog>
  )
}
