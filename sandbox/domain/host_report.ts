/*
 * Works out two sets of figures for the signed-in host from the stored rows, without changing any.
 * The overview adds up paid bills by month and for the whole period. The summary counts rooms,
 * contracts, renters and favourites as of the last day of the period. Days and months are compared
 * as the leading characters of the stored time texts.
 */
import { billStatus, contractStatus, roomStatus } from '~/const/status'
import { main } from '../engine/router'
import { member } from '../engine/session'
import { type Row, store } from '../engine/store'
import { isIn, monthsOf, periodOf } from './periods'

/** A host's own figures. */

const sum = (rows: Row[], key: string) => rows.reduce((total, row) => total + (row[key] ?? 0), 0)
const money = (rows: Row[]) => ({
  total_money_motel: sum(rows, 'total_money_motel'),
  total_money_service: sum(rows, 'total_money_service'),
  total_final: sum(rows, 'total_final'),
})

/** The income by months, from the bills that were paid. */
main.get('user/manage/overview', member, call => {
  const period = periodOf(call)
  // A bill without a payment date counts by the time it was created, both for the period and for
  // its month.
  const timeOf = (bill: Row): string => bill.date_payment ?? bill.created_at
  const bills = store.bills.all(
    bill => bill.host_id === call.user.id && bill.status === billStatus.paid && isIn(period, timeOf(bill)),
  )
  const charts = monthsOf(period).map(date_payment => {
    // The first seven characters hold year and month, so a bill belongs to the month whose prefix
    // its time shares.
    const rows = bills.filter(bill => timeOf(bill).startsWith(date_payment.slice(0, 7)))
    const [year, month] = [Number(date_payment.slice(0, 4)), Number(date_payment.slice(5, 7))]
    return { date_payment, year, month, ...money(rows), discount: sum(rows, 'discount') }
  })
  return { charts, type_chart: 'month', ...money(bills), total_discount: sum(bills, 'discount') }
})

/** Rooms and renters as they were at the end of a day. */
main.get('user/summary_motel', member, call => {
  const { user } = call
  const { to } = periodOf(call)
  const isThere = ({ created_at }: Row) => created_at.slice(0, 10) <= to
  const rooms = store.motels.all(room => room.user_id === user.id && room.status !== roomStatus.draft && isThere(room))
  // An ended contract still counts if its last update came after the asked day: for day 10, one
  // updated on day 12 was in force, one updated on day 10 was not.
  const isInForce = (contract: Row) =>
    contract.status === contractStatus.inForce ||
    (contract.status === contractStatus.ended && contract.updated_at.slice(0, 10) > to)
  const ids = new Set(rooms.map(({ id }) => id))
  const contracts = store.contracts.all(row => ids.has(row.motel_id) && isThere(row) && isInForce(row))
  const posts = new Set(store.posts.all(({ user_id }) => user_id === user.id).map(({ id }) => id))
  return {
    total_motel: rooms.length,
    total_motel_rented: contracts.length,
    total_motel_available: rooms.length - contracts.length,
    total_renter: store.renters.count(renter => renter.host_id === user.id && isThere(renter)),
    total_renter_rented: contracts.reduce((total, { renter_ids }) => total + renter_ids.length, 0),
    total_motel_favorite: store.favourites.count(row => posts.has(row.mo_post_id) && isThere(row)),
  }
})
