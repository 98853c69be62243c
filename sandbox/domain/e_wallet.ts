/*
 * Handles a collaborator's commission wallet: the history of its changes, requests for payout, and
 * the decisions of administrators on them. A request starts as waiting and ends as cancelled or
 * paid. Asking moves no money; the wallet is charged when an administrator marks the request as
 * paid. Until then, waiting requests reduce what the same person can still ask for.
 */
import { withdrawalStatus } from '~/const/status'
import { accept, fields } from '../engine/fields'
import { admins, notify } from '../engine/live'
import { refuse } from '../engine/refusal'
import { main, page } from '../engine/router'
import { admin, member, own } from '../engine/session'
import { moment, type Row, store, type Values } from '../engine/store'
import { bankOf } from './banks'
import { byStatusAndDay } from './host_lists'
import { moveCommission } from './ledger'
import { person } from './people'

/** A collaborator's commissions, and what they have paid out of them. */

export function changeBalance(user: Row, amount: number, title: string, more: Values = {}) {
  // Changes to the balance made through here are followed by a notice; calling moveCommission
  // directly would leave the person uninformed.
  moveCommission(user, amount, title, more)
  notify(user, { type: 'BALANCE_CHANGE', title, content: 'Số dư ví cộng tác viên đã thay đổi' })
}
const showChange = (row: Row) => ({
  ...row,
  user_referral: person(row.user_referral_id),
  user_referred: person(row.user_referred_id),
})
const changesOf = (userId: number) => store.walletHistory.all(({ user_id }) => user_id === userId)
main.get('user/community/e_wallet_histories', member, call => page(call, changesOf(call.user.id), showChange))
main.get('admin/history_balance_change_collaborator/{userId}', admin('manage_collaborator'), call =>
  page(call, changesOf(call.id), showChange),
)

/** Whoever pays a request out needs the bank account. */
const show = (payout: Row) => ({ ...payout, user: { ...person(payout.user_id), ...bankOf(payout.user_id) } })
const isOpen = ({ status }: Row) => status === withdrawalStatus.waiting
/** What is asked for already cannot be asked for again. */
function payoutAmount(user: Row, body: Values, known?: Row) {
  // A missing amount becomes 0 and is refused below, so a request cannot be saved without a sum.
  const { amount_money = 0 } = accept(body, fields({ money: 'amount_money' }))
  // The request being changed is left out, or its old sum would count against the new one. With
  // 500 in the wallet and 200 and 100 waiting, a further request may ask for up to 200, while the
  // one of 200 may be raised to 400.
  const waiting = store.payouts.all(row => row !== known && row.user_id === user.id && isOpen(row))
  const left = waiting.reduce((rest, row) => rest - row.amount_money, user.e_wallet)
  if (amount_money === 0) refuse('Số tiền không hợp lệ')
  return amount_money <= left ? amount_money : refuse('Số dư không đủ')
}
main.get('user/community/request_withdrawals', member, call =>
  page(
    call,
    store.payouts.all(({ user_id }) => user_id === call.user.id),
    show,
  ),
)
main.get('user/community/request_withdrawals/{id}', member, ({ id, user }) => show(own(store.payouts, id, user)))
main.post('user/community/request_withdrawals', member, ({ user, body }) => {
  const made = store.payouts.add({ user_id: user.id, amount_money: payoutAmount(user, body), status: withdrawalStatus.waiting })
  notify(admins(store.payouts), {
    type: 'NEW_REQUEST_WITHDRAWAL',
    title: 'Yêu cầu rút hoa hồng',
    content: user.name,
    value: made.id,
  })
  return show(made)
})
main.put('user/community/request_withdrawals/{id}', member, ({ id, user, body }) => {
  const payout = own(store.payouts, id, user)
  // The limit comes from the wallet of the request's owner, whoever sends the change.
  const owner = store.users.find(payout.user_id)
  if (!isOpen(payout)) refuse('Yêu cầu đã được xử lý')
  // Without a status the call changes the amount. Cancelling is the one status that can be set
  // here; marking as paid is left to the administrators' route.
  if (body.status != null && body.status !== withdrawalStatus.cancelled) refuse('Trạng thái không hợp lệ')
  return show(
    store.payouts.set(
      payout,
      body.status === withdrawalStatus.cancelled
        ? { status: withdrawalStatus.cancelled }
        : { amount_money: payoutAmount(owner, body, payout) },
    ),
  )
})

const treasurer = admin(...store.payouts.rights)
main.get('admin/request_withdrawals', treasurer, call => page(call, byStatusAndDay(call, store.payouts.all()), show))
main.get('admin/request_withdrawals/{id}', treasurer, ({ id }) => show(store.payouts.find(id)))
main.put('admin/request_withdrawals/{id}', treasurer, ({ id, user, body }) => {
  const payout = store.payouts.find(id)
  // A decided request is final on this route, which also keeps the same payout from being charged
  // twice.
  if (!isOpen(payout)) refuse('Yêu cầu đã được xử lý')
  if (body.status !== withdrawalStatus.cancelled && body.status !== withdrawalStatus.paid) refuse('Trạng thái không hợp lệ')
  const isPaid = body.status === withdrawalStatus.paid
  if (isPaid) {
    const owner = store.users.find(payout.user_id)
    // The negative amount takes the money out. This runs before the status is stored, so if the
    // ledger refuses, the request is still waiting.
    changeBalance(owner, -payout.amount_money, 'Rút tiền hoa hồng')
    notify(owner, { type: 'APPROVED_REQUEST_WITHDRAWAL', title: 'Yêu cầu rút tiền đã được duyệt', content: '', value: id })
  }
  // Either decision notes the administrator, but the approval date is set for a payment alone and
  // is null for a cancellation.
  const approval = { status: body.status, admin_id: user.id, date_withdrawal_approved: isPaid ? moment() : null }
  return show(store.payouts.set(payout, approval))
})
main.delete('admin/request_withdrawals/{id}', treasurer, ({ id }) => store.payouts.remove(store.payouts.find(id)))
