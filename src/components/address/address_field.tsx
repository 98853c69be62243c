import { runInAction } from 'mobx'
import { observer } from 'mobx-react-lite'
import type { FieldProps } from '~/kit/text_field/field'
import { LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import { chooseAddress, chooseArea } from './choose_address'

/** The three places go by their ids; a record that keeps their names too can show them when it comes back. */
interface Addressed {
  province: number | null
  district: number | null
  wards: number | null
  provinceName?: string | null
  districtName?: string | null
  wardsName?: string | null
  addressDetail?: string | null
}

/** "Số 12 - Phường Cát Linh - Quận Đống Đa - Thành phố Hà Nội" */
export const addressLine = ({ addressDetail, wardsName, districtName, provinceName }: Partial<Addressed>) =>
  [addressDetail, wardsName, districtName, provinceName].filter(Boolean).join(' - ')

interface AddressFieldProps extends Pick<FieldProps, 'labelText' | 'isRequired' | 'hintText' | 'validator'> {
  of: Addressed
  /** Asks for the street and the house too. */
  hasDetail?: boolean
  /** A new area stays also where the street is left as it was. */
  keepsArea?: boolean
}

/** Province, district and ward of a record: written together, once the last one is chosen. */
export const AddressField = observer(({ of, hasDetail, keepsArea, ...field }: AddressFieldProps) => {
  const take = (address?: object) => runInAction(() => Object.assign(of, address))
  const choose = async () =>
    take(await (hasDetail ? chooseAddress(of.addressDetail, keepsArea ? take : undefined) : chooseArea()))
  return (
    <LumoTextFieldNoBorder
      {...field}
      at="wards"
      value={addressLine(hasDetail ? of : { ...of, addressDetail: null })}
      onTap={choose}
    />
  )
})
