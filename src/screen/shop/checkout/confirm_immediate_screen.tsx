/*
 * Feeds the shared checkout page with a single product and its quantity, sent through
 * `orderImmediate`. The product at hand is shown at once, and the record can fetch it anew by its
 * id.
 */
import { toJS } from 'mobx'
import { observer } from 'mobx-react-lite'
import { InfoOrderReq } from '~/data/remote/response_request/shop'
import { ServiceSellRepository } from '~/data/repository/service_sell_repository'
import { useController } from '~/kit/navigator/navigator_view'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import type { CartItem } from '~/model/cart_item'
import { CheckoutController } from './checkout_controller'
import { CheckoutPage } from './checkout_page'

/** Orders one product past the cart. */
export default observer(function ConfirmImmediateScreen({ cartItem }: { cartItem: CartItem }) {
  const { quantity } = cartItem
  const { controller, goods } = useController(route => {
    const { id } = cartItem.serviceSell!
    const goods = new RemoteRecord(() => ServiceSellRepository.getServiceSellUser({ id }))
    // Received before the first render reads `goods.value!`, which would otherwise be empty.
    // `toJS` turns observable data into a plain copy.
    goods.receive(toJS(cartItem.serviceSell!))
    const info = InfoOrderReq({ serviceSellId: id, quantity })
    return { goods, controller: new CheckoutController(route, ServiceSellRepository.orderImmediate, info, goods) }
  })
  const serviceSell = goods.value!
  const price = serviceSell.price ?? 0
  // A price of 50,000 and a quantity of 3 give 150,000, which is also the total, as shipping is 0.
  // A missing price or quantity gives 0.
  const sum = price * (quantity ?? 0)
  return (
    <CheckoutPage
      controller={controller}
      lines={[{ item: { ...cartItem, serviceSell }, price }]}
      count="Tổng số tiền 1 sản phẩm) : "
      sum={sum}
      shipping={0}
      total={sum}
    />
  )
})
