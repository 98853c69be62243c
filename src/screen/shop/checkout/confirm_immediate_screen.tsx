import { observer } from 'mobx-react-lite'
import { InfoOrderReq } from '~/data/remote/response_request/shop'
import { ServiceSellRepository } from '~/data/repository/service_sell_repository'
import { useController } from '~/kit/navigator/navigator_view'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import type { CartItem } from '~/model/cart_item'
import { ServiceSell } from '~/model/service_sell'
import { CheckoutController } from './checkout_controller'
import { CheckoutPage } from './checkout_page'

/** All that the buyer sees of it here. */
const shown = ({ id, name, price, images }: ServiceSell) => ServiceSell({ id, name, price, images })

/** Orders one product past the cart. */
export default observer(function ConfirmImmediateScreen({ cartItem }: { cartItem: CartItem }) {
  const { quantity } = cartItem
  const { controller, goods } = useController(route => {
    const { id } = cartItem.serviceSell!
    const goods = new RemoteRecord(async () => {
      const { data } = await ServiceSellRepository.getServiceSellUser({ id })
      return { data: data && shown(data) }
    })
    goods.receive(shown(cartItem.serviceSell!))
    const info = InfoOrderReq({ serviceSellId: id, quantity })
    return { goods, controller: new CheckoutController(route, ServiceSellRepository.orderImmediate, info, goods) }
  })
  const serviceSell = goods.value!
  const price = serviceSell.price ?? 0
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
