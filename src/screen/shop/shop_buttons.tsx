/*
 * Supplies the app bar buttons for the cart and the orders. Both go through `forUser` before they
 * navigate.
 */
import { observer } from 'mobx-react-lite'
import { MdListAlt, MdOutlineShoppingCart } from 'react-icons/md'
import { AppBarButton } from '~/kit/appbar/lumo_appbar'
import { Navigator } from '~/kit/navigator/navigator'
import { CountBadge } from '~/kit/scaffold/chip'
import { CartScreen, OrdersScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { forUser } from '~/session/for_user'
import styles from './shop_buttons.module.css'

/** In the app bar: the way to the cart, with how much is in it. */
export const CartButton = observer(() => {
  // Read inside the observer, so the button redraws when the badge is fetched again, as after a
  // cart change.
  const { totalCart } = DataAppController.badge
  // With 3 in the cart the label reads "Giỏ hàng: 3"; with 0 or no count, just "Giỏ hàng".
  return (
    <AppBarButton
      label={`Giỏ hàng${totalCart ? `: ${totalCart}` : ''}`}
      icon={
        <span className={styles.cart}>
          <MdOutlineShoppingCart />
          <CountBadge count={totalCart} />
        </span>
      }
      onPressed={() => forUser(() => Navigator.push(CartScreen))}
    />
  )
})

/**
 * The product page uses CartButton alone.
 */
export const ShopButtons = () => (
  <>
    <CartButton />
    <AppBarButton label="Đơn hàng" icon={<MdListAlt />} onPressed={() => forUser(() => Navigator.push(OrdersScreen))} />
  </>
)
