/*
 * Works out the administrators' reports from the stored rows at each request, keeping no totals of
 * its own. statistic registers one route from a path, a source of rows and a set of named figures;
 * the period picks rows by created_at, and the same figures are then applied to the whole period
 * and to each slot of its chart. The last two routes rank posts and products instead of drawing
 * charts.
 */
import {
  billStatus,
  commissionStatus,
  consultStatus,
  contractStatus,
  kycStatus,
  leadStatus,
  orderStatus,
  payoutStatus,
  postStatus,
  roomStatus,
} from '~/const/status'
import { main } from '../engine/router'
import { admin } from '../engine/session'
import { type Row, store } from '../engine/store'
import { isIn, periodOf, slotsOf } from './periods'
import { showPost } from './posts'
import { contractOf } from './tenancy'

/** Figures counted from the records of a range of days, both ends included. */

type Count = (rows: Row[]) => number
/**
 * A Map keeps numeric keys as numbers, which the callers need to look up ids, and keeps groups in
 * the order in which they first appear.
 */
function groupBy<T, K>(items: T[], keyOf: (item: T) => K) {
  const groups = new Map<K, T[]>()
  for (const item of items) {
    const group = groups.get(keyOf(item))
    if (group) group.push(item)
    else groups.set(keyOf(item), [item])
  }
  return groups
}
/**
 * Called without a condition, it counts all rows that it is given.
 */
const count =
  (fits: (row: Row) => boolean = () => true): Count =>
  rows =>
    rows.filter(fits).length
/**
 * A row without the column, or with null in it, adds 0 instead of spoiling the total.
 */
const sum =
  (key: string): Count =>
  rows =>
    rows.reduce((total, row) => total + (row[key] ?? 0), 0)
const withStatus = (...status: number[]) => count(row => status.includes(row.status))

/**
 * rows is a function so that the store is read at each request; an array would be fixed when the
 * route is registered.
 */
function statistic(path: string, rows: () => Row[], figures: Record<string, Count>, ...rights: string[]) {
  main.get(`admin/report_statistic/${path}`, admin('manage_report_statistic', ...rights), call => {
    const period = periodOf(call)
    const { type, length, times } = slotsOf(period)
    // Rows are picked by when they were made, while their status is the present one: a bill made
    // in March and paid in May counts as completed in March.
    const meant = rows().filter(row => isIn(period, row.created_at))
    const counted = (some: Row[]) => Object.fromEntries(Object.entries(figures).map(([key, figure]) => [key, figure(some)]))
    // The start of a time names its slot: 13 characters such as 2024-03-31T09 for an hour, 10 for
    // a day, 7 for a month. This works because created_at and the slot times are written alike.
    const bySlot = groupBy(meant, row => row.created_at.slice(0, length))
    // Goes through the slots, not the groups, so a slot without rows still appears with zeros.
    // From 10 March to 15 July the chart has seven months; January and February are zero, and
    // March counts from the 10th only.
    const charts = times.map(time => ({ time, ...counted(bySlot.get(time.slice(0, length)) ?? []) }))
    return { charts, type_chart: type, ...counted(meant) }
  })
}

/**
 * The name becomes part of each key, so "mo_post" gives total_mo_post_approved. Whatever is not
 * exactly true counts as unverified, so verified and unverified add up to the total.
 */
const posts = (name: string) => ({
  [`total_${name}`]: count(),
  [`total_${name}_approved`]: withStatus(postStatus.active),
  [`total_${name}_pending`]: withStatus(postStatus.waiting),
  [`total_${name}_cancel`]: withStatus(postStatus.hidden),
  [`total_${name}_verified`]: count(row => row.admin_verified === true),
  [`total_${name}_unverified`]: count(row => row.admin_verified !== true),
})
const requests = (name: string) => ({
  [`total_${name}`]: count(),
  [`total_${name}_consulted`]: withStatus(consultStatus.consulted),
  [`total_${name}_not_consult`]: withStatus(consultStatus.waiting),
})
/**
 * Looks at the contract as it is at the request, so a past period still tells which of its rooms
 * are hired now.
 */
const isHired = ({ id }: Row) => contractOf(id) !== undefined

statistic('mo_posts', () => store.posts.all(), posts('mo_post'))
statistic('mo_post_find_motels', () => store.findRoomPosts.all(), posts('post_find_motel'))
statistic('mo_post_roommates', () => store.roommatePosts.all(), posts('post_roommate'))
statistic('find_fast_motels', () => store.quickRequests.all(), requests('find_fast_motel'))
statistic('reservation_motels', () => store.reservations.all(), requests('reservation_motel'))
statistic('renters', () => store.renters.all(), { total_renter: count() })
// Drafts are left out at the source and thus from all three figures; empty and hired rooms add up
// to the total.
statistic('motels', () => store.motels.all(({ status }) => status !== roomStatus.draft), {
  total_motels: count(),
  total_quantity_motel_empty: count(room => !isHired(room)),
  total_quantity_motel_hired: count(isHired),
})
statistic('bills', () => store.bills.all(), {
  total_bill: count(),
  total_bill_pending: withStatus(billStatus.unpaid),
  total_bill_pending_confirm: withStatus(billStatus.unconfirmed),
  total_bill_completed: withStatus(billStatus.paid),
})
// Pending joins two statuses: contracts not yet signed and those whose deposit is paid.
statistic('contracts', () => store.contracts.all(), {
  total_contract: count(),
  total_contract_pending: withStatus(contractStatus.unsigned, contractStatus.depositPaid),
  total_contract_active: withStatus(contractStatus.inForce),
  total_contract_termination: withStatus(contractStatus.ended),
})
const received: Count = rows => sum('money_commission_admin')(rows.filter(({ status }) => status === commissionStatus.paid))
const paid: Count = rows =>
  2 * sum('money_commission_user')(rows.filter(row => row.status_commission_collaborator === payoutStatus.paid))
statistic(
  'commission_admin',
  () => store.commissions.all(),
  {
    total_money_commission_admin_received: received,
    total_money_commission_admin_paid_collaborator: paid,
    // The two sides follow different statuses of the same row. With 500 in money_commission_admin
    // received and 100 in money_commission_user paid out, the figures are 500, 200 and 300. A row
    // paid out but not yet received makes the revenue smaller, even negative.
    total_money_commission_admin_revenue: rows => received(rows) - paid(rows),
  },
  ...store.commissions.rights,
)
// Cancelled orders are dropped before counting, so they are missing from the money as well as from
// the number.
statistic('orders', () => store.orders.all(({ order_status }) => order_status !== orderStatus.cancelled), {
  total_order_count: count(),
  total_shipping_fee: sum('total_shipping_fee'),
  total_before_discount: sum('total_before_discount'),
  total_final: sum('total_final'),
})
statistic('potentials', () => store.leads.all(), {
  total_potentials: count(),
  total_potential_not_consultant: withStatus(leadStatus.new),
  total_potential_consulting: withStatus(leadStatus.consulting),
  total_potential_rejected: withStatus(leadStatus.refused),
})
// A lead falls into the slot in which it was made, not the one in which it turned into a renter.
statistic('potential_to_renters', () => store.leads.all(({ status }) => status === leadStatus.rented), {
  total_potential_to_renter: count(),
})
/**
 * Repeats a contract once for each of its renters, so one with three renters counts as 3, all on
 * the day the contract was made.
 */
const givenRooms = () =>
  store.contracts.all(({ status }) => status === contractStatus.inForce).flatMap(row => row.renter_ids.map(() => row) as Row[])
statistic('potential_has_motels', givenRooms, { total_potential_has_contract: count() })
statistic('kyc_user_data', () => store.users.all(), {
  total_users_registered: count(),
  total_users_did_kyc: count(({ kyc_status }) => kyc_status === kycStatus.verified),
  total_users_didnot_kyc: count(({ kyc_status }) => kyc_status !== kycStatus.verified),
})

/** The ten that have most of something, and something at all. */
const top = <T>(items: T[], of: (item: T) => number) =>
  items
    .filter(item => of(item) > 0)
    .sort((one, other) => of(other) - of(one))
    .slice(0, 10)

main.get('admin/report_statistic/mo_post_badges', admin('manage_report_statistic'), call => {
  const period = periodOf(call)
  // Favourites are grouped once up front, so ranking looks up a post's group instead of searching
  // all favourites for each post.
  const saved = groupBy(
    store.favourites.all(row => isIn(period, row.created_at)),
    ({ mo_post_id }) => mo_post_id as number,
  )
  // Adds the counts by day that opening a post leaves in views; total_views could not be split by
  // period.
  const views = ({ views }: Row) =>
    Object.entries<number>(views).reduce((total, [day, count]) => total + (isIn(period, day) ? count : 0), 0)
  // Ranks posts of every status, so a hidden one can appear. They are shown without a reader, and
  // is_favorite is false.
  const ranked = (quantity: (post: Row) => number) =>
    top(store.posts.all(), quantity).map(post => ({
      mo_post_id: post.id,
      quantity: quantity(post),
      mo_post: showPost(post, null),
    }))
  return { top_view_mo_post: ranked(views), top_favorites_mo_post: ranked(({ id }) => saved.get(id)?.length ?? 0) }
})
main.get('admin/report_statistic/service_sell', admin('manage_report_statistic'), call => {
  const period = periodOf(call)
  const lines = store.orders
    .all(row => row.order_status !== orderStatus.cancelled && isIn(period, row.created_at))
    .flatMap(({ lines }) => lines as Row[])
  // Revenue uses the price on the order line, not the product's present one: 2 sold at 50 and 1 at
  // 40 give a quantity of 3 and 140 in money. A product that cannot be recalled keeps its figures,
  // with null for service_sell.
  const products = [...groupBy(lines, ({ service_sell_id }) => service_sell_id as number)].map(([id, sold]) => ({
    service_sell_id: id,
    service_sell: store.products.recall(id) ?? null,
    total_quantity_service_sold: sold.reduce((total, { quantity }) => total + quantity, 0),
    total_money_revenue: sold.reduce((total, { quantity, price }) => total + quantity * price, 0),
  }))
  // Both lists rank the same totals, so a cheap product may lead the first and be missing from the
  // second.
  return {
    top_selling_services: top(products, item => item.total_quantity_service_sold),
    top_revenue_services: top(products, item => item.total_money_revenue),
  }
})
