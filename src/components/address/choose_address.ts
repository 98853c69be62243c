import { LumoDialogApp } from '~/components/dialog/lumo_dialog_app'
import { dialog, Navigator } from '~/kit/navigator/navigator'

const AddressDialog = dialog(() => import('./address_dialog'))

/** One level of the country: provinces, the districts of one, or the wards of a district. */
export const showDialogAddressChoose = (
  level: { hideAll?: boolean; idProvince?: number | null; idDistrict?: number | null } = {},
) => Navigator.push(AddressDialog, level)

/** Province, district and ward, one after the other, as records hold them. Nothing when it was left on the way. */
export async function chooseArea() {
  const province = await showDialogAddressChoose({ hideAll: true })
  const district = province && (await showDialogAddressChoose({ hideAll: true, idProvince: province.id }))
  const ward = district && (await showDialogAddressChoose({ hideAll: true, idDistrict: district.id }))
  return (
    ward && {
      province: province.id,
      district: district.id,
      wards: ward.id,
      provinceName: province.name,
      districtName: district.name,
      wardsName: ward.name,
    }
  )
}

/** The same with the street and the house, which begins as `addressDetail`. `onArea` hears of the area before that is asked for. */
export async function chooseAddress(addressDetail?: string | null, onArea?: (area: object) => void) {
  const area = await chooseArea()
  if (!area) return
  onArea?.(area)
  const detail = await LumoDialogApp.showDialogInputNote(addressDetail, 'Vui lòng nhập địa chỉ chi tiết')
  return detail === undefined ? undefined : { ...area, addressDetail: detail }
}
