/*
 * Draws a product for sale as a tile with buttons to buy it and to add it to the cart. Pressing
 * the tile itself opens the product's page, unless the product has no id. The two buttons are
 * passed as children, which the tile places outside its own button, so pressing them does not open
 * the page as well. A view count of 0 is shown; only null hides it.
 */
import { MdAddShoppingCart, MdVisibility } from 'react-icons/md'
import { Navigator } from '~/kit/navigator/navigator'
import type { ServiceSell } from '~/model/service_sell'
import { ProductUserDetailScreen } from '~/screen/screens'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import styles from './cart.module.css'
import { ProductTile } from './product_tile'

/**
 * Shared with the cart line and the buying sheet, so a price reads alike in all three; a missing
 * one reads as 0.
 */
export const productPrice = (price: number | null) => `${LumoStringUtils.convertToMoney(price ?? 0)} VNĐ`

interface ServiceSellItemProps {
  serviceSell: ServiceSell
  onBuy: () => void
  onAddToCart: () => void
}

/** A product that can be bought at once or put into the cart. */
export const ServiceSellItem = ({ serviceSell: product, onBuy, onAddToCart }: ServiceSellItemProps) => (
  <ProductTile
    product={product}
    price={productPrice(product.price)}
    note={
      product.viewCount !== null && (
        <span className={styles.views}>
          {product.viewCount} <MdVisibility />
        </span>
      )
    }
    onPressed={() => product.id !== null && Navigator.push(ProductUserDetailScreen, { id: product.id })}
  >
    <div className={styles.buttons}>
      <button type="button" className={styles.buy} onClick={onBuy}>
        Mua ngay
      </button>
      <button type="button" className={styles.add} aria-label="Thêm vào giỏ hàng" onClick={onAddToCart}>
        <MdAddShoppingCart />
      </button>
    </div>
  </ProductTile>
)
