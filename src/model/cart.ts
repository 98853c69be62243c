/*
 * Maps a cart: three totals as numbers, and lines that CartItem converts.
 */
import { CartItem } from './cart_item'
import { list, type Of, real, record } from './record'

export const Cart = record({ totalBeforeDiscount: real, totalShippingFee: real, totalFinal: real, cartItems: list(CartItem) })
export interface Cart extends Of<typeof Cart> {}
