import { type Call, main, page } from '../engine/router'
import { admin, mayHandle, member, own } from '../engine/session'
import { type Row, store, type Table } from '../engine/store'
import { between } from './listing'
import { manages } from './managers'

/** Leaves of a list what the request asks for. */
type Found = (call: Pick<Call, 'query'>, rows: Row[]) => Row[]

export const byStatusAndDay: Found = ({ query }, rows) =>
  rows.filter(
    row =>
      (query.status === undefined || row.status === Number(query.status)) &&
      between(row.created_at, query.date_from, query.date_to),
  )

/** Whoever looks after a room for its host has its renters, contracts, bills and problems in hand as well. */
const shared = [store.renters, store.contracts, store.bills, store.problems]
export const inHandsOf =
  (user: Row, table: Table) =>
  ({ host_id, motel_id }: Row) =>
    host_id === user.id || (shared.includes(table) && manages(user, motel_id))

/** The record that a request names, for who has it in hand and for the administrators of its kind. */
export function inHand(table: Table, id: number, user: Row) {
  const row = table.find(id)
  return inHandsOf(user, table)(row) ? row : own(table, id, user, 'host_id')
}

/**
 * The records of one kind that a host has in hand. Administrators who are no hosts choose among everybody's where they handle
 * them, or something that is written about them.
 */
export function ownList(path: string, table: Table, found: Found, show: (row: Row) => unknown, api = main, about = table) {
  api.get(path, member, call => {
    const { user } = call
    const isEverybodys = !user.is_host && (mayHandle(user, table) || mayHandle(user, about))
    return page(call, found(call, table.all(isEverybodys ? undefined : inHandsOf(user, table))), show)
  })
}

/** Whose records are asked for. Administrators' lists open with their own id: who is no host means everybody's. */
export function askedHosts(userId: string | number | undefined) {
  const asked = store.users.recall(Number(userId))
  const isEverybody = userId === undefined || (asked?.is_admin && !asked.is_host)
  return (hostId: number) => isEverybody || hostId === asked?.id
}

/** Those of all hosts, or of the one who is asked for, for the administrators who handle them. */
export function everybodysList(path: string, table: Table, found: Found, show: (row: Row) => unknown) {
  main.get(path, admin(...table.rights), call => {
    const isAsked = askedHosts(call.query.user_id)
    const rows = table.all(({ host_id }) => isAsked(host_id))
    return page(call, found(call, rows), show)
  })
}
