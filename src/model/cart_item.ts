/*
 * Maps a cart line whose id arrives as id but leaves as cart_item_id; itemPrice and serviceSell
 * are not sent.
 */
import { int, type Of, readOnly, record, writtenAs } from './record'
import { ServiceSell } from './service_sell'

export const CartItem = record({
  id: writtenAs('cart_item_id', int),
  serviceSellId: int,
  quantity: int,
  itemPrice: readOnly(int),
  serviceSell: readOnly(ServiceSell),
})
export interface CartItem extends Of<typeof CartItem> {}
