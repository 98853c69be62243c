/*
 * Offers two ways to buy, each handed to `forUser` as a function for it to run. One queues a piece
 * for the cart; the other carries a freshly built `CartItem` to the confirming page.
 */
import { ModalBottomOptionBuyProduct } from '~/components/cart/modal_bottom_option_buy_product'
import { Navigator } from '~/kit/navigator/navigator'
import { CartItem } from '~/model/cart_item'
import type { ServiceSell } from '~/model/service_sell'
import { forUser } from '~/session/for_user'
import { addItemToCart } from './cart/add_item_to_cart'
import { ConfirmImmediateScreen } from './screens'

/**
 * Returns without waiting for the cart; the outcome shows later as an alert.
 */
export const putIntoCart = (product: ServiceSell) => forUser(() => addItemToCart(product))

/** Past the cart: asks how many, then for the address. */
export const buyNow = (product: ServiceSell) =>
  forUser(() =>
    ModalBottomOptionBuyProduct.showModelOption(
      (quantity, serviceSell) => Navigator.push(ConfirmImmediateScreen, { cartItem: CartItem({ quantity, serviceSell }) }),
      product,
    ),
  )
