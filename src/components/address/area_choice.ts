import { makeAutoObservable, observableRef } from 'mobx'
import type { LocationAddress } from '~/model/location_address'
import { showDialogAddressChoose } from './choose_address'

/** The area that a search is narrowed to. */
export class AreaChoice {
  province: LocationAddress | null = null
  district: LocationAddress | null = null
  wards: LocationAddress | null = null

  constructor() {
    makeAutoObservable(this, { province: observableRef, district: observableRef, wards: observableRef })
  }

  get names() {
    return [this.wards, this.district, this.province]
      .map(place => place?.name)
      .filter(Boolean)
      .join(', ')
  }
  get label() {
    return `Khu vực: ${this.names || 'Toàn quốc'}`
  }
  /** As records and requests hold it. */
  get ids() {
    return { province: this.province?.id ?? null, district: this.district?.id ?? null, wards: this.wards?.id ?? null }
  }
  set(province: LocationAddress | null, district: LocationAddress | null = null, wards: LocationAddress | null = null) {
    this.province = province
    this.district = district
    this.wards = wards
  }

  /** Each step counts at once; "Tất cả" among the provinces lifts the limit, further down it ends the choice. */
  async choose(changed: () => void = () => {}) {
    const province = await showDialogAddressChoose()
    if (!province) return
    this.set(province.id === null ? null : province)
    changed()
    if (province.id === null) return

    const district = await showDialogAddressChoose({ idProvince: province.id })
    if (!district || district.id === null) return
    this.set(province, district)
    changed()

    const wards = await showDialogAddressChoose({ idDistrict: district.id })
    if (!wards || wards.id === null) return
    this.set(province, district, wards)
    changed()
  }
}
