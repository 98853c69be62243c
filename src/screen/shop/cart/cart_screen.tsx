/*
 * Draws the cart from a CartController made for the route. RecordPage shows the cart record, and
 * Lines shows the controller's `lines`, in which wanted quantities replace those of the back-end.
 * A tap goes to `change`, which redraws the line before anything is sent. `order` and `change` are
 * passed around without their controller, which works because it binds its methods.
 */
import { observer } from 'mobx-react-lite'
import { MdOutlineShoppingCart } from 'react-icons/md'
import { ItemServiceSellInCartWidget } from '~/components/cart/item_service_sell_in_cart_widget'
import { EmptyView } from '~/kit/empty/empty_view'
import { ListSkeleton } from '~/kit/list/list_skeleton'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordPage } from '~/kit/record_page/record_page'
import { CartController } from './cart_controller'
import styles from './cart_screen.module.css'

export default observer(function CartScreen() {
  const controller = useController(route => new CartController(route))
  return (
    <RecordPage
      title="Giỏ hàng"
      record={controller.cart}
      skeleton={<ListSkeleton shape="pictures" />}
      buttons={[{ text: 'Đặt hàng', press: controller.order }]}
    >
      {() => <Lines controller={controller} />}
    </RecordPage>
  )
})

/**
 * Steps count from the quantity shown: two quick taps on 2 ask for 3, then 4. Lowering 1 asks for
 * 0, and `lines` drops the item at once.
 */
const Lines = observer(({ controller: { lines, change } }: { controller: CartController }) =>
  lines.length ? (
    <div className={styles.lines}>
      {lines.map(({ item, quantity }) => (
        <ItemServiceSellInCartWidget
          key={item.id}
          cartItem={item}
          quantity={quantity}
          onIncrease={() => change(item, quantity + 1)}
          onDecrease={() => change(item, quantity - 1)}
          onRemove={() => change(item, 0)}
          onDismissed={() => change(item, 0)}
        />
      ))}
    </div>
  ) : (
    <EmptyView text="Giỏ hàng trống" icon={<MdOutlineShoppingCart />} />
  ),
)
