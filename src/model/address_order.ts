/*
 * Describes the record of an address order once, as a value, and derives the type of the same name
 * from it.
 */
import { areaIds } from './listing'
import { any, date, int, type Of, readOnly, record, text } from './record'

export const AddressOrder = record({
  id: int,
  userId: int,
  ...areaIds,
  addressDetail: text,
  note: any,
  createdAt: date,
  updatedAt: date,
  wardName: readOnly(text),
  districtName: readOnly(text),
  provinceName: readOnly(text),
})
export interface AddressOrder extends Of<typeof AddressOrder> {}
