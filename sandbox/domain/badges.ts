/*
 * Gathers every counter and sum for one account into a single flat object. The rows are first
 * narrowed to what the user rents, what they let or manage, and for administrators the whole
 * service. The small helpers declared before the return then count or add up those lists. Renter
 * figures come from the contracts the user is a renter of, and host figures from the rows in their
 * hands, so somebody who both rents and lets gets both sets filled.
 */
import { billStatus, consultStatus, contractStatus, problemStatus, reportStatus, roomStatus } from '~/const/status'
import { moment, type Row, store, type Table } from '../engine/store'
import { inHandsOf } from './host_lists'
import { manages } from './managers'
import { account } from './people'
import { contractOf, contractsOf } from './tenancy'

/** Counted afresh at every call. An administrator sees the whole service where a host sees their own. */
export function badges(user: Row) {
  const { contracts, bills, problems, motels, renters, posts, users, reservations } = store
  // Rows without a host_id are matched by their user_id instead. Rooms and reservations are tested
  // with this, while bills, contracts, renters and problems go through inHand.
  const ofHost = (row: Row) => user.is_admin || (row.host_id ?? row.user_id) === user.id
  const inHand = (table: Table) => table.all(row => user.is_admin || inHandsOf(user, table)(row))
  const asRenter = contractsOf(user)
  const contractIds = new Set(asRenter.map(({ id }) => id))

  // A bill leaves the renter's sum as soon as they pay, but stays in the host's until it is
  // confirmed. With 3,000,000 paid and unconfirmed, the renter owes 0 and the host still sees
  // 3,000,000 to collect.
  const ownBills = bills.all(bill => contractIds.has(bill.contract_id) && bill.status === billStatus.unpaid)
  const hostBills = inHand(bills).filter(({ status }) => status !== billStatus.paid)
  // Drafts count nowhere, not even for administrators. Rooms of another host count here when the
  // user manages them.
  const hostMotels = motels.all(room => room.status !== roomStatus.draft && (ofHost(room) || manages(user, room.id)))
  const rented = hostMotels.filter(({ id }) => contractOf(id))
  const sum = (rows: Row[]) => rows.reduce((total, row) => total + row.total_final, 0)
  const withStatus = (rows: Row[], ...status: number[]) => rows.filter(row => status.includes(row.status)).length
  // Built from the contracts in force of the whole service, so a renter in this host's list counts
  // as renting even when the contract is with another host.
  const renting = new Set(
    contracts.all(({ status }) => status === contractStatus.inForce).flatMap(({ renter_ids }) => renter_ids),
  )
  const isRenting = ({ id }: Row) => renting.has(id)
  const hostContracts = inHand(contracts)
  const hostRenters = inHand(renters)
  const hostProblems = inHand(problems)

  // Rented and available rooms add up to total_motel_manage, as one is worked out from the other.
  // Spreading a false is_admin adds no keys, so other users get no administrator counters at all
  // rather than zeros. Orders are counted when created_at begins with the same seven characters as
  // the present moment.
  return {
    total_cart: store.cartItems.count(item => item.user_id === user.id),
    total_quantity_contract_rented: withStatus(asRenter, contractStatus.inForce),
    total_quantity_contract_pending: withStatus(asRenter, contractStatus.unsigned),
    total_quantity_bills_need_paid: ownBills.length,
    total_money_bills_need_paid: sum(ownBills),
    total_money_need_payment: sum(ownBills),
    total_quantity_problem_not_done: problems.count(
      problem => problem.user_id === user.id && problem.status === problemStatus.open,
    ),
    notification_unread: store.notifications.count(note => note.user_id === user.id && note.unread),
    chat_unread: store.conversations.count(box => box.user_id === user.id && !box.seen),

    total_renter: hostRenters.length,
    total_renter_rented_manage: hostRenters.filter(isRenting).length,
    total_motel_manage: hostMotels.length,
    total_motel_rented_manage: rented.length,
    total_motel_available_manage: hostMotels.length - rented.length,
    total_contract_active_manage: withStatus(hostContracts, contractStatus.inForce),
    total_contract_pending_manage: withStatus(hostContracts, contractStatus.unsigned, contractStatus.depositPaid),
    total_contract_expired_manage: withStatus(hostContracts, contractStatus.ended),
    total_quantity_bills_manage: hostBills.length,
    total_money_bills_need_collect_manage: sum(hostBills),
    total_problem_done_manage: withStatus(hostProblems, problemStatus.solved),
    total_problem_not_done_manage: withStatus(hostProblems, problemStatus.open),
    total_reservation_motel_not_consult: reservations.count(row => ofHost(row) && row.status === consultStatus.waiting),

    ...(user.is_admin && {
      total_user: users.count(() => true),
      total_host_account_admin: users.count(({ is_host }) => is_host),
      total_mo_post_admin: posts.count(() => true),
      total_motel_admin: motels.count(({ status }) => status !== roomStatus.draft),
      total_order_admin: store.orders.count(({ created_at }) => created_at.startsWith(moment().slice(0, 7))),
      total_renter_has_motel_admin: renters.count(isRenting),
      total_reservation_motel_not_consult_admin: reservations.count(({ status }) => status === consultStatus.waiting),
      total_find_fast_motel_not_consult_admin: store.quickRequests.count(({ status }) => status === consultStatus.waiting),
      total_quantity_report_violation_post_progressing_admin: store.violations.count(
        ({ status }) => status === reportStatus.open,
      ),
    }),
    current_user: account(user),
  }
}
