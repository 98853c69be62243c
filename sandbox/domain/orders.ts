import { accept, fields, need } from '../engine/fields'
import { admins, notify } from '../engine/live'
import { refuse } from '../engine/refusal'
import { type Call, main, page } from '../engine/router'
import { admin, member, own } from '../engine/session'
import { type Row, store, type Values } from '../engine/store'
import { matcher, withPlaceNames } from './listing'
import { cartOf } from './shop'

/** An order runs 0 waiting, 3 on its way, 2 done; 1 is cancelled. */

main.get('user/community/address_additions', member, call =>
  page(
    call,
    store.addresses.all(({ user_id }) => user_id === call.user.id),
    ({ wards_name, ...address }) => ({ ...address, ward_name: wards_name }),
  ),
)

interface Line {
  service_sell_id: number
  quantity: number
  price: number
}
/** An order keeps its lines with the prices of that day, and shows them by category. */
function showOrder({ lines, ...order }: Row): Values {
  const products = (lines as Line[]).map(({ service_sell_id, quantity }) => {
    const service_sell = store.products.get(service_sell_id) ?? null
    return {
      id: service_sell_id,
      quantity,
      images: service_sell?.images ?? [],
      service_sell,
      name_service_sell: service_sell?.name ?? null,
    }
  })
  const categories = new Set(products.map(({ service_sell }) => service_sell?.category_service_sell_id))
  return {
    ...order,
    list_category_service_sell: [...categories].map(id => ({
      ...(store.categories.get(id) ?? { id: 0, name: 'Khác' }),
      list_service_sell: products.filter(({ service_sell }) => service_sell?.category_service_sell_id === id),
    })),
  }
}
const orderFields = fields({
  text: 'name email phone_number address_detail note',
  int: 'province district wards service_sell_id quantity',
})
function place(user: Row, values: Values, lines: Line[]) {
  const total = lines.reduce((sum, { price, quantity }) => sum + price * quantity, 0)
  const order = store.orders.add({
    ...values,
    lines,
    user_id: user.id,
    order_status: 0,
    payment_status: 0,
    total_before_discount: total,
    total_shipping_fee: 0,
    total_final: total,
  })
  store.orders.set(order, { order_code: `DH${String(order.id).padStart(6, '0')}` })
  notify(user, {
    type: 'ORDER_SUCCESS',
    title: 'Đặt hàng thành công',
    content: `Đơn hàng ${order.order_code}`,
    value: order.order_code,
  })
  notify(admins(store.orders), {
    type: 'NEW_ORDER',
    title: 'Đơn hàng mới',
    content: `${order.order_code} của ${order.name}`,
    value: order.id,
  })
  return showOrder(order)
}
function orderValues(user: Row, body: Values) {
  const { service_sell_id, quantity, ...values } = withPlaceNames(accept(body, orderFields))
  need(values, { name: 'Chưa nhập họ tên', phone_number: 'Hãy nhập số điện thoại' })
  return { service_sell_id, quantity: quantity ?? 1, values, keep: () => keepAddress(user, values) }
}
function keepAddress(user: Row, { province, district, wards, address_detail, province_name, district_name, wards_name }: Values) {
  if (province)
    store.addresses.add({ user_id: user.id, province, district, wards, address_detail, province_name, district_name, wards_name })
}
const line = (service_sell_id: number, quantity: number): Line => ({
  service_sell_id,
  quantity,
  price: store.products.find(service_sell_id).price,
})

main.post('user/community/order_service_sells/send', member, ({ user, body }) => {
  const items = cartOf(user)
  if (!items.length) refuse('Giỏ hàng đang trống')
  const { values, keep } = orderValues(user, body)
  const lines = items.map(item => line(item.service_sell_id, item.quantity))
  for (const item of items) store.cartItems.remove(item)
  keep()
  return place(user, values, lines)
})
main.post('user/community/order_service_sells/send_immediate', member, ({ user, body }) => {
  const { service_sell_id, quantity, values, keep } = orderValues(user, body)
  if (quantity < 1) refuse('Số lượng không hợp lệ')
  const lines = [line(service_sell_id, quantity)]
  keep()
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
main.get('user/community/order_service_sells/{code}', member, ({ path, user }) => showOrder(byCode(path.code, user)))
main.post('user/community/order_service_sells/{code}/reorder', member, ({ path, user }) => {
  const { id: _, created_at, updated_at, order_code, lines, ...values } = byCode(path.code, user)
  if (values.order_status !== 1) refuse('Chỉ đặt lại được đơn hàng đã huỷ')
  return place(
    user,
    values,
    (lines as Line[]).map(({ service_sell_id, quantity }) => line(service_sell_id, quantity)),
  )
})

/** The ways that an order may go, and who hears of it. */
const ways: Record<number, number[]> = { 0: [3, 1], 3: [2, 1] }
function move(order: Row, status: unknown, allowed = ways[order.order_status] ?? []) {
  if (!allowed.includes(status as number)) refuse('Không thể chuyển trạng thái đơn hàng')
  store.orders.set(order, { order_status: status })
  if (status === 1)
    notify(order.user_id, { type: 'CANCEL_ORDER', title: 'Đơn hàng đã huỷ', content: order.order_code, value: order.order_code })
  if (status === 3)
    notify(order.user_id, {
      type: 'ORDER_SHIPPING',
      title: 'Đơn hàng đang giao',
      content: order.order_code,
      value: order.order_code,
    })
  if (status === 2) for (const { service_sell_id, quantity } of order.lines) store.products.find(service_sell_id).sold += quantity
  return showOrder(order)
}
main.put('user/community/order_service_sells/{code}', member, ({ path, user, body }) => {
  const order = byCode(path.code, user)
  return move(order, body.order_status, order.order_status === 0 ? [1] : [])
})

const seller = admin(...store.orders.rights)
main.get('admin/order_service_sell', seller, call => page(call, listed(call, store.orders.all()), showOrder))
main.get('admin/order_service_sell/{id}', seller, ({ id }) => showOrder(store.orders.find(id)))
main.put('admin/order_service_sell/{id}', seller, ({ id, body }) => move(store.orders.find(id), body.order_status))
