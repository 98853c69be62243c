/*
 * Edits a draft of the post filter and gives it back only when the user applies it. Fields write
 * through set, and the result is turned into a plain object before the route closes with it.
 */
import { runInAction, toJS } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { showDialogAddressChoose } from '~/components/address/choose_address'
import { draftOf } from '~/kit/form/draft'
import { FormDialog } from '~/kit/form/form_dialog'
import { highestPrice, PriceRange } from '~/kit/form/price_range'
import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { isRefused } from '~/kit/text_field/faults'
import { LumoTextField } from '~/kit/text_field/lumo_text_field'
import type { LocationAddress } from '~/model/location_address'

export interface RoomFilter {
  /** Untouched, they narrow nothing. */
  prices?: [from: number, to: number]
  province?: LocationAddress
  /**
   * Belongs to the province above, and is dropped when another province is chosen.
   */
  district?: LocationAddress
}

export default observer(function RoomFilterDialog({ filter }: { filter: RoomFilter } & Gives<RoomFilter>) {
  const route = useRoute()
  const [draft] = useState(() => draftOf(filter))
  // Object.assign also copies keys that are undefined, which is how a district gets cleared.
  const set = (values: RoomFilter) => runInAction(() => Object.assign(draft, values))
  // The full range is only displayed; the draft has no prices until the slider is moved.
  const [from, to] = draft.prices ?? [0, highestPrice]

  const chooseProvince = async () => {
    const province = await showDialogAddressChoose({ hideAll: true })
    // Choosing the same province again keeps the district.
    if (province) set({ province, district: province.id === draft.province?.id ? draft.district : undefined })
  }
  const chooseDistrict = async () => {
    // Districts are looked up by province, so without one the choice stops here, and the next line
    // can rely on its id.
    if (isRefused(() => [!draft.province && ['Bạn chưa chọn thành phố', 'province']])) return
    const district = await showDialogAddressChoose({ hideAll: true, idProvince: draft.province!.id })
    if (district) set({ district })
  }
  return (
    <FormDialog title="Lọc" yes={{ text: 'Áp dụng', press: () => route.close(toJS(draft)) }}>
      <PriceRange from={from} to={to} onChanged={(from, to) => set({ prices: [from, to] })} />
      <LumoTextField labelText="Thành phố" at="province" value={draft.province?.name} onTap={chooseProvince} />
      <LumoTextField labelText="Quận/huyện" value={draft.district?.name} onTap={chooseDistrict} />
    </FormDialog>
  )
})
