/*
 * Lays out an order in full, from receiver through products and order data to the sums. The lines
 * of all categories are flattened into one list, so the categories themselves don't show. No sum
 * is worked out here: each comes from the order and passes through `dong`. The shipping fee
 * appears as added and, unless it is zero or missing, again as taken off, so the two rows cancel
 * out.
 */
import type { ReactNode } from 'react'
import { MdPlace } from 'react-icons/md'
import { unitPrice } from '~/components/cart/product_facts'
import { LabelValue } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import type { Order } from '~/model/order'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import styles from './order.module.css'
import { OrderedProduct } from './ordered_product'

/**
 * The caller chooses only the labels of the shipping and total rows; the other labels are fixed.
 */
interface OrderFactsProps {
  order: Order
  /** What buyers and sellers call the same sums. */
  words: { shipping: string; total: string }
}
/**
 * A missing sum is shown as 0, so a row never lacks its amount.
 */
const dong = (money: number | null) => `₫${LumoStringUtils.convertToMoney(money ?? 0)}`

/** All about one order: who gets it, what was bought, what it costs. */
export const OrderFacts = ({ order, words }: OrderFactsProps) => (
  <>
    <Section>
      <div className={styles.receiver}>
        <MdPlace />
        <div>
          <b>Địa chỉ nhận hàng của khách:</b>
          <p>
            {order.name ?? 'Chưa có tên'}
            {'  | '}
            {order.phoneNumber ?? 'Chưa có số điện thoại'}
          </p>
          <p className={order.email ? undefined : styles.missing}>{order.email || 'Chưa có Email'}</p>
          <p>{order.addressDetail ?? 'Chưa có địa chỉ chi tiết'}</p>
          <Place of={order} />
          {order.note && (
            <p>
              <u>Lưu ý:</u> {order.note}
            </p>
          )}
        </div>
      </div>
    </Section>
    <Section title="Các mặt hàng đã mua:">
      {order.listCategoryServiceSell
        ?.flatMap(({ listServiceSell }) => listServiceSell!)
        .map(line => (
          <OrderedProduct
            key={line.id}
            images={line.images}
            name={line.nameServiceSell}
            quantity={line.quantity}
            price={unitPrice(line.serviceSell)}
          />
        ))}
    </Section>
    <Section>
      <LabelValue label="Mã đơn hàng" value={<b>{order.orderCode}</b>} />
      <LabelValue label="Thời gian đặt hàng" value={LumoDateUtils.getDDMMYY3(order.createdAt)} />
      <LabelValue label="Phương thức thanh toán: " value="Thanh toán khi nhận hàng" />
    </Section>
    <Section>
      <LabelValue label="Tạm tính: " value={dong(order.totalBeforeDiscount)} />
      <LabelValue label={words.shipping} value={`+ ${dong(order.totalShippingFee)}`} />
      {!!order.totalShippingFee && <LabelValue label="Miễn phí vận chuyển: " value={`- ${dong(order.totalShippingFee)}`} />}
      <LabelValue label={words.total} value={dong(order.totalFinal)} leads />
    </Section>
  </>
)

/**
 * Shares its name with the component below, which works because types and values have separate
 * namespaces. An Order fits it as it is, having these three fields.
 */
interface Place {
  wardsName: string | null
  districtName: string | null
  provinceName: string | null
}
/**
 * Each part has its own fallback, so a place with only its province known still shows three parts,
 * two of them saying what is missing.
 */
export const Place = ({ of: { wardsName, districtName, provinceName } }: { of: Place }): ReactNode => (
  <p className={styles.place}>
    {wardsName ?? 'Chưa có Phường/Xã'}, {districtName ?? 'Chưa có Quận/Huyện'}, {provinceName ?? 'Chưa có Tỉnh/Thành phố'}
  </p>
)
