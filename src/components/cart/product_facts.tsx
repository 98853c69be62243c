import { ProductImage } from '~/kit/image/room_image'
import { Section } from '~/kit/scaffold/section'
import type { ServiceSell } from '~/model/service_sell'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import styles from './cart.module.css'

/** The price as its own page and the orders write it: 1,250,000 VNĐ. */
export const unitPrice = (product: Pick<ServiceSell, 'price'> | null) =>
  `${LumoStringUtils.convertToUnit(product?.price ?? 0)} VNĐ`

/** All about one product, for who buys and who sells it. */
export const ProductFacts = ({ product }: { product: ServiceSell }) => (
  <>
    <ProductImage images={product.images} />
    <Section>
      <h2 className={styles.heading}>{product.name}</h2>
      <p className={styles.heading}>
        <span className={styles.price}>{unitPrice(product)}</span>
      </p>
      <p>Đã bán: {product.sold ?? 0}</p>
    </Section>
    <Section title="Mô tả sản phẩm" brand="letters">
      <p className={styles.description}>{product.description}</p>
    </Section>
  </>
)
