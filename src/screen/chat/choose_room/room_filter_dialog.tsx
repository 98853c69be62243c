import { useState } from 'react'
import { showDialogAddressChoose } from '~/components/address/choose_address'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { FormDialog } from '~/kit/form/form_dialog'
import { highestPrice, PriceRange } from '~/kit/form/price_range'
import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { LumoTextField } from '~/kit/text_field/lumo_text_field'
import type { LocationAddress } from '~/model/location_address'

export interface RoomFilter {
  /** Untouched, they narrow nothing. */
  prices?: [from: number, to: number]
  province?: LocationAddress
  district?: LocationAddress
}

export default function RoomFilterDialog({ filter }: { filter: RoomFilter } & Gives<RoomFilter>) {
  const route = useRoute()
  const [draft, setDraft] = useState(filter)
  const [from, to] = draft.prices ?? [0, highestPrice]

  const chooseProvince = async () => {
    const province = await showDialogAddressChoose({ hideAll: true })
    if (province) setDraft(draft => ({ ...draft, province }))
  }
  const chooseDistrict = async () => {
    if (!draft.province) return LumoAlert.showError('Bạn chưa chọn thành phố')
    const district = await showDialogAddressChoose({ hideAll: true, idProvince: draft.province.id })
    if (district) setDraft(draft => ({ ...draft, district }))
  }
  return (
    <FormDialog title="Lọc" yes={{ text: 'Áp dụng', press: () => route.close(draft) }}>
      <PriceRange from={from} to={to} onChanged={(from, to) => setDraft({ ...draft, prices: [from, to] })} />
      <LumoTextField labelText="Thành phố" value={draft.province?.name} onTap={chooseProvince} />
      <LumoTextField labelText="Quận/huyện" value={draft.district?.name} onTap={chooseDistrict} />
    </FormDialog>
  )
}
