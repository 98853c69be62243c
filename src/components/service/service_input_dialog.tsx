import { useState } from 'react'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { draftOf } from '~/kit/form/draft'
import { FormDialog } from '~/kit/form/form_dialog'
import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { LumoTextField } from '~/kit/text_field/lumo_text_field'

interface ExtraFee {
  name: string
  price: number
  count: number
}

export default function ServiceInputDialog(_: Gives<ExtraFee>) {
  const route = useRoute()
  const [fee] = useState(() => draftOf({ name: '', price: null as number | null, count: null as number | null }))
  const confirm = () => {
    const { name, price, count } = fee
    if (name && price && count) route.close({ name, price, count })
    else LumoAlert.showError('Dịch vụ thêm không hợp lệ')
  }
  return (
    <FormDialog title="Thêm dịch vụ" yes={{ text: 'Xác nhận', press: confirm }}>
      <LumoTextField hintText="Tên dịch vụ" textInputType="text" of={fee} at="name" autoFocus />
      <LumoTextField hintText="Giá địch vụ" textInputType="money" of={fee} at="price" />
      <LumoTextField hintText="Số lượng" textInputType="number" of={fee} at="count" />
    </FormDialog>
  )
}
