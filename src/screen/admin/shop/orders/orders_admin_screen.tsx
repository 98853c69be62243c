/*
 * Lists orders in tabs by status, with a search field in the query, and opens the tapped one by
 * id.
 */
import { OrderCard } from '~/components/order/order_card'
import { orderStatus } from '~/const/status'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { OrderAdminHistoryDetailScreen } from '~/screen/screens'

/** Every buyer's orders. */
export default function OrdersAdminScreen() {
  // The tabs are built from the same orderStatus constants that the detail screen moves orders
  // between, keyed on the orderStatus field.
  return (
    <StatusTabList
      title="Danh sách đơn hàng"
      load={AdminManageRepository.getAllOrderAdmin}
      query={{ search: '' }}
      tabs={orderStatus.tabs('orderStatus')}
      shape="pictures"
      card={order => <OrderCard order={order} />}
      open={({ id }) => Navigator.push(OrderAdminHistoryDetailScreen, { id: id! })}
    />
  )
}
