/*
 * Takes orders for shop products and follows them to delivery or cancellation. Both ways of
 * ordering check the recipient with `orderValues`, copy the products with `line`, keep the address
 * and end in `place`, which stores the order and notifies buyer and administrators. Ordering again
 * skips the recipient check and reuses the values of a cancelled order. Status changes by buyers
 * and administrators both go through `move`, which holds the rules on what may follow what. Orders
 * are answered in the grouped form of `showOrder`.
 */
import { orderStatus } from '~/const/status'
import { accept, fields, need, phoneOf } from '../engine/fields'
import { admins, notify } from '../engine/live'
import { refuse } from '../engine/refusal'
import { type Call, main, page } from '../engine/router'
import { admin, member, own } from '../engine/session'
import { type Row, store, type Values } from '../engine/store'
import { matcher, withPlaceNames } from './listing'
import { cartOf, countOf } from './shop'

main.get('user/community/address_additions', member, call =>
  page(
    call,
    store.addresses.all(({ user_id }) => user_id === call.user.id),
    ({ wards_name, ...address }) => ({ ...address, ward_name: wards_name }),
  ),
)

/** An order keeps its products as they were that day, whatever becomes of them, and shows them by category. */
interface Line {
  service_sell_id: number
  quantity: number
  price: number
  service_sell: Row
}
function showOrder({ lines, ...order }: Row): Values {
  const products = (lines as Line[]).map(({ service_sell_id, quantity, service_sell }) => {
    const { name: name_service_sell, images } = service_sell
    return { id: service_sell_id, quantity, images, name_service_sell, service_sell }
  })
  // The set keeps the order of first appearance: products of categories 3, 5 and 3 give two
  // groups, 3 with two products and then 5 with one. A category no longer in the store is shown
  // under a substitute name.
  const categories = new Set(products.map(({ service_sell }) => service_sell.category_service_sell_id))
  return {
    ...order,
    list_category_service_sell: [...categories].map(id => ({
      ...(store.categories.get(id) ?? { id, name: 'Khác' }),
      list_service_sell: products.filter(({ service_sell }) => service_sell.category_service_sell_id === id),
    })),
  }
}
const orderFields = fields({
  text: 'name email phone_number address_detail note',
  int: 'province district wards service_sell_id quantity',
})
/** What an order is made of; the seed writes past ones with it. */
export function orderOf(user: Row, values: Values, lines: Line[], more: Values = {}) {
  // Two pieces at 50,000 and one at 30,000 make 130,000. The prices come from the lines, not from
  // the store.
  const total = lines.reduce((sum, { price, quantity }) => sum + price * quantity, 0)
  const totals = { total_before_discount: total, total_shipping_fee: 0, total_final: total }
  // The order of the spreads matters. `values` comes first, so that an old status or total brought
  // along by a repeated order is overwritten, and `more` comes last, so that the caller can set
  // another status.
  const order = store.orders.add({
    ...values,
    lines,
    user_id: user.id,
    order_status: orderStatus.unconfirmed,
    payment_status: 0,
    ...totals,
    ...more,
  })
  // The code is built from the id, which exists only after the row was added: id 42 gives
  // DH000042, and longer ids are not cut.
  return Object.assign(order, { order_code: `DH${String(order.id).padStart(6, '0')}` })
}
function place(user: Row, values: Values, lines: Line[]) {
  const order = orderOf(user, values, lines)
  const { id, order_code, name } = order
  notify(user, { type: 'ORDER_SUCCESS', title: 'Đặt hàng thành công', content: `Đơn hàng ${order_code}`, value: order_code })
  notify(admins(store.orders), { type: 'NEW_ORDER', title: 'Đơn hàng mới', content: `${order_code} của ${name}`, value: id })
  return showOrder(order)
}
function orderValues(body: Values) {
  // Product and quantity are split off because they belong to a line, not to the order itself.
  // Without a quantity, one piece is meant.
  const { service_sell_id, quantity = 1, ...values } = withPlaceNames(accept(body, orderFields))
  need(values, { address_detail: 'Chưa chọn địa chỉ', wards: 'Chưa chọn địa chỉ', name: 'Chưa có thông tin người nhận' })
  return { service_sell_id, quantity, values: { ...values, phone_number: phoneOf(values.phone_number) } as Values }
}
/** The next order starts from the address of the last. */
function keepAddress(user: Row, { province, district, wards, address_detail, province_name, district_name, wards_name }: Values) {
  store.addresses.add({ user_id: user.id, province, district, wards, address_detail, province_name, district_name, wards_name })
}
export function line(service_sell_id: number, quantity: number): Line {
  // The product is copied, so a later change of its price or name does not reach the order.
  const service_sell = { ...store.products.find(service_sell_id) }
  return { service_sell_id, quantity, price: service_sell.price, service_sell }
}

main.post('user/community/order_service_sells/send', member, ({ user, body }) => {
  const items = cartOf(user)
  if (!items.length) refuse('Giỏ hàng đang trống')
  const { values } = orderValues(body)
  const lines = items.map(item => line(item.service_sell_id, item.quantity))
  // The cart is emptied only after the body was accepted and each product was found, so a refused
  // request leaves it as it was.
  for (const item of items) store.cartItems.remove(item)
  keepAddress(user, values)
  return place(user, values, lines)
})
main.post('user/community/order_service_sells/send_immediate', member, ({ user, body }) => {
  const { service_sell_id, quantity, values } = orderValues(body)
  const lines = [line(service_sell_id, countOf(quantity))]
  keepAddress(user, values)
  return place(user, values, lines)
})

const listed = ({ query }: Pick<Call, 'query'>, orders: Row[]) => {
  const meets = matcher(query.search)
  return orders.filter(
    order =>
      (query.order_status === undefined || order.order_status === Number(query.order_status)) &&
      meets(order.order_code, order.name, order.phone_number),
  )
}
/**
 * An unknown code turns into id 0, which leaves the answer for a missing order to `own`.
 */
const byCode = (code: string | undefined, user: Row) =>
  own(store.orders, store.orders.first(({ order_code }) => order_code === code)?.id ?? 0, user)
main.get('user/community/order_service_sells', member, call =>
  page(
    call,
    listed(
      call,
      store.orders.all(({ user_id }) => user_id === call.user.id),
    ),
    showOrder,
  ),
)
main.get('user/community/order_service_sells/{orderCode}', member, ({ path, user }) => showOrder(byCode(path.orderCode, user)))
main.post('user/community/order_service_sells/{orderCode}/reorder', member, ({ path, user }) => {
  // The old id, times, code and lines are dropped so that the new order gets its own.
  const { id: _, created_at, updated_at, order_code, lines, ...values } = byCode(path.orderCode, user)
  if (values.order_status !== orderStatus.cancelled) refuse('Chỉ đặt lại được đơn hàng đã huỷ')
  // Only product ids and quantities are taken over from the old lines; `line` looks each product
  // up again, so today's prices apply.
  return place(
    user,
    values,
    (lines as Line[]).map(({ service_sell_id, quantity }) => line(service_sell_id, quantity)),
  )
})

/** The ways that an order may go, and what the buyer hears of it. */
const ways: Record<number, number[]> = {
  [orderStatus.unconfirmed]: [orderStatus.shipped, orderStatus.cancelled],
  [orderStatus.shipped]: [orderStatus.delivered, orderStatus.cancelled],
}
/**
 * Delivery has no entry here, so the buyer is not notified of it.
 */
const news: Record<number, [type: string, title: string]> = {
  [orderStatus.cancelled]: ['CANCEL_ORDER', 'Đơn hàng đã huỷ'],
  [orderStatus.shipped]: ['ORDER_SHIPPING', 'Đơn hàng đang giao'],
}
/**
 * Delivered and cancelled orders have no entry in `ways`, so the empty list makes both states
 * final. The comparison is strict, and a status sent as text is refused.
 */
function move(order: Row, status: number, allowed = ways[order.order_status] ?? []) {
  if (!allowed.includes(status)) refuse('Không thể chuyển trạng thái đơn hàng')
  store.orders.set(order, { order_status: status })
  const [type, title] = news[status] ?? []
  if (type && title) notify(order.user_id, { type, title, content: order.order_code, value: order.order_code })
  if (status === orderStatus.delivered) {
    // Sales are counted on delivery, and since nothing follows that state, once per order.
    // Products that have left the store are skipped.
    for (const { service_sell_id, quantity } of order.lines) {
      const product = store.products.get(service_sell_id)
      if (product) product.sold += quantity
    }
  }
  return showOrder(order)
}
main.put('user/community/order_service_sells/{orderCode}', member, ({ path, user, body }) => {
  const order = byCode(path.orderCode, user)
  // A buyer may only cancel, and only before the order is confirmed; the empty list refuses
  // everything else. Administrators pass no list, so `ways` applies to them.
  return move(order, body.order_status, order.order_status === orderStatus.unconfirmed ? [orderStatus.cancelled] : [])
})

const seller = admin(...store.orders.rights)
main.get('admin/order_service_sell', seller, call => page(call, listed(call, store.orders.all()), showOrder))
main.get('admin/order_service_sell/{id}', seller, ({ id }) => showOrder(store.orders.find(id)))
main.put('admin/order_service_sell/{id}', seller, ({ id, body }) => move(store.orders.find(id), body.order_status))
