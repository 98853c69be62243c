/*
 * Maps a shop order with its address, the area both as names and as ids. The total before
 * discount, the creation date and the categories are read from replies but not sent.
 */
import { Category } from './category'
import { areaIds, areaNames } from './listing'
import { date, int, list, type Of, readOnly, real, record, text } from './record'

export const Order = record({
  userId: int,
  orderCode: text,
  orderStatus: int,
  paymentStatus: int,
  totalShippingFee: real,
  totalFinal: real,
  name: text,
  email: text,
  phoneNumber: text,
  ...areaNames,
  ...areaIds,
  addressDetail: text,
  note: text,
  id: int,
  totalBeforeDiscount: readOnly(real),
  createdAt: readOnly(date),
  listCategoryServiceSell: readOnly(list(Category)),
})
export interface Order extends Of<typeof Order> {}
