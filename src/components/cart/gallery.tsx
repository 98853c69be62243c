/*
 * Shows the cart components at work: two product tiles in a grid and, under them, two cart lines
 * whose counts and removal are kept in local state. Buying opens the sheet for the number of
 * pieces, and its answer comes back as a message. Adding to the cart only shows a message and
 * leaves the lines below as they are.
 */
import { useState } from 'react'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { CartItem } from '~/model/cart_item'
import { ServiceSell } from '~/model/service_sell'
import { ItemServiceSellInCartWidget } from './item_service_sell_in_cart_widget'
import { ModalBottomOptionBuyProduct } from './modal_bottom_option_buy_product'
import { ServiceSellItem } from './service_sell_item'

/**
 * The first has a picture and a view count of 0, which is still shown; the second has no picture
 * given and a name long enough to wrap.
 */
const products = [
  ServiceSell({
    id: 1,
    name: 'Máy lọc nước để bàn',
    price: 1_150_000,
    viewCount: 0,
    images: ['/sandbox/files/drawn/room/kitchen/306.jpg'],
  }),
  ServiceSell({ id: 2, name: 'Bộ chăn ga gối cotton bốn món, giao tận phòng trong ngày', price: 450_000 }),
]

export default function Gallery() {
  // The second line has no product or price given, to show the fallback name and a price of 0.
  // Counts sit beside the item because the widget takes them separately.
  const [lines, setLines] = useState(() => [
    { item: CartItem({ id: 1, itemPrice: 1_150_000, serviceSell: products[0] }), quantity: 1 },
    { item: CartItem({ id: 2 }), quantity: 12 },
  ])
  // Goes by position and copies the changed line, so that React sees a new array and a new line.
  const change = (at: number, by: number) =>
    setLines(lines.map((line, i) => (i === at ? { ...line, quantity: line.quantity + by } : line)))
  // Serves both the swipe and the button. Rows are keyed by item id, so the ones that remain keep
  // their own elements when positions shift.
  const remove = (at: number) => setLines(lines.filter((_, i) => i !== at))
  const buy = (product: ServiceSell) =>
    ModalBottomOptionBuyProduct.showModelOption((quantity, { name }) => LumoAlert.showSuccess(`${quantity} × ${name}`), product)
  return (
    <>
      <div style={{ display: 'grid', gridTemplateColumns: 'repeat(2, minmax(0, 1fr))', gap: 8, padding: 12 }}>
        {products.map(product => (
          <ServiceSellItem
            key={product.id}
            serviceSell={product}
            onBuy={() => buy(product)}
            onAddToCart={() => LumoAlert.showSuccess('Đã thêm')}
          />
        ))}
      </div>
      <div style={{ display: 'grid', gap: 12, padding: '0 12px 12px' }}>
        {lines.map(({ item, quantity }, at) => (
          <ItemServiceSellInCartWidget
            key={item.id}
            cartItem={item}
            quantity={quantity}
            onDismissed={() => remove(at)}
            onRemove={() => remove(at)}
            onDecrease={() => change(at, -1)}
            onIncrease={() => change(at, 1)}
          />
        ))}
      </div>
    </>
  )
}
