/*
 * Recomputes the sandbox's money from its single rows and compares it with the stored balances,
 * first per account and then for the system as a whole. It changes nothing, and a difference fails
 * through `expect`, so a test can call it after any step that moves money.
 */
import { expect } from 'vitest'
import { billStatus, contractStatus } from '~/const/status'
import { type Row, store } from './engine/store'

const sum = (rows: Row[], of: (row: Row) => number) => rows.reduce((total, row) => total + of(row), 0)

/** Every balance is what its lines say, and no coin is made or lost: all that were bought are in a wallet, paid out or on their way. */
export function checkLedger() {
  const users = store.users.all()
  const lines = (user_id: number) => store.transactions.all(row => row.user_id === user_id)
  const signed = ({ type, amount }: Row) => (type === 1 ? amount : -amount)
  const explained = users.map(({ id }) => [
    id,
    sum(lines(id), signed),
    sum(
      store.walletHistory.all(({ user_id }) => user_id === id),
      ({ take_out_money, money_change }) => (take_out_money ? -money_change : money_change),
    ),
  ])
  expect(users.map(({ id, golden_coin, e_wallet }) => [id, golden_coin, e_wallet])).toEqual(explained)
  expect(explained.flat().every(amount => Number.isInteger(amount) && amount >= 0)).toBe(true)

  // A line with an account number is one that crossed between wallet and bank; the others move
  // coins between accounts.
  const crossed = (type: number) => store.transactions.all(row => row.type === type && row.account_number)
  const fees = crossed(2).length * 3300
  const waiting = [
    ...store.contracts.all(({ status }) => status === contractStatus.depositPaid),
    ...store.bills.all(({ status }) => status === billStatus.unconfirmed),
  ]
  const inWallets = sum(users, ({ golden_coin }) => golden_coin)
  const onTheWay = sum(waiting, ({ paid }) => paid.amount)
  // With 100,000 bought and one payout of 50,000, the fee is 3,300 and 46,700 must remain in
  // wallets or in payments that wait for confirmation.
  expect(inWallets + onTheWay).toBe(sum(crossed(1), ({ amount }) => amount) - sum(crossed(2), ({ amount }) => amount) - fees)
}
