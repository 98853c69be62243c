/*
 * Asks for one extra fee and closes its route with the name, price and count. The fields write
 * into a draft, which is checked when the user confirms.
 */
import { useState } from 'react'
import { draftOf } from '~/kit/form/draft'
import { FormDialog } from '~/kit/form/form_dialog'
import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { type Fault, isRefused } from '~/kit/text_field/faults'
import { LumoTextField } from '~/kit/text_field/lumo_text_field'

interface ExtraFee {
  name: string
  price: number
  count: number
}

export default function ServiceInputDialog(_: Gives<ExtraFee>) {
  const route = useRoute()
  // The initializer runs once, so what was typed outlives a render.
  const [fee] = useState(() => draftOf({ name: '', price: null as number | null, count: null as number | null }))
  // Gives false for a filled field, else the message and its field. Zero counts as missing: a
  // price of 0 with a count of 2 faults only the price, given a name.
  const faults = (): Fault[] => (['name', 'price', 'count'] as const).map(at => !fee[at] && ['Dịch vụ thêm không hợp lệ', at])
  const confirm = () => {
    const { name, price, count } = fee
    if (!isRefused(faults)) route.close({ name, price: price!, count: count! })
  }
  return (
    <FormDialog title="Thêm dịch vụ" yes={{ text: 'Xác nhận', press: confirm }}>
      <LumoTextField hintText="Tên dịch vụ" textInputType="text" of={fee} at="name" autoFocus />
      <LumoTextField hintText="Giá địch vụ" textInputType="money" of={fee} at="price" />
      <LumoTextField hintText="Số lượng" textInputType="number" of={fee} at="count" />
    </FormDialog>
  )
}
