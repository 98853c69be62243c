import { type Api, type Call, main, page } from '../engine/router'
import { admin, member } from '../engine/session'
import { type Row, store, type Table } from '../engine/store'
import { between } from './listing'

/** Leaves of a list what the request asks for. */
type Found = (call: Pick<Call, 'query'>, rows: Row[]) => Row[]

export const byStatusAndDay: Found = ({ query }, rows) =>
  rows.filter(
    row =>
      (query.status === undefined || row.status === Number(query.status)) &&
      between(row.created_at, query.date_from, query.date_to),
  )

/** A host's own records of one kind. */
export function ownList(path: string, table: Table, found: Found, show: (row: Row) => unknown, api: Api = main) {
  api.get(path, member, call => {
    const rows = table.all(({ host_id }) => host_id === call.user.id)
    return page(call, found(call, rows), show)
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
