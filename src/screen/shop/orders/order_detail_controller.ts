/*
 * Loads one order by its code and offers two actions on it, cancelling and ordering again. Both
 * close the page afterwards, which lets the list waiting beneath it carry on.
 */
import { ServiceSellRepository } from '~/data/repository/service_sell_repository'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { OrderHistoryDetailScreen } from '~/screen/screens'

export class OrderDetailController {
  /**
   * The code is read when the request runs, not while the fields are being set up.
   */
  readonly order = new RemoteRecord(() => ServiceSellRepository.getOneOrder({ orderCode: this.orderCode }))
  readonly cancel = new RecordAction({
    ask: 'Bạn chắc chắn muốn huỷ đơn chứ?',
    isDecision: true,
    // Names no new status: only the code is sent.
    send: () => ServiceSellRepository.updateStatusOrder({ orderCode: this.orderCode }),
    done: 'Thành công',
    after: () => this.route.close(),
  })
  readonly reOrder = new RecordAction({
    ask: 'Bạn có chắc chắn đặt lại không?',
    send: () => ServiceSellRepository.reOrder({ orderCode: this.orderCode }),
    done: 'Thành công',
    // A total of 200,000 that comes back as 220,000 opens the new order; an equal total, or no
    // data, just closes this page.
    after: ({ data }) => {
      this.route.close()
      // The shop's prices may have changed since: whoever sees the new sum can still cancel.
      if (data?.orderCode && data.totalFinal !== this.order.value?.totalFinal)
        Navigator.push(OrderHistoryDetailScreen, { orderCode: data.orderCode })
    },
  })
  constructor(
    private readonly route: Route,
    private readonly orderCode: string,
  ) {
    this.order.load()
  }
}
