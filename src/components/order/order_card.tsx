/*
 * Condenses an order into a card. The list of categories is read once: its first entry gives the
 * heading, picture and product lines, while the whole list gives the count at the bottom. The
 * total is taken from the order as it stands, not added up from the lines.
 */
import { MdPaid } from 'react-icons/md'
import { unitPrice } from '~/components/cart/product_facts'
import { NetworkImage } from '~/kit/image/network_image'
import { LabelValue } from '~/kit/scaffold/row'
import type { Order } from '~/model/order'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import styles from './order.module.css'
import { OrderedProductTexts } from './ordered_product'
import { Signed } from './signed'

/** What stands in the card of an order: its first category, and the sum of all. */
export function OrderCard({ order }: { order: Order }) {
  const categories = order.listCategoryServiceSell ?? []
  // Undefined for an order without categories; the heading then reads "Lỗi dịch vụ" and no product
  // lines appear.
  const [first] = categories
  // Counts lines, not pieces: categories with two lines and one line give 3, even if one of those
  // lines has a quantity of 12. Each category has to bring its list, if only an empty one.
  const count = categories.reduce((sum, { listServiceSell }) => sum + listServiceSell!.length, 0)
  return (
    <>
      <header className={styles.head}>
        <b>{first?.name ?? 'Lỗi dịch vụ'}</b>
        <time>{LumoDateUtils.getDDMMYY3(order.createdAt ?? new Date())}</time>
      </header>
      <div className={styles.bought}>
        <NetworkImage src={first?.image} width={80} ratio={1} radius={2} />
        <div className={styles.products}>
          {first?.listServiceSell?.map(line => (
            <OrderedProductTexts
              key={line.id}
              name={line.nameServiceSell}
              quantity={line.quantity}
              price={unitPrice(line.serviceSell)}
            />
          ))}
        </div>
      </div>
      {categories.length > 1 && <p className={styles.more}>Xem thêm sản phẩm</p>}
      <div className={styles.sum}>
        <LabelValue
          label={`${count} sản phẩm`}
          value={
            <Signed icon={<MdPaid />}>
              Thành tiền: <span className={styles.price}>đ{LumoStringUtils.convertToMoney(order.totalFinal ?? 0)}</span>
            </Signed>
          }
        />
      </div>
      <LabelValue label="Mã đơn hàng " value={<b>{order.orderCode}</b>} />
    </>
  )
}
