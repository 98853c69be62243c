import type { ReactNode } from 'react'
import { NetworkImage } from '~/kit/image/network_image'
import type { ServiceSell } from '~/model/service_sell'
import styles from './cart.module.css'

interface ProductTileProps {
  product: ServiceSell
  price: string
  /** Between the picture and the name. */
  note?: ReactNode
  onPressed: () => void
  /** Buttons at the foot. */
  children?: ReactNode
}

/** A product in the column of a grid. */
export const ProductTile = ({ product, price, note, onPressed, children }: ProductTileProps) => (
  <article className={styles.tile}>
    <button type="button" className={styles.open} onClick={onPressed}>
      <NetworkImage src={product.images?.[0]} ratio={1} radius="var(--radius)" />
      {note}
      <b className={styles.name}>{product.name}</b>
      <span className={styles.price}>{price}</span>
    </button>
    {children}
  </article>
)
