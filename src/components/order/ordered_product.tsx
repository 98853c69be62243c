/*
 * Shows a product with its quantity and price, either as texts alone or with the first of its
 * pictures beside them.
 */
import type { ReactNode } from 'react'
import { NetworkImage } from '~/kit/image/network_image'
import styles from './order.module.css'

interface OrderedProductProps {
  name: string | null
  /**
   * Null is shown as x0.
   */
  quantity: number | null
  /**
   * Comes ready to show; nothing is formatted here.
   */
  price: ReactNode
}

export const OrderedProductTexts = ({ name, quantity, price }: OrderedProductProps) => (
  <div>
    <p className={styles.name}>
      <span>{name}</span>
      <span>x{quantity ?? 0}</span>
    </p>
    <p className={styles.price}>{price}</p>
  </div>
)

/** One line of an order, or of what becomes one. */
export const OrderedProduct = ({ images, ...texts }: OrderedProductProps & { images: string[] | null | undefined }) => (
  <div className={styles.product}>
    <NetworkImage src={images?.[0]} width={80} ratio={1} radius="var(--radius-small)" />
    <OrderedProductTexts {...texts} />
  </div>
)
