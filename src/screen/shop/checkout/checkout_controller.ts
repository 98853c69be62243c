import { runInAction } from 'mobx'
import type { InfoOrderReq } from '~/data/remote/response_request/shop'
import { ServiceSellRepository } from '~/data/repository/service_sell_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { draftOf } from '~/kit/form/draft'
import { dialog, Navigator, type Route } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import type { RemoteRecord } from '~/kit/record_page/remote_record'
import type { AddressOrder } from '~/model/address_order'
import { OrdersScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

const OrderedDialog = dialog(() => import('./ordered_dialog'))

type Send = typeof ServiceSellRepository.order

/** The last step of buying: who gets the order, and where. */
export class CheckoutController {
  readonly info: InfoOrderReq
  readonly order = new RecordAction({
    settle: () => this.send.settle({ record: this.info }), // an order that has arrived has emptied the cart
    checks: () => [
      !this.info.addressDetail && ['Chưa chọn địa chỉ', 'receiver'],
      !(this.info.name && this.info.phoneNumber) && ['Chưa có thông tin người nhận', 'receiver'],
    ],
    isDecision: true,
    send: () => this.send({ record: this.info }),
    after: ({ data }) => this.leave(data?.orderCode ?? null),
  })

  constructor(
    private readonly route: Route,
    private readonly send: Send,
    info: InfoOrderReq,
    /** What is ordered, as the buyer sees it. */
    goods: RemoteRecord<any>,
  ) {
    route.record = goods
    const { name, phoneNumber } = DataAppController.user
    this.info = draftOf({ ...info, name: name ?? '', phoneNumber })
    route.life.within(ServiceSellRepository.getAllAddressOrder()).then(
      ({ data }) => this.sendTo(data?.items?.[0]),
      error => LumoAlert.showError(error.message),
    )
  }

  /** The address of the last order, unless the buyer was quicker. */
  private sendTo(address: AddressOrder | undefined) {
    if (!address || this.info.addressDetail !== null) return
    const { addressDetail, province, district, wards, provinceName, districtName, wardName: wardsName } = address
    runInAction(() =>
      Object.assign(this.info, { addressDetail, province, district, wards, provinceName, districtName, wardsName }),
    )
  }

  /** On to the orders. The way back from there passes over the two pages that led here. */
  private async leave(orderCode: string | null) {
    DataAppController.getBadge()
    const isFollowed = await Navigator.push(OrderedDialog)
    const { stack } = Navigator
    const at = stack.indexOf(this.route)
    for (const passed of stack.slice(Math.max(at - 2, 0), at + 1).reverse()) passed.close()
    Navigator.push(OrdersScreen, { orderCode: isFollowed ? orderCode : null })
  }
}
