/*
 * Checks how WithdrawController sends a withdrawal, against a pretend bank kept in memory. The
 * mocks write to shared arrays: `wallet` grows with each request, and `log` records pages and
 * alerts in order. beforeEach resets both, so no test sees what another left behind.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { BankInfo } from '~/model/bank_info'
import { Transactions } from '~/model/transactions'
import { User } from '~/model/user'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { WithdrawController } from './withdraw_controller'

/** What the bank has been told, newest first, and what the user gets to see. */
const { wallet, log, account } = vi.hoisted(() => ({
  wallet: [] as Transactions[],
  log: [] as unknown[],
  account: {} as BankInfo,
}))
vi.mock('~/data/repository/wallet_repository', () => ({
  WalletRepository: {
    getBankDetail: async () => ({ data: account }),
    async createWithdrawRequest({ amountMoney }: { amountMoney: number }) {
      const made = Transactions({ id: wallet.length + 1, amount: amountMoney })
      wallet.unshift(made)
      return { data: made }
    },
  },
}))
vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: (text: string) => log.push(text) } }))
// The rest of the real module is kept, because the controller's imports call `sheet` and `screen`
// while loading.
vi.mock('~/kit/navigator/navigator', async importOriginal => ({
  ...(await importOriginal<object>()),
  Navigator: {
    // Gives undefined, as if the opened page had been left without a result.
    push: (_: unknown, props: { transaction?: Transactions }) => void log.push(props.transaction?.amount),
    replaceAll: () => log.push('wallet'),
    changed() {},
  },
}))
vi.mock('../amount_page', () => ({ leastAmount: 50_000 }))
vi.mock('~/session/data_app_controller/data_app_controller', () => ({ DataAppController: {} }))

let withdrawal: WithdrawController
beforeEach(() => {
  // One older withdrawal is there already, so a length of 2 means that one request was made and 1
  // means none.
  wallet.splice(0, wallet.length, Transactions({ id: 1, amount: 70_000 }))
  log.length = 0
  Object.assign(DataAppController, { user: User({ goldenCoin: 900_000 }), getBadge: async () => true })
  const bank = BankInfo({ id: 3, bankAccountNumber: '190366' })
  // A copy, so a test can change the bank's account while the one that was confirmed keeps its
  // number.
  Object.assign(account, bank)
  withdrawal = Object.assign(new WithdrawController(), { amount: 100_000, bank, otp: '123456' })
})

test('money that has left is told at once, though the new balance never comes', async () => {
  // This promise never settles; if the action waited for the balance, the run below would hang.
  DataAppController.getBadge = () => new Promise(() => {})
  expect(await withdrawal.createWithdrawRequest.run()).toBe(true)
  expect(wallet).toHaveLength(2)
  expect(log).toEqual([100_000])
})

test('a code that was typed for another try is not sent again', () => {
  // Not awaited: the code must be cleared before the first await. The balance of 900,000 covers
  // 100,000 and the rest, so the early refusal isn't taken.
  withdrawal.askForCode()
  expect(withdrawal.otp).toBe('')
})

test('money goes to no account that has been changed since it was confirmed', async () => {
  // Same id, other number: this is what the comparison before sending must notice.
  account.bankAccountNumber = '555555'
  await withdrawal.createWithdrawRequest.run()
  expect(wallet).toHaveLength(1)
  // The wallet page replaces the others first, and the message is shown after it.
  expect(log).toEqual(['wallet', 'Đã có thay đổi, mời bạn xem lại'])
})
