/*
 * Gives the renter, the host and the referrer bank accounts, orders, commissions and withdrawals.
 * Anything that moves a balance is handed to happened() with its moment, and replayPast() is
 * called once at the end, after the last of them. Rows that merely describe a state, such as a
 * commission or a payout request, are added directly. Contracts in force and the posts for their
 * rooms must already be in the store.
 */
import { commissionStatus, contractStatus, payoutStatus, withdrawalStatus } from '~/const/status'
import { moveCommission } from '../domain/ledger'
import { withdraw } from '../domain/wallet'
import { drawn } from '../engine/files'
import { type Row, store } from '../engine/store'
import { buyCoins, happened, on, replayPast } from './past'
import { ago } from './random'
import { seedOrders } from './shop'

const saveBank = (user: Row, bank_account_holder_name: string, bank_account_number: string, bank_code: string) =>
  store.banks.add({ user_id: user.id, bank_account_holder_name, bank_account_number, bank_code })

/** Every list about money has something to show, and every balance is what its list says. */
export function seedMoney(renter: Row, host: Row, referrer: Row) {
  saveBank(renter, 'LE HOANG NAM', '19036688990011', 'TCB')
  saveBank(referrer, 'TRAN MINH ANH', '0451000234567', 'VCB')
  const hostBank = saveBank(host, 'NGUYEN THI LAN', '21510000123456', 'BIDV')
  seedOrders(
    renter,
    store.users.all(({ id, is_host, is_admin }) => is_host === false && !is_admin && id > 10),
  )
  seedCommissions(host, referrer)

  // The host has her rents paid out; the last request still waits.
  const [paidOut, asked, bought] = [ago(12), ago(0.4), ago(0.2)]
  // What the host is meant to keep once both withdrawals are through.
  const rest = 25_000_000
  // The amount is worked out inside the callback, from the balance at the time it runs. It sets
  // aside the rest, the second request of 5,000,000 and 3300 for each withdrawal: a balance of
  // 40,006,600 gives 10,000,000. The balance has to exceed 30,006,600 for the amount to be
  // positive.
  happened(paidOut, () => {
    const fees = 2 * 3300
    withdraw(host, hostBank, host.golden_coin - rest - 5_000_000 - fees, { ...on(paidOut), status: withdrawalStatus.paid })
  })
  happened(asked, () => withdraw(host, hostBank, 5_000_000, on(asked)))
  // Tops the renter up to a round 12,000,000: with 9,500,000 at that moment, 2,500,000 is bought.
  happened(bought, () => buyCoins(renter, 12_000_000 - renter.golden_coin, bought))
  replayPast()
}

/** Commissions for renters whom one collaborator brought, in every state, and what she has had paid out of them. */
function seedCommissions(host: Row, referrer: Row) {
  const contracts = store.contracts
    .all(({ host_id, status }) => host_id === host.id && status === contractStatus.inForce)
    .reverse()
  // Host's payment, collaborator's payout and age in days. Each line uses up one contract, so the
  // host needs at least five in force.
  const states = [
    [commissionStatus.paid, payoutStatus.paid, 70],
    [commissionStatus.paid, payoutStatus.paid, 40],
    [commissionStatus.paid, payoutStatus.waiting, 16],
    [commissionStatus.unconfirmed, payoutStatus.waiting, 9],
    [commissionStatus.unpaid, payoutStatus.waiting, 2],
  ] as const
  for (const [at, [status, status_commission_collaborator, days]] of states.entries()) {
    const { id: contract_id, motel_id, money, paid } = contracts[at]!
    const referred = store.users.find(paid.user_id)
    // A post may advertise a single room or a group of them, so both fields are checked.
    const post = store.posts.first(row => row.motel_id === motel_id || row.motel_ids?.includes(motel_id))!
    // A tenth of the contract's money: 3,000,000 gives a share of 300,000, beside 900,000 for the
    // admin.
    const share = Math.round(money * 0.1)
    referred.referral_code = referrer.self_referral_code
    store.commissions.add({
      user_id: referrer.id,
      user_referral_id: referred.id,
      host_id: host.id,
      contract_id,
      motel_id,
      mo_post_id: post.id,
      money_commission_admin: Math.round(money * 0.3),
      money_commission_user: share,
      images_host_paid: status === commissionStatus.unpaid ? [] : [drawn('receipt', at)],
      date_refer_success: status === commissionStatus.paid ? ago(days - 2) : null,
      status,
      status_commission_collaborator,
      ...on(ago(days)),
    })
    // Only the first two commissions get past this line and change balances.
    if (status_commission_collaborator === payoutStatus.waiting) continue
    const time = ago(days - 3)
    const people = { user_referral_id: referrer.id, user_referred_id: referred.id }
    // Both sides receive the full share. The position in the pair doubles as type_money_from: 0
    // for the referrer, 1 for the person referred.
    for (const [type_money_from, user] of [referrer, referred].entries())
      happened(time, () => moveCommission(user, share, 'Hoa hồng giới thiệu', { ...people, type_money_from, ...on(time) }))
  }
  for (const [status, amount_money, days] of [
    [withdrawalStatus.paid, 200_000, 30],
    [withdrawalStatus.cancelled, 500_000, 20],
    [withdrawalStatus.waiting, 150_000, 1],
  ] as const) {
    const time = ago(days - 0.5)
    const date_withdrawal_approved = status === withdrawalStatus.paid ? time : null
    store.payouts.add({ user_id: referrer.id, amount_money, status, date_withdrawal_approved, ...on(ago(days)) })
    // Only the paid request lowers the balance. It is dated 29.5 days back, after the credits of
    // 67 and 37 days ago that it draws on.
    if (status === withdrawalStatus.paid)
      happened(time, () => moveCommission(referrer, -amount_money, 'Rút tiền hoa hồng', on(time)))
  }
}
