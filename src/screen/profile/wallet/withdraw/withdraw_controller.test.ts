import { beforeEach, expect, test, vi } from 'vitest'
import { LostReply } from '~/data/remote/failure'
import { BankInfo } from '~/model/bank_info'
import { Transactions } from '~/model/transactions'
import { User } from '~/model/user'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { WithdrawController } from './withdraw_controller'

/** What the bank has been told, newest first, and what the user gets to see. */
const { line, wallet, log } = vi.hoisted(() => ({
  /** "drops": the request never arrives; "loses": its reply doesn't. After either nothing answers for a while. */
  line: { fate: 'answers' as 'answers' | 'drops' | 'loses', isDown: false },
  wallet: [] as Transactions[],
  log: [] as unknown[],
}))
vi.mock('~/data/repository/wallet_repository', () => ({
  WalletRepository: {
    async getListTransactions() {
      if (line.isDown) throw new LostReply('Mất mạng')
      return { data: { items: [...wallet] } }
    },
    async createWithdrawRequest({ amountMoney }: { amountMoney: number }) {
      const made = Transactions({ id: wallet.length + 1, amount: amountMoney })
      if (line.fate !== 'drops') wallet.unshift(made)
      if (line.fate === 'answers') return { data: made }
      line.isDown = true
      throw new LostReply('Mất mạng')
    },
  },
}))
vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: (text: string) => log.push(text) } }))
vi.mock('~/kit/navigator/navigator', async importOriginal => ({
  ...(await importOriginal<object>()),
  Navigator: { push: (_: unknown, props: { transaction?: Transactions }) => log.push(props.transaction?.amount) },
}))
vi.mock('../amount_page', () => ({ leastAmount: 50_000 }))
vi.mock('~/session/data_app_controller/data_app_controller', () => ({ DataAppController: {} }))

let withdrawal: WithdrawController
beforeEach(() => {
  wallet.splice(0, wallet.length, Transactions({ id: 1, amount: 70_000 }))
  log.length = 0
  Object.assign(line, { fate: 'answers', isDown: false })
  Object.assign(DataAppController, { user: User({ goldenCoin: 900_000 }), getBadge: async () => true })
  withdrawal = Object.assign(new WithdrawController(), { amount: 100_000, bank: BankInfo({ id: 3 }), otp: '123456' })
})

test('money goes once, however often it is asked for until the new balance is here', async () => {
  let arrive = () => {}
  DataAppController.getBadge = () => new Promise(done => (arrive = () => done(true)))
  const first = withdrawal.createWithdrawRequest.run()
  await vi.waitFor(() => expect(wallet).toHaveLength(2))
  await withdrawal.createWithdrawRequest.run()
  arrive()
  await first
  expect(wallet).toHaveLength(2)
  expect(log).toEqual([100_000])
})

test.each([
  ['whose reply was lost counts, and is shown as it was', 'loses', [100_000, 70_000]],
  ['that never arrived gives way to the new one', 'drops', [70_000, 70_000]],
] as const)('a withdrawal %s, though another amount was typed since', async (_, fate, amounts) => {
  line.fate = fate
  await withdrawal.createWithdrawRequest.run()
  Object.assign(line, { fate: 'answers', isDown: false })
  withdrawal.amount = 70_000
  await withdrawal.createWithdrawRequest.run()
  expect(wallet.map(({ amount }) => amount)).toEqual(amounts)
  expect(log).toEqual(['Mất mạng', amounts[0]])
})

test('a code that was typed for another try is not sent again', () => {
  withdrawal.askForCode()
  expect(withdrawal.otp).toBe('')
})
