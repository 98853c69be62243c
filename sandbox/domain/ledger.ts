import { kycStatus, withdrawalStatus } from '~/const/status'
import { notify } from '../engine/live'
import { refuse } from '../engine/refusal'
import { type Row, store, type Values } from '../engine/store'

/**
 * A user has two purses: coins, bought by bank transfer and spent on rent, and the commissions of a collaborator.
 * Their balances change here only, and each change leaves the line that explains it.
 */

export const IN = 1
export const OUT = 2

export function moveCoins(user: Row, type: typeof IN | typeof OUT, amount: number, trading_content: string, more: Values = {}) {
  const balance = user.golden_coin + (type === IN ? amount : -amount)
  if (balance < 0) refuse('Số dư không đủ')
  user.golden_coin = balance
  const side = type === IN ? { to_user_id: user.id } : { from_user_id: user.id }
  const line = { user_id: user.id, ...side, type, amount, trading_content, type_coin: 1, status: withdrawalStatus.paid }
  const made = store.transactions.add({ ...line, ...more })
  made.trading_code = `GD${String(made.id).padStart(6, '0')}`
  return made
}

export function moveCommission(user: Row, amount: number, title: string, more: Values = {}) {
  const [balance_origin, balance] = [user.e_wallet, user.e_wallet + amount]
  if (balance < 0) refuse('Số dư không đủ')
  user.e_wallet = balance
  const line = { balance_origin, money_change: Math.abs(amount), account_balance_changed: balance, take_out_money: amount < 0 }
  return store.walletHistory.add({
    user_id: user.id,
    e_wallet_collaborator_id: user.id,
    title,
    description: '',
    ...line,
    ...more,
  })
}

/** The wallet opens once the identity check has been passed. */
export function needWallet({ kyc_status }: Row) {
  if (kyc_status === kycStatus.waiting) refuse('Thông tin xác thực của bạn đang chờ duyệt')
  if (kyc_status !== kycStatus.verified) refuse('Ví của bạn chưa được kích hoạt')
}

/** What a user pays to another is held until that one confirms it: `receive` then gets the same amount. */
export function pay(user: Row, amount: number, content: string) {
  needWallet(user)
  if (amount > 0) moveCoins(user, OUT, amount, content)
  return { user_id: user.id, amount }
}
export function receive(user: Row, amount: number, content: string) {
  if (amount === 0) return
  moveCoins(user, IN, amount, content)
  notify(user, { type: 'MY_WALLET', title: 'Ví của bạn vừa nhận tiền', content })
}
