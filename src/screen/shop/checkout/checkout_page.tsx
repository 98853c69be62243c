/*
 * Lays out the checkout for both the cart and the single-product order. The calling screen
 * supplies lines and amounts, and the page only formats them, while CheckoutController supplies
 * the receiver's draft and the order action. The receiver block stands in the Part called
 * `receiver`, the same key that the controller's checks give when the address or the recipient is
 * missing. Pressing the block opens the form that edits the same draft.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { MdChevronRight, MdDescription, MdOutlineShoppingCart, MdPaid, MdPlace } from 'react-icons/md'
import { Place } from '~/components/order/order_facts'
import { OrderedProduct } from '~/components/order/ordered_product'
import { Signed } from '~/components/order/signed'
import { Navigator } from '~/kit/navigator/navigator'
import { ActionButtons } from '~/kit/record_action/action_buttons'
import { LabelValue } from '~/kit/scaffold/row'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { Section } from '~/kit/scaffold/section'
import { Part } from '~/kit/text_field/told'
import type { CartItem } from '~/model/cart_item'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import { ChooseInfoOrderScreen } from '../screens'
import type { CheckoutController } from './checkout_controller'
import styles from './checkout_page.module.css'

/**
 * Amounts arrive ready made, from the back-end's cart or from the product's price; nothing here
 * checks that they agree with each other.
 */
interface CheckoutPageProps {
  controller: CheckoutController
  /**
   * For a direct order the price is that of one piece; for the cart it is the item's own
   * `itemPrice`. The position in the list serves as key where an item has no id.
   */
  lines: { item: CartItem; price: number | null }[]
  /** Stands before the sum of the lines. */
  count: string
  /**
   * Printed twice: beside `count` under the goods, and again in the summary.
   */
  sum: number | null
  shipping: number | null
  /**
   * Taken as given, not worked out from `sum` and `shipping`, so a caller that changes one of
   * those must change this too. It stands in the bottom bar and in the summary.
   */
  total: number | null
}
/**
 * A missing amount is formatted as 0, so null and a real zero look the same.
 */
const money = (amount: number | null) => LumoStringUtils.convertToMoney(amount ?? 0)

/** Where the order goes, what it holds and what it costs, before it is sent. */
export const CheckoutPage = ({ controller, lines, count, sum, shipping, total }: CheckoutPageProps) => (
  <Scaffold
    title="Xác nhận đơn hàng"
    bottom={
      <>
        <p className={styles.total}>
          Tổng thanh toán <b>{money(total)} VNĐ</b>
        </p>
        <ActionButtons buttons={[{ text: 'Xác nhận', press: controller.order }]} />
      </>
    }
  >
    <Part at="receiver">
      <Receiver controller={controller} />
    </Part>
    <Section title={<Signed icon={<MdOutlineShoppingCart />}>Các mặt hàng đã đặt :</Signed>}>
      {lines.map(({ item, price }, at) => (
        <OrderedProduct
          key={item.id ?? at}
          images={item.serviceSell?.images}
          name={item.serviceSell?.name ?? 'Lỗi sản phẩm'}
          quantity={item.quantity}
          price={money(price)}
        />
      ))}
      <div className={styles.sum}>
        <LabelValue label={<b>{count}</b>} value={money(sum)} />
      </div>
    </Section>
    <Section>
      <LabelValue label={<Signed icon={<MdPaid />}>Phương thức thanh toán</Signed>} value="Thanh toán khi nhận hàng" />
    </Section>
    <Section>
      <LabelValue label="Tạm tính :" value={money(sum)} />
      <LabelValue label="Tổng tiền vận chuyển :" value={`+ ${money(shipping)}`} />
      <LabelValue label="Tổng thanh toán :" value={money(total)} strong />
    </Section>
    <p className={styles.terms}>
      <Signed icon={<MdDescription />}>Nhấn 'Đặt hàng' đồng nghĩa với việc bạn đồng ý tuân theo Điều khoản Stavira </Signed>
    </p>
  </Scaffold>
)

/**
 * Hands over the draft itself, not a copy: the form writes into it and returns nothing, and this
 * observer redraws from the changed fields. A null `addressDetail` means that no address is chosen
 * yet, the same test by which the controller decides whether to fill in the last one.
 */
const Receiver = observer(({ controller: { info } }: Pick<CheckoutPageProps, 'controller'>) => (
  <button type="button" className={styles.receiver} onClick={() => Navigator.push(ChooseInfoOrderScreen, { info })}>
    <MdPlace />
    <span>
      <b>Địa chỉ nhận hàng :</b>
      {info.addressDetail === null ? (
        <Line>Chưa chọn địa chỉ nhận hàng (nhấn để chọn)</Line>
      ) : (
        <>
          <Line>
            {info.name}
            {'  | '}
            {info.phoneNumber ?? 'Chưa có số điện thoại'}
          </Line>
          {info.email && <Line>{info.email}</Line>}
          <Line>{info.addressDetail}</Line>
          <Place of={info} />
        </>
      )}
    </span>
    <MdChevronRight />
  </button>
))
/**
 * A span, because these lines sit inside a button, where HTML allows no block elements such as
 * paragraphs.
 */
const Line = ({ children }: { children: ReactNode }) => <span className={styles.line}>{children}</span>
