/*
 * The sheet for buying one product: picture, name and price, a count that can be stepped or typed,
 * and a button that hands the count and the product to `onBuy`. The count lives here and starts
 * anew at 1 with each opening. Only the close button calls `route.close()`; buying leaves closing
 * to the caller.
 */
import { Drawer } from '@base-ui/react/drawer'
import { useState } from 'react'
import { MdClose } from 'react-icons/md'
import { LumoButtonFullParent } from '~/kit/button/lumo_button'
import { NetworkImage } from '~/kit/image/network_image'
import { useRoute } from '~/kit/navigator/navigator_view'
import type { ServiceSell } from '~/model/service_sell'
import styles from './cart.module.css'
import { Quantity } from './quantity'
import { productPrice } from './service_sell_item'

interface OptionBuyProps {
  serviceSell: ServiceSell
  /** The sheet stays open under what this opens. */
  onBuy: (quantity: number, product: ServiceSell) => void
}

export default function OptionBuyServiceSell({ serviceSell, onBuy }: OptionBuyProps) {
  const route = useRoute()
  // Stays at 1 or more: the minus button stops there, and typed text loses all but its digits,
  // with nothing or 0 left counting as 1. So "1a2" becomes 12 and "0" becomes 1.
  const [quantity, setQuantity] = useState(1)
  return (
    // Takes the focus at first: the number of pieces would bring the keyboard over the product.
    <div
      className={styles.sheet}
      tabIndex={-1}
      ref={sheet => {
        // React also calls this with null when the sheet is unmounted, which clears the reference
        // to the removed element.
        route.focused = sheet
      }}
    >
      <div className={styles.product}>
        <NetworkImage src={serviceSell.images?.[0]} width={110} ratio={1} radius="var(--radius-small)" />
        <div>
          <Drawer.Title className={styles.name}>{serviceSell.name}</Drawer.Title>
          <p className={styles.price}>{productPrice(serviceSell.price)}</p>
        </div>
        <button type="button" className={styles.remove} aria-label="Đóng" onClick={() => route.close()}>
          <MdClose />
        </button>
      </div>
      <Quantity
        value={quantity}
        onDecrease={() => setQuantity(Math.max(quantity - 1, 1))}
        onIncrease={() => setQuantity(quantity + 1)}
        onTyped={text => setQuantity(Number(text.replace(/\D/g, '')) || 1)}
      />
      <LumoButtonFullParent text="Mua ngay" onPressed={() => onBuy(quantity, serviceSell)} />
    </div>
  )
}
