/*
 * Lists the orders in tabs by status and opens their details on top. The list object is made here
 * rather than left to StatusTabList, so that `open` can switch tabs once a detail page closes.
 */
import { useState } from 'react'
import { OrderCard } from '~/components/order/order_card'
import { orderStatus } from '~/const/status'
import { ServiceSellRepository } from '~/data/repository/service_sell_repository'
import { StatusList } from '~/kit/list/status_list'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import type { Order } from '~/model/order'
import { OrderHistoryDetailScreen } from '~/screen/screens'

/**
 * Shared by the list object and the view, so both work with the same query and tabs.
 */
const request = { load: ServiceSellRepository.getAllOrder, query: { search: '' }, tabs: orderStatus.tabs('orderStatus') }

/** One's own orders. `orderCode` opens one of them at once, over the list. */
export default function OrdersScreen({ orderCode }: { orderCode?: string | null }) {
  const list = useController(() => new StatusList<Order>(() => request))
  const open = async (orderCode: string) => {
    // Waits until the detail page is closed; switching earlier would change the list while the
    // order is still being looked at.
    await Navigator.push(OrderHistoryDetailScreen, { orderCode })
    list.chooseTab(0) // what was ordered again waits there
  }
  // The state's initialiser serves to run this on the first render only. The timeout puts off the
  // push until that render is done; without a code nothing opens.
  useState(() => orderCode && setTimeout(() => open(orderCode)))
  return (
    <StatusTabList
      {...request}
      list={list}
      title="Danh sách đơn hàng"
      shape="pictures"
      card={order => <OrderCard order={order} />}
      open={({ orderCode }) => orderCode && open(orderCode)}
      isKept
    />
  )
}
