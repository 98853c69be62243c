import { InfoOrderReq } from '~/data/remote/response_request/shop'
import { ServiceSellRepository } from '~/data/repository/service_sell_repository'
import { useController } from '~/kit/navigator/navigator_view'
import type { CartItem } from '~/model/cart_item'
import { CheckoutController } from './checkout_controller'
import { CheckoutPage } from './checkout_page'

/** Orders one product past the cart. */
export default function ConfirmImmediateScreen({ cartItem }: { cartItem: CartItem }) {
  const { serviceSell, quantity } = cartItem
  const controller = useController(
    route =>
      new CheckoutController(
        route,
        ServiceSellRepository.orderImmediate,
        InfoOrderReq({ serviceSellId: serviceSell?.id, quantity }),
      ),
  )
  const price = serviceSell?.price ?? 0
  const sum = price * (quantity ?? 0)
  return (
    <CheckoutPage
      controller={controller}
      lines={[{ item: cartItem, price }]}
      count="Tổng số tiền 1 sản phẩm) : "
      sum={sum}
      shipping={0}
      total={sum}
    />
  )
}
