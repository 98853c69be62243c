import { HomeController } from '~/components/home_content/home_controller'
import { OrderFacts } from '~/components/order/order_facts'
import { orderStatus } from '~/const/status'
import { ServiceSellRepository } from '~/data/repository/service_sell_repository'
import type { Route } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordAction } from '~/kit/record_action/record_action'
import { RecordPage } from '~/kit/record_page/record_page'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { Call } from '~/utils/call'

const words = { shipping: 'Tổng tiền vận chuyển:', total: 'Tổng thanh toán: ' }

class OrderDetailController {
  readonly order = new RemoteRecord(() => ServiceSellRepository.getOneOrder({ orderCode: this.orderCode }))
  readonly cancel = new RecordAction({
    ask: 'Bạn chắc chắn muốn huỷ đơn chứ?',
    isDecision: true,
    send: () => ServiceSellRepository.updateStatusOrder({ orderCode: this.orderCode }),
    done: 'Thành công',
    after: () => this.route.close(),
  })
  readonly reOrder = new RecordAction({
    ask: 'Bạn có chắc chắn đặt lại không?',
    send: () => ServiceSellRepository.reOrder({ orderCode: this.orderCode }),
    done: 'Thành công',
    after: () => this.route.close(),
  })
  constructor(
    private readonly route: Route,
    private readonly orderCode: string,
  ) {
    this.order.load()
  }
}

/** One of the buyer's own orders. */
export default function OrderHistoryDetailScreen({ orderCode }: { orderCode: string }) {
  const { order, cancel, reOrder } = useController(route => new OrderDetailController(route, orderCode))
  const call = () => Call.call(HomeController.homeApp.adminContacts?.phoneNumber ?? '')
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
