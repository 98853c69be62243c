/*
 * Feeds the shared checkout page with the whole cart, sent through `order`. The cart handed over
 * fills the record before the first render, so there is no loading state, and the amounts are the
 * back-end's own.
 */
import { toJS } from 'mobx'
import { observer } from 'mobx-react-lite'
import { InfoOrderReq } from '~/data/remote/response_request/shop'
import { ServiceSellRepository } from '~/data/repository/service_sell_repository'
import { useController } from '~/kit/navigator/navigator_view'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import type { Cart } from '~/model/cart'
import { CheckoutController } from './checkout_controller'
import { CheckoutPage } from './checkout_page'

/** Orders all that the cart holds. */
export default observer(function ConfirmScreen(props: { cart: Cart }) {
  const { controller, goods } = useController(route => {
    const goods = new RemoteRecord(ServiceSellRepository.getCartInfo)
    goods.receive(toJS(props.cart))
    // Items 12 and 15 with quantities 2 and 1 become "12 × 2,15 × 1"; without a list of items,
    // `goods` is undefined.
    const info = InfoOrderReq({ goods: props.cart.cartItems?.map(({ id, quantity }) => `${id} × ${quantity}`).join() })
    return { goods, controller: new CheckoutController(route, ServiceSellRepository.order, info, goods) }
  })
  const cart = goods.value!
  // One entry for each cart item, so the count in the heading is of products, not pieces: 3 of one
  // and 1 of another read as 2.
  const lines = (cart.cartItems ?? []).map(item => ({ item, price: item.itemPrice }))
  return (
    <CheckoutPage
      controller={controller}
      lines={lines}
      count={`Tổng số tiền (${lines.length} sản phẩm) : `}
      sum={cart.totalBeforeDiscount}
      shipping={cart.totalShippingFee}
      total={cart.totalFinal}
    />
  )
})
