import { useRef } from 'react'
import { MdDelete, MdDeleteOutline } from 'react-icons/md'
import { NetworkImage } from '~/kit/image/network_image'
import type { CartItem } from '~/model/cart_item'
import styles from './cart.module.css'
import { Quantity } from './quantity'
import { productPrice } from './service_sell_item'

interface CartLineProps {
  cartItem: CartItem
  /** Kept by the cart, which may be ahead of the back-end. */
  quantity: number
  /** Where the line is still there when this is over, it comes back into view. */
  onDismissed: () => unknown
  onRemove: () => void
  onDecrease: () => void
  onIncrease: () => void
}

/** A line of the cart. Swiped from right to left it goes. */
export function ItemServiceSellInCartWidget({ cartItem, quantity, onDismissed, ...on }: CartLineProps) {
  const { serviceSell: product, itemPrice } = cartItem
  const swipe = useSwipeAway(onDismissed)
  return (
    <div className={styles.swipe}>
      <MdDelete className={styles.behind} />
      <article className={styles.line} {...swipe}>
        <div className={styles.product}>
          <NetworkImage src={product?.images?.[0]} width={88} ratio={1} radius="var(--radius-small)" />
          <div>
            <p className={styles.name}>{product?.name ?? 'Không tên'}</p>
            <p className={styles.price}>{productPrice(itemPrice)}</p>
          </div>
          <button type="button" className={styles.remove} aria-label="Xoá" onClick={on.onRemove}>
            <MdDeleteOutline />
          </button>
        </div>
        <Quantity value={quantity} onDecrease={on.onDecrease} onIncrease={on.onIncrease} />
      </article>
    </div>
  )
}

/** Follows the finger to the left; past two fifths of its width the row leaves. Scrolling stays the browser's. */
function useSwipeAway(onDismissed: () => unknown) {
  const start = useRef<{ x: number; pointer: number }>(null)
  const leave = (row: HTMLElement, by: number) => {
    start.current = null
    const isGone = -by > row.offsetWidth * 0.4
    row.style.transition = 'transform 0.2s'
    row.style.transform = isGone ? 'translateX(-110%)' : ''
    if (!isGone) return
    setTimeout(async () => {
      await onDismissed()
      row.style.transform = ''
    }, 200)
  }
  return {
    onPointerDown(event: React.PointerEvent<HTMLElement>) {
      if (event.isPrimary) start.current = { x: event.clientX, pointer: event.pointerId }
    },
    onPointerMove({ clientX, pointerId, currentTarget: row }: React.PointerEvent<HTMLElement>) {
      const by = clientX - (start.current?.x ?? clientX)
      if (by > -10 && !row.style.transform) return
      if (start.current) {
        row.setPointerCapture(pointerId)
        row.style.transition = 'none'
        row.style.transform = `translateX(${Math.min(by, 0)}px)`
      }
    },
    onPointerUp(event: React.PointerEvent<HTMLElement>) {
      if (start.current) leave(event.currentTarget, event.clientX - start.current.x)
    },
    onPointerCancel(event: React.PointerEvent<HTMLElement>) {
      if (start.current) leave(event.currentTarget, 0)
    },
  }
}
