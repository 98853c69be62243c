import { MdAddShoppingCart, MdVisibility } from 'react-icons/md'
import { NetworkImage } from '~/kit/image/network_image'
import { Navigator } from '~/kit/navigator/navigator'
import type { ServiceSell } from '~/model/service_sell'
import { ProductUserDetailScreen } from '~/screen/screens'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import styles from './cart.module.css'

export const productPrice = (price: number | null) => `${LumoStringUtils.convertToMoney(price ?? 0)} VNĐ`

interface ServiceSellItemProps {
  serviceSell: ServiceSell
  onBuy: () => void
  onAddToCart: () => void
}

/** A product on its own tile; it fills the column of a grid. */
export const ServiceSellItem = ({ serviceSell: product, onBuy, onAddToCart }: ServiceSellItemProps) => (
  <article className={styles.tile}>
    <button
      type="button"
      className={styles.open}
      onClick={() => product.id !== null && Navigator.push(ProductUserDetailScreen, { id: product.id })}
    >
      <NetworkImage src={product.images?.[0]} ratio={1} radius="var(--radius)" />
      {product.viewCount !== null && (
        <span className={styles.views}>
          {product.viewCount} <MdVisibility />
        </span>
      )}
      <b className={styles.name}>{product.name}</b>
      <span className={styles.price}>{productPrice(product.price)}</span>
    </button>
    <div className={styles.buttons}>
      <button type="button" className={styles.buy} onClick={onBuy}>
        Mua ngay
      </button>
      <button type="button" className={styles.add} aria-label="Thêm vào giỏ hàng" onClick={onAddToCart}>
        <MdAddShoppingCart />
      </button>
    </div>
  </article>
)
