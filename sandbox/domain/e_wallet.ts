import { accept, fields } from '../engine/fields'
import { admins, notify } from '../engine/live'
import { refuse } from '../engine/refusal'
import { main, page } from '../engine/router'
import { admin, member, own } from '../engine/session'
import { moment, type Row, store, type Values } from '../engine/store'
import { byStatusAndDay } from './host_lists'
import { person, withUser } from './people'

/** Every change of an e-wallet leaves a line in its history. */
export function change(user: Row, amount: number, title: string, more: Values) {
  const balance_origin = user.e_wallet
  user.e_wallet += amount
  const line = {
    balance_origin,
    money_change: Math.abs(amount),
    account_balance_changed: user.e_wallet,
    take_out_money: amount < 0,
  }
  store.walletHistory.add({ user_id: user.id, e_wallet_collaborator_id: user.id, title, description: '', ...line, ...more })
  notify(user, { type: 'BALANCE_CHANGE', title, content: 'Số dư ví cộng tác viên đã thay đổi' })
}
const showChange = (row: Row) => ({
  ...row,
  user_referral: person(row.user_referral_id),
  user_referred: person(row.user_referred_id),
})
const changesOf = (userId: number) => store.walletHistory.all(({ user_id }) => user_id === userId)
main.get('user/community/e_wallet_histories', member, call => page(call, changesOf(call.user.id), showChange))
main.get('admin/history_balance_change_collaborator/{id}', admin('manage_collaborator'), call =>
  page(call, changesOf(call.id), showChange),
)

const isOpen = ({ status }: Row) => status === 0
/** What is asked for already cannot be asked for again. */
function payoutAmount(user: Row, body: Values, known?: Row) {
  const { amount_money } = accept(body, fields({ money: 'amount_money' }))
  if (amount_money === undefined && known) return known.amount_money
  const waiting = store.payouts.all(row => row !== known && row.user_id === user.id && isOpen(row))
  const left = waiting.reduce((rest, row) => rest - row.amount_money, user.e_wallet)
  if (!(amount_money > 0)) refuse('Số tiền không hợp lệ')
  return amount_money <= left ? amount_money : refuse('Số dư không đủ')
}
main.get('user/community/request_withdrawals', member, call =>
  page(
    call,
    store.payouts.all(({ user_id }) => user_id === call.user.id),
    withUser,
  ),
)
main.get('user/community/request_withdrawals/{id}', member, ({ id, user }) => withUser(own(store.payouts, id, user)))
main.post('user/community/request_withdrawals', member, ({ user, body }) => {
  const made = store.payouts.add({ user_id: user.id, amount_money: payoutAmount(user, body), status: 0 })
  notify(admins(store.payouts), {
    type: 'NEW_REQUEST_WITHDRAWAL',
    title: 'Yêu cầu rút hoa hồng',
    content: user.name,
    value: made.id,
  })
  return withUser(made)
})
main.put('user/community/request_withdrawals/{id}', member, ({ id, user, body }) => {
  const payout = own(store.payouts, id, user)
  if (!isOpen(payout)) refuse('Yêu cầu đã được xử lý')
  if (body.status != null && body.status !== 1) refuse('Trạng thái không hợp lệ')
  return withUser(store.payouts.set(payout, { amount_money: payoutAmount(user, body, payout), status: body.status ?? 0 }))
})

const treasurer = admin(...store.payouts.rights)
main.get('admin/request_withdrawals', treasurer, call => page(call, byStatusAndDay(call, store.payouts.all()), withUser))
main.get('admin/request_withdrawals/{id}', treasurer, ({ id }) => withUser(store.payouts.find(id)))
main.put('admin/request_withdrawals/{id}', treasurer, ({ id, user, body }) => {
  const payout = store.payouts.find(id)
  if (!isOpen(payout) || (body.status !== 1 && body.status !== 2)) refuse('Yêu cầu đã được xử lý')
  const owner = store.users.find(payout.user_id)
  if (body.status === 2) {
    if (owner.e_wallet < payout.amount_money) refuse('Số dư không đủ')
    change(owner, -payout.amount_money, 'Rút tiền hoa hồng', {})
    notify(owner, { type: 'APPROVED_REQUEST_WITHDRAWAL', title: 'Yêu cầu rút tiền đã được duyệt', content: '', value: id })
  }
  return withUser(
    store.payouts.set(payout, {
      status: body.status,
      admin_id: user.id,
      date_withdrawal_approved: body.status === 2 ? moment() : null,
    }),
  )
})
main.delete('admin/request_withdrawals/{id}', treasurer, ({ id }) => store.payouts.remove(store.payouts.find(id)))
