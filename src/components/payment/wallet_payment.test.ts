import { beforeEach, expect, test, vi } from 'vitest'
import { LostReply } from '~/data/remote/failure'
import type { Route } from '~/kit/navigator/navigator'
import { User } from '~/model/user'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { walletPayment } from './wallet_payment'

/**
 * Vitest moves `vi.mock` calls above the imports, so what their factories use has to be hoisted
 * too.
 */
const { log, note } = vi.hoisted(() => {
  const log: string[] = []
  return { log, note: (what: unknown) => void log.push(String(what)) }
})

vi.mock('~/kit/alert/lumo_alert', () => ({ LumoAlert: { showError: note, showSuccess: note } }))
vi.mock('~/kit/dialogs', () => ({ ConfirmDialog: 'question' }))
// `note` returns undefined, so `?? true` makes each push answer true: the question is always
// confirmed.
vi.mock('~/kit/navigator/navigator', () => ({
  Navigator: { push: async (screen: string) => note(screen) ?? true },
  // The log keeps strings, so the loaded screen appears there as "success".
  screen: () => ({ load: async () => {}, toString: () => 'success' }),
}))
// Answers undefined, which ends `offer` after its title is logged; no screen is opened to activate
// or fill the wallet.
vi.mock('~/components/dialog/lumo_dialog_app', () => ({
  LumoDialogApp: { showDialogBalance: async (_: string, __: string, title: string) => note(title) },
}))
vi.mock('~/screen/screens', () => ({}))
vi.mock('~/session/data_app_controller/data_app_controller', () => ({
  DataAppController: { getBadge: () => note('counted'), findUser: async () => DataAppController.user },
}))
beforeEach(() => {
  // Emptied in place, because `note` keeps writing to this same array.
  log.length = 0
})

const route = { close: () => note('close') } as unknown as Route
type Due = number | 'paid'
const pay = (wallet: Partial<User>, { due = 500 as Due, reply = Promise.resolve() } = {}) => {
  Object.assign(DataAppController, { user: User({ cmndNumber: '001099012345', ...wallet }) })
  const send = () => {
    note('paid')
    // The same promise for each try, so a rejected one fails them all.
    return reply
  }
  return walletPayment({ route, amount: 500, due: async () => due, send })
}

// The amount asked for is 500 in each row. A balance of 499 stops before "paid", 500 goes through,
// and 501 due closes the page without sending.
test.each<[string, Partial<User>, Due, string[]]>([
  ['no identity', { cmndNumber: null, goldenCoin: 900 }, 500, ['question', 'Chưa kích hoạt ví']],
  ['one dong too little', { goldenCoin: 499 }, 500, ['question', 'Số dư không đủ']],
  ['no balance known', {}, 500, ['question', 'Số dư không đủ']],
  ['just enough', { goldenCoin: 500 }, 500, ['question', 'paid', 'success', 'close', 'counted']],
  ['another sum by now', { goldenCoin: 900 }, 501, ['question', 'close', 'counted', 'Đã có thay đổi, mời bạn xem lại']],
  [
    'paid by someone else',
    { goldenCoin: 900 },
    'paid',
    ['question', 'close', 'counted', 'Khoản này đã được thanh toán rồi, bạn không cần trả nữa'],
  ],
])('%s', async (_, wallet, due, expected) => {
  await pay(wallet, { due }).run()
  expect(log).toEqual(expected)
})

test('pays once, however often it is tapped; after a failure it can be tried again', async () => {
  const payment = pay({ goldenCoin: 500 }, { reply: Promise.reject(new Error('Lỗi mạng')) })
  // The second run starts while the first is under way and adds nothing to the log.
  await Promise.all([payment.run(), payment.run()])
  expect(log).toEqual(['question', 'paid', 'Lỗi mạng'])
  await payment.run()
  expect(log.filter(entry => entry === 'paid')).toHaveLength(2)
})

test('where the reply is lost after the money has gone, it is no failure; what was paid is never asked for again', async () => {
  Object.assign(DataAppController, { user: User({ cmndNumber: '001099012345', goldenCoin: 900 }) })
  let isDown = false
  let state: Due = 500
  const due = async () => {
    if (isDown) throw new LostReply('Lỗi mạng')
    return state
  }
  const send = async () => {
    state = 'paid'
    // The money has gone but the reply is lost; `due` then answers "paid", which turns the error
    // into a success.
    throw new LostReply('Lỗi mạng')
  }
  await walletPayment({ route, amount: 500, due, send }).run()
  expect(log).toEqual(['question', 'success', 'close', 'counted'])

  log.length = 0
  state = 500
  const payment = walletPayment({
    route,
    amount: 500,
    due,
    send() {
      // Set only now, so the check before sending still gets its 500 and the one after it fails.
      isDown = true
      return send()
    },
  })
  await payment.run()
  isDown = false
  await payment.run()
  const isPaid = 'Khoản này đã được thanh toán rồi, bạn không cần trả nữa'
  expect(log).toEqual(['question', 'Lỗi mạng', 'question', 'close', 'counted', isPaid])
})

test('who is not known yet on a slow line is asked for, not told that the wallet is closed', async () => {
  const payment = pay({ cmndNumber: null })
  const known = User({ cmndNumber: '001099012345', goldenCoin: 900 })
  const findUser = vi.spyOn(DataAppController, 'findUser').mockResolvedValueOnce(null)
  await payment.run()
  // Puts the user on the controller as well, since `canPay` reads it from there and not from the
  // reply.
  findUser.mockImplementationOnce(async () => Object.assign(DataAppController, { user: known }).user)
  await payment.run()
  expect(log).toEqual(['question', 'question', 'paid', 'success', 'close', 'counted'])
})
