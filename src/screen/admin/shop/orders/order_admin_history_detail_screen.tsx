import { MdOutlineChat, MdOutlinePhone } from 'react-icons/md'
import { OrderFacts } from '~/components/order/order_facts'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { IconButton } from '~/kit/button/icon_button'
import { type Gives, Navigator, type Route } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordAction } from '~/kit/record_action/record_action'
import { RecordPage } from '~/kit/record_page/record_page'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { Section } from '~/kit/scaffold/section'
import { ChatDetailScreen } from '~/screen/screens'
import { Call } from '~/utils/call'
import styles from './order_admin_history_detail_screen.module.css'

const words = { shipping: 'Phí vận chuyển: ', total: 'Thành tiền: ' }

class OrderAdminDetailController {
  readonly order = new RemoteRecord(() => AdminManageRepository.getOrderAdmin({ id: this.id }))
  readonly confirm = this.moveTo(3)
  readonly deliver = this.moveTo(2)
  readonly cancel = this.moveTo(1)
  readonly chat = new RecordAction({
    send: (userId: number) => AdminManageRepository.getUsers({ id: userId }),
    after: ({ data }) => data && Navigator.push(ChatDetailScreen, { user: data }),
  })

  constructor(
    private readonly route: Route,
    private readonly id: number,
  ) {
    this.order.load()
  }
  private moveTo(orderStatus: number) {
    return new RecordAction({
      isDecision: true,
      send: () => AdminManageRepository.updateOrderAdmin({ id: this.id, orderStatus }),
      done: 'Thành công',
      after: () => this.route.close('gone'),
    })
  }
}

/** An order, for who handles it. Each step takes it to another tab of the list. */
export default function OrderAdminHistoryDetailScreen({ id }: { id: number } & Gives<'gone'>) {
  const { order, confirm, deliver, cancel, chat } = useController(route => new OrderAdminDetailController(route, id))
  const isOpen = (status: number | null) => status === 0 || status === 3
  return (
    <RecordPage
      title="Thông tin đơn hàng"
      record={order}
      buttons={({ orderStatus }) => [
        orderStatus === 0 && { text: 'Xác nhận đơn hàng', press: confirm, color: 'var(--done)' },
        orderStatus === 3 && { text: 'Giao hàng thành công', press: deliver, color: 'var(--done)' },
        isOpen(orderStatus) && { text: 'Huỷ đơn hàng', press: cancel },
      ]}
    >
      {order => (
        <>
          <OrderFacts order={order} words={words} />
          {isOpen(order.orderStatus) && (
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
