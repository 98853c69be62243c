import { refuse } from '../engine/refusal'
import { type Call, main } from '../engine/router'
import { admin, member } from '../engine/session'
import { moment, type Row, store } from '../engine/store'
import { showPost } from './posts'
import { contractOf } from './tenancy'

/** Figures counted from the records of a range of days, both ends included. */

type Count = (rows: Row[]) => number
function groupBy<T, K>(items: T[], keyOf: (item: T) => K) {
  const groups = new Map<K, T[]>()
  for (const item of items) {
    const group = groups.get(keyOf(item))
    if (group) group.push(item)
    else groups.set(keyOf(item), [item])
  }
  return groups
}
const count =
  (fits: (row: Row) => boolean = () => true): Count =>
  rows =>
    rows.filter(fits).length
const sum =
  (key: string): Count =>
  rows =>
    rows.reduce((total, row) => total + (row[key] ?? 0), 0)
const withStatus = (...status: number[]) => count(row => status.includes(row.status))

const range = ({ query }: Pick<Call, 'query'>) => {
  const { date_from = moment().slice(0, 10), date_to = date_from } = query
  return /^\d{4}-\d\d(-\d\d)?$/.test(date_from) && /^\d{4}-\d\d(-\d\d)?$/.test(date_to) && date_from <= date_to
    ? { from: date_from, to: date_to }
    : refuse('Khoảng thời gian không hợp lệ')
}
const inside = ({ from, to }: { from: string; to: string }, text: string) =>
  text.slice(0, from.length) >= from && text.slice(0, to.length) <= to

/** A day is shown by hours, up to two months by days, more by the months of the year. */
function slots(from: string, to: string) {
  const [first, last] = [new Date(`${from}T00:00`), new Date(`${to}T00:00`)]
  const days = Math.round((last.getTime() - first.getTime()) / 86_400_000) + 1
  const text = (...at: [number, number, number, number?]) => moment(new Date(...at).getTime())
  const [year, month, day] = [first.getFullYear(), first.getMonth(), first.getDate()]
  if (days === 1)
    return { type: 'hour', length: 13, times: Array.from({ length: 24 }, (_, hour) => text(year, month, day, hour)) }
  if (days > 62 && year === last.getFullYear()) {
    return { type: 'month', length: 7, times: Array.from({ length: last.getMonth() + 1 }, (_, at) => text(year, at, 1)) }
  }
  return { type: 'day', length: 10, times: Array.from({ length: Math.min(days, 1000) }, (_, at) => text(year, month, day + at)) }
}

function statistic(path: string, rows: () => Row[], figures: Record<string, Count>, ...rights: string[]) {
  main.get(`admin/report_statistic/${path}`, admin('manage_report_statistic', ...rights), call => {
    const { from, to } = range(call)
    const { type, length, times } = slots(from, to)
    const meant = rows().filter(row => inside({ from, to }, row.created_at))
    const counted = (some: Row[]) => Object.fromEntries(Object.entries(figures).map(([key, figure]) => [key, figure(some)]))
    const bySlot = groupBy(meant, row => row.created_at.slice(0, length))
    const charts = times.map(time => ({ time, ...counted(bySlot.get(time.slice(0, length)) ?? []) }))
    return { charts, type_chart: type, ...counted(meant) }
  })
}

const posts = (name: string) => ({
  [`total_${name}`]: count(),
  [`total_${name}_approved`]: withStatus(2),
  [`total_${name}_pending`]: withStatus(0),
  [`total_${name}_cancel`]: withStatus(1),
  [`total_${name}_verified`]: count(row => row.admin_verified === true),
  [`total_${name}_unverified`]: count(row => row.admin_verified !== true),
})
const requests = (name: string) => ({
  [`total_${name}`]: count(),
  [`total_${name}_consulted`]: withStatus(2),
  [`total_${name}_not_consult`]: withStatus(0),
})
const isHired = ({ id }: Row) => contractOf(id) !== undefined

statistic('mo_posts', () => store.posts.all(), posts('mo_post'))
statistic('mo_post_find_motels', () => store.findRoomPosts.all(), posts('post_find_motel'))
statistic('mo_post_roommates', () => store.roommatePosts.all(), posts('post_roommate'))
statistic('find_fast_motels', () => store.quickRequests.all(), requests('find_fast_motel'))
statistic('reservation_motels', () => store.reservations.all(), requests('reservation_motel'))
statistic('renters', () => store.renters.all(), { total_renter: count() })
statistic('motels', () => store.motels.all(({ status }) => status !== 3), {
  total_motels: count(),
  total_quantity_motel_empty: count(room => !isHired(room)),
  total_quantity_motel_hired: count(isHired),
})
statistic('bills', () => store.bills.all(), {
  total_bill: count(),
  total_bill_pending: withStatus(0),
  total_bill_pending_confirm: withStatus(1),
  total_bill_completed: withStatus(2),
})
statistic('contracts', () => store.contracts.all(), {
  total_contract: count(),
  total_contract_pending: withStatus(0, 3),
  total_contract_active: withStatus(2),
  total_contract_termination: withStatus(1),
})
const received: Count = rows => sum('money_commission_admin')(rows.filter(({ status }) => status === 2))
const paid: Count = rows => 2 * sum('money_commission_user')(rows.filter(row => row.status_commission_collaborator === 2))
statistic(
  'commission_admin',
  () => store.commissions.all(),
  {
    total_money_commission_admin_received: received,
    total_money_commission_admin_paid_collaborator: paid,
    total_money_commission_admin_revenue: rows => received(rows) - paid(rows),
  },
  ...store.commissions.rights,
)
statistic('orders', () => store.orders.all(({ order_status }) => order_status !== 1), {
  total_order_count: count(),
  total_shipping_fee: sum('total_shipping_fee'),
  total_before_discount: sum('total_before_discount'),
  total_final: sum('total_final'),
})
statistic('potentials', () => store.leads.all(), {
  total_potentials: count(),
  total_potential_not_consultant: withStatus(0),
  total_potential_consulting: withStatus(4),
  total_potential_rejected: withStatus(1),
})
statistic('potential_to_renters', () => store.leads.all(({ status }) => status === 2), { total_potential_to_renter: count() })
statistic('potential_has_motels', () => store.contracts.all(({ status }) => status === 2), {
  total_potential_has_contract: count(),
})
statistic('kyc_user_data', () => store.users.all(), {
  total_users_registered: count(),
  total_users_did_kyc: count(({ kyc_status }) => kyc_status === 3),
  total_users_didnot_kyc: count(({ kyc_status }) => kyc_status !== 3),
})

const top = <T>(items: T[], of: (item: T) => number) => [...items].sort((one, other) => of(other) - of(one)).slice(0, 10)

main.get('admin/report_statistic/mo_post_badges', admin('manage_report_statistic'), call => {
  const days = range(call)
  const saved = groupBy(
    store.favourites.all(row => inside(days, row.created_at)),
    ({ mo_post_id }) => mo_post_id as number,
  )
  const ranked = (quantity: (post: Row) => number) =>
    top(store.posts.all(), quantity).map(post => ({
      mo_post_id: post.id,
      quantity: quantity(post),
      mo_post: showPost(post, null),
    }))
  return {
    top_view_mo_post: ranked(post => post.total_views),
    top_favorites_mo_post: ranked(({ id }) => saved.get(id)?.length ?? 0),
  }
})
main.get('admin/report_statistic/service_sell', admin('manage_report_statistic'), call => {
  const days = range(call)
  const lines = store.orders
    .all(row => row.order_status !== 1 && inside(days, row.created_at))
    .flatMap(({ lines }) => lines as Row[])
  const products = [...groupBy(lines, ({ service_sell_id }) => service_sell_id as number)].map(([id, sold]) => ({
    service_sell_id: id,
    service_sell: store.products.get(id) ?? null,
    total_quantity_service_sold: sold.reduce((total, { quantity }) => total + quantity, 0),
    total_money_revenue: sold.reduce((total, { quantity, price }) => total + quantity * price, 0),
  }))
  return {
    top_selling_services: top(products, item => item.total_quantity_service_sold),
    top_revenue_services: top(products, item => item.total_money_revenue),
  }
})

/** A host's income by months, from the bills that were paid. */
main.get('user/manage/overview', member, call => {
  const { from, to } = range(call)
  const bills = store.bills.all(
    bill => bill.host_id === call.user.id && bill.status === 2 && inside({ from, to }, bill.date_payment ?? bill.created_at),
  )
  const money = (rows: Row[]) => ({
    total_money_motel: sum('total_money_motel')(rows),
    total_money_service: sum('total_money_service')(rows),
    total_final: sum('total_final')(rows),
  })
  const [year = 0, month = 0] = from.split('-').map(Number)
  const [lastYear = 0, lastMonth = 0] = to.split('-').map(Number)
  const length = Math.min((lastYear - year) * 12 + lastMonth - month + 1, 120)
  const charts = Array.from({ length }, (_, at) => {
    const date_payment = moment(new Date(year, month - 1 + at, 1).getTime())
    const rows = bills.filter(bill => (bill.date_payment ?? bill.created_at).startsWith(date_payment.slice(0, 7)))
    return {
      date_payment,
      year: Number(date_payment.slice(0, 4)),
      month: Number(date_payment.slice(5, 7)),
      ...money(rows),
      discount: sum('discount')(rows),
    }
  })
  return { charts, type_chart: 'month', ...money(bills), total_discount: sum('discount')(bills) }
})

main.get('user/summary_motel', member, ({ user }) => {
  const rooms = store.motels.all(({ user_id, status }) => user_id === user.id && status !== 3)
  const rented = rooms.filter(isHired)
  const posts = store.posts.all(({ user_id }) => user_id === user.id).map(({ id }) => id)
  return {
    total_motel: rooms.length,
    total_motel_rented: rented.length,
    total_motel_available: rooms.length - rented.length,
    total_renter: store.renters.count(({ host_id }) => host_id === user.id),
    total_renter_rented: rented.reduce((total, { id }) => total + contractOf(id)!.renter_ids.length, 0),
    total_motel_favorite: store.favourites.count(({ mo_post_id }) => posts.includes(mo_post_id)),
  }
})
