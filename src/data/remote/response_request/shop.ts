import { AddressOrder } from '~/model/address_order'
import { Category } from '~/model/category'
import { int, type Of, orEmpty, readOnly, record, text } from '~/model/record'
import { pageOf } from '../reply'

/** Who gets an order, and where. The product is named only when it is bought without the cart. */
export const InfoOrderReq = record({
  name: text,
  email: text,
  phoneNumber: text,
  province: int,
  district: int,
  wards: int,
  addressDetail: text,
  note: text,
  serviceSellId: int,
  quantity: int,
  provinceName: readOnly(text),
  districtName: readOnly(text),
  wardsName: readOnly(text),
  /** Of a cart, which the back-end knows by itself: tells one order from another. */
  goods: readOnly(text),
})
export interface InfoOrderReq extends Of<typeof InfoOrderReq> {}

export const AllCategoryRes = pageOf(Category, orEmpty)
export const AllAddressOrderRes = pageOf(AddressOrder, orEmpty)
