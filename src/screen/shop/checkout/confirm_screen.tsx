import { InfoOrderReq } from '~/data/remote/response_request/shop'
import { ServiceSellRepository } from '~/data/repository/service_sell_repository'
import { useController } from '~/kit/navigator/navigator_view'
import type { Cart } from '~/model/cart'
import { CheckoutController } from './checkout_controller'
import { CheckoutPage } from './checkout_page'

/** Orders all that the cart holds. */
export default function ConfirmScreen({ cart }: { cart: Cart }) {
  const controller = useController(route => new CheckoutController(route, ServiceSellRepository.order, InfoOrderReq()))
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
}
