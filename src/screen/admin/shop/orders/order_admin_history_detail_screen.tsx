/*
 * Shows one order and lets its handler confirm, deliver or cancel it, or contact the customer. The
 * controller loads the order on construction and builds one action per target status; the page
 * picks the buttons from the loaded order's status. A successful step closes the screen with
 * 'gone', which tells the opener that the order has left its tab.
 */
import { MdOutlineChat, MdOutlinePhone } from 'react-icons/md'
import { OrderFacts } from '~/components/order/order_facts'
import { orderStatus } from '~/const/status'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { IconButton } from '~/kit/button/icon_button'
import { type Gives, Navigator, type Route } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordAction } from '~/kit/record_action/record_action'
import { RecordPage } from '~/kit/record_page/record_page'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { Section } from '~/kit/scaffold/section'
import type { Order } from '~/model/order'
import { ChatDetailScreen } from '~/screen/screens'
import { Call } from '~/utils/call'
import styles from './order_admin_history_detail_screen.module.css'

const words = { shipping: 'Phí vận chuyển: ', total: 'Thành tiền: ' }

class OrderAdminDetailController {
  /**
   * The id is read when the request runs, not when this field is set up, so the initializer
   * doesn't depend on the constructor parameter being assigned yet.
   */
  readonly order = new RemoteRecord(() => AdminManageRepository.getOrderAdmin({ id: this.id }))
  /**
   * Confirming moves an unconfirmed order straight to shipped, the status in which the deliver
   * button appears.
   */
  readonly confirm = this.moveTo(orderStatus.shipped)
  readonly deliver = this.moveTo(orderStatus.delivered)
  readonly cancel = this.moveTo(orderStatus.cancelled)
  /**
   * Chatting takes two steps: fetch the user by id, then open the chat with the result. A reply
   * without data opens nothing.
   */
  readonly chat = new RecordAction({
    send: (userId: number) => AdminManageRepository.getUsers({ id: userId }),
    after: ({ data }) => data && Navigator.push(ChatDetailScreen, { user: data }),
  })

  constructor(
    private readonly route: Route,
    private readonly id: number,
  ) {
    // Loading waits for the constructor body, where both the record and the id are in place.
    this.order.load()
  }
  /**
   * Has to be a prototype method, since the field initializers above call it while the instance is
   * still being built.
   */
  private moveTo(status: number) {
    return new RecordAction({
      isDecision: true,
      send: () => AdminManageRepository.updateOrderAdmin({ id: this.id, orderStatus: status }),
      done: 'Thành công',
      // The order isn't reloaded after a step, because the screen closes.
      after: () => this.route.close('gone'),
    })
  }
}

/** An order, for who handles it. Each step takes it to another tab of the list. */
export default function OrderAdminHistoryDetailScreen({ id }: { id: number } & Gives<'gone'>) {
  const { order, confirm, deliver, cancel, chat } = useController(route => new OrderAdminDetailController(route, id))
  // Decides both the cancel button and the contact section. An unconfirmed order gets confirm and
  // cancel, a shipped one deliver and cancel, and a delivered or cancelled one no buttons and no
  // contact section.
  const isOpen = (order: Order) => order.orderStatus === orderStatus.unconfirmed || order.orderStatus === orderStatus.shipped
  return (
    <RecordPage
      title="Thông tin đơn hàng"
      record={order}
      buttons={order => [
        order.orderStatus === orderStatus.unconfirmed && { text: 'Xác nhận đơn hàng', press: confirm, color: 'var(--done)' },
        order.orderStatus === orderStatus.shipped && { text: 'Giao hàng thành công', press: deliver, color: 'var(--done)' },
        isOpen(order) && { text: 'Huỷ đơn hàng', press: cancel, color: 'var(--past)' },
      ]}
    >
      {order => (
        <>
          <OrderFacts order={order} words={words} />
          {isOpen(order) && (
            <Section title="Liên hệ khách hàng:">
              <div className={styles.ways}>
                <IconButton icon={<MdOutlinePhone />} label="Gọi" hasText onPressed={() => Call.call(order.phoneNumber ?? '')} />
                <IconButton
                  icon={<MdOutlineChat />}
                  label="Nhắn tin"
                  hasText
                  onPressed={() => order.userId !== null && chat.run(order.userId)}
                />
              </div>
            </Section>
          )}
        </>
      )}
    </RecordPage>
  )
}
