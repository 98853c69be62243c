/*
 * Shows an order with the buttons that its status allows. The buttons are worked out from the
 * loaded order, while the actions behind them belong to OrderDetailController.
 */
import { HomeController } from '~/components/home_content/home_controller'
import { OrderFacts } from '~/components/order/order_facts'
import { orderStatus } from '~/const/status'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordPage } from '~/kit/record_page/record_page'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { Call } from '~/utils/call'
import { OrderDetailController } from './order_detail_controller'

const words = { shipping: 'Tổng tiền vận chuyển:', total: 'Tổng thanh toán: ' }

/** One of the buyer's own orders. */
export default function OrderHistoryDetailScreen({ orderCode }: { orderCode: string }) {
  const { order, cancel, reOrder } = useController(route => new OrderDetailController(route, orderCode))
  // The number is looked up at the press, not while rendering; without a contact an empty string
  // is passed on.
  const call = () => Call.call(HomeController.homeApp.adminContacts?.phoneNumber ?? '')
  // An unconfirmed order offers contact and cancelling, a shipped one contact only. A cancelled
  // one can be ordered again, but only by the user whose id it carries. In other states the
  // entries are all false and no button is offered.
  return (
    <RecordPage
      title="Thông tin đơn hàng"
      record={order}
      buttons={({ orderStatus: status, userId }) => [
        (status === orderStatus.unconfirmed || status === orderStatus.shipped) && { text: 'Liên hệ shop', press: call },
        status === orderStatus.unconfirmed && { text: 'Huỷ đơn hàng', press: cancel, color: 'var(--past)' },
        status === orderStatus.cancelled && userId === DataAppController.user.id && { text: 'Đặt lại', press: reOrder },
      ]}
    >
      {order => <OrderFacts order={order} words={words} />}
    </RecordPage>
  )
}
