/*
 * Plays the money paths of the sandbox through its HTTP interface: deposits, withdrawals, orders
 * and payouts, with lost replies and repeated requests. The tests run against one started sandbox
 * and share its store, so each reads the balances and rows it starts from instead of assuming
 * figures. They ask over HTTP, then compare the replies with the live rows. The ledger is checked
 * after the start and again after each test, so a booking that doesn't add up shows at the test
 * that made it.
 */
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest'
import { checkLedger } from './check_ledger'
import { readCode } from './engine/codes'
import { type Row, store } from './engine/store'
import { startSandbox } from './engine/test_server'
import { user } from './seed/people'

let sandbox: Awaited<ReturnType<typeof startSandbox>>
/**
 * Keeps the output quiet and records it as well: the withdrawal test reads its one-time code from
 * these calls.
 */
const terminal = vi.spyOn(console, 'log').mockImplementation(() => {})
beforeAll(async () => {
  sandbox = await startSandbox()
  checkLedger()
})
afterEach(checkLedger)
afterAll(() => sandbox.close())
/**
 * Looks `sandbox` up at the time of each call, since it is unset until `beforeAll` has run.
 */
const ask: typeof sandbox.ask = (...sent) => sandbox.ask(...sent)

const seeker = '0901000001'
const renter = '0901000002'
const host = '0902000001'
const admin = '0903000001'

test('a deposit arrives once, also when its first reply was lost and it was asked for again', async () => {
  // Takes the number out now; the row itself changes in place.
  const { golden_coin } = user(renter)
  const deposit = (request_amount: number) =>
    ask('POST', 'user/deposits', { as: renter, base: 'second', body: { request_amount } })
  // One below the minimum of 50,000, so nothing may be booked.
  expect(await deposit(49_999)).toMatchObject({ success: false, msg: 'Số tiền tối thiểu là 50.000' })

  // The money arrives by a timer. Holding setTimeout back keeps the first deposit waiting while
  // the second is asked for, and then both are let go at once: the balance must rise by 50,000,
  // not by 100,000. Other timers and the clock stay real.
  vi.useFakeTimers({ toFake: ['setTimeout'] })
  await deposit(50_000)
  const { data } = await deposit(50_000)
  vi.runAllTimers()
  vi.useRealTimers()
  expect(user(renter).golden_coin).toBe(golden_coin + 50_000)
  const received = await ask('GET', 'user/community/wallet/transactions?page=1&type=1', { as: renter, base: 'second' })
  expect(received.data.data[0]).toMatchObject({ amount: 50_000, trading_content: `Nạp tiền ${data.payment_id}` })
})

test('a withdrawal takes amount and fee once, with the right code only, and is paid out once', async () => {
  const { golden_coin } = user(renter)
  const [bank] = (await ask('GET', 'user/community/banks?page=1', { as: renter, base: 'second' })).data.data
  const withdraw = (otp: string, amount_money = 100_000) =>
    ask('POST', 'user/community/request_withdrawals', {
      as: renter,
      base: 'second',
      body: { amount_money, bank_id: bank.id, otp },
    })
  const sent = () => ask('GET', 'user/community/wallet/transactions?page=1&type=2', { as: renter, base: 'second' })

  await ask('POST', 'user/community/request_withdrawals/otp', { as: renter, base: 'second', body: {} })
  // The code has to be requested first, as it is found only in the recorded output.
  const otp = readCode(terminal.mock.calls.flat().join('\n'), renter, 'rút tiền')!
  // Picks a code that is surely wrong, even if the real one happens to be 000000.
  expect(await withdraw(otp === '000000' ? '111111' : '000000')).toMatchObject({ msg: 'Mã xác thực không đúng' })
  // The whole balance is too much because the fee comes on top. This refusal must not use up the
  // code, which is needed again below.
  expect(await withdraw(otp, golden_coin)).toMatchObject({ msg: 'Số dư của bạn không đủ để thực hiện giao dịch' })
  expect(user(renter).golden_coin).toBe(golden_coin)

  // The reply is lost: who looks finds the request, and the code is good for no second one.
  await withdraw(otp)
  // The list runs newest first, and the fee stands before the withdrawal it belongs to.
  const [fee, found] = (await sent()).data.data
  expect(found).toMatchObject({ amount: 100_000, status: 0, account_number: bank.bank_account_number })
  expect(fee).toMatchObject({ amount: 3300, trading_content: `Phí rút tiền ${found.trading_code}` })
  expect((await withdraw(otp)).success).toBe(false)
  // 100,000 and the fee of 3,300 have gone, once, although the request was sent twice.
  expect(user(renter).golden_coin).toBe(golden_coin - 103_300)

  // In the administrator's list the withdrawal itself comes first, not its fee.
  const { data } = await ask('GET', 'admin/wallet/transactions?page=1&type=2', { as: admin, base: 'second' })
  expect(data.data[0]).toMatchObject({ id: found.id, bank_account_holder_name: 'LE HOANG NAM', bank_name: 'Techcombank' })
  const confirm = () => ask('PUT', `admin/confirm-withdraw-request/${found.id}`, { as: admin, base: 'second' })
  expect((await confirm()).success).toBe(true)
  expect(await confirm()).toMatchObject({ success: false, msg: 'Yêu cầu đã được xử lý' })
  // Index 1 is the withdrawal again, whose status has gone from 0 to 2.
  expect((await sent()).data.data[1].status).toBe(2)
})

const cart = () => ask('GET', 'user/community/cart_service_sells', { as: seeker })
const address = { province: 1, district: 5, wards: 166, address_detail: 'Số 9 ngõ 3' }
const receiver = { ...address, name: 'Trần Minh Anh', phone_number: seeker }

test('a cart is ordered once and delivered as it was ordered, whatever becomes of the products', async () => {
  const [first, other] = store.products.all() as [Row, Row]
  // Copied before anything is ordered, because `first` is the stored row and the later change of
  // name and price writes into it.
  const { sold, price, name } = first
  const add = (service_sell_id: number) =>
    ask('POST', 'user/community/cart_service_sells', { as: seeker, body: { service_sell_id, quantity: 1 } })
  await add(other.id)
  const { cart_items } = (await add(first.id)).data
  const line = cart_items.find((item: Row) => item.service_sell_id === first.id)
  await ask('PUT', 'user/community/cart_service_sells', { as: seeker, body: { cart_item_id: line.id, quantity: 3 } })
  const order = () => ask('POST', 'user/community/order_service_sells/send', { as: seeker, body: receiver })

  // The reply is lost: the cart is empty, the order stands in the list, and a second request orders nothing.
  await order()
  expect((await cart()).data.cart_items).toEqual([])
  expect(await order()).toMatchObject({ success: false, msg: 'Giỏ hàng đang trống' })
  const { data } = await ask('GET', 'user/community/order_service_sells?page=1&search=&order_status=0', { as: seeker })
  const [placed] = data.data
  // One order in spite of two requests: three of the first product and one of the other, at the
  // prices of that moment.
  expect([data.total, placed.total_final]).toEqual([1, 3 * price + other.price])

  // From here on the products change under the order: one gets a new name and a price of 1, the
  // other is deleted before the order reaches status 2.
  await ask('PUT', `admin/service_sells/${first.id}`, { as: admin, body: { name: 'Tên mới', price: 1 } })
  const move = (order_status: number) =>
    ask('PUT', `admin/order_service_sell/${placed.id}`, { as: admin, body: { order_status } })
  await move(3)
  await ask('DELETE', `admin/service_sells/${other.id}`, { as: admin })
  await move(2)
  // Status 2 is final as far as going to 1 is concerned; otherwise the three sold pieces would be
  // in doubt.
  expect((await move(1)).success).toBe(false)
  expect(first.sold).toBe(sold + 3)

  const { data: delivered } = await ask('GET', `user/community/order_service_sells/${placed.order_code}`, { as: seeker })
  const lines = delivered.list_category_service_sell.flatMap((category: Row) => category.list_service_sell)
  expect(delivered.order_status).toBe(2)
  // Compares with the old name and price, and leaves the order of the lines open. `other` can
  // still be read, as deleting a product doesn't empty its row.
  expect(lines.map((item: Row) => [item.name_service_sell, item.service_sell.price, item.quantity])).toEqual(
    expect.arrayContaining([
      [name, price, 3],
      [other.name, other.price, 1],
    ]),
  )
})

test('a payout names the bank account, and can be cancelled though less is left by now', async () => {
  // The tests below count on this payout belonging to the seeker, whose wallet pays for it.
  const waiting = store.payouts.first(row => row.status === 0)!
  const { data } = await ask('GET', `admin/request_withdrawals/${waiting.id}`, { as: admin })
  expect(data.user).toMatchObject({ bank_account_number: '0451000234567', bank_name: 'Vietcombank' })

  const { e_wallet } = user(seeker)
  const file = (amount_money: number) => ask('POST', 'user/community/request_withdrawals', { as: seeker, body: { amount_money } })
  // A waiting payout already claims its share. With 500,000 in the wallet and 200,000 waiting,
  // 500,000 is refused and exactly 300,000 is accepted.
  expect(await file(e_wallet)).toMatchObject({ success: false, msg: 'Số dư không đủ' })
  const { data: rest } = await file(e_wallet - waiting.amount_money)
  const change = (id: number, body: object) => ask('PUT', `user/community/request_withdrawals/${id}`, { as: seeker, body })
  // Raising the amount meets the same limit as a new request.
  expect((await change(rest.id, { amount_money: e_wallet, status: null })).success).toBe(false)
  // Cancelling goes through whatever amount is sent along, and that amount is ignored: the record
  // keeps its own.
  expect((await change(rest.id, { amount_money: 2 * e_wallet, status: 1 })).data).toMatchObject({
    status: 1,
    amount_money: rest.amount_money,
  })
  const pay = () => ask('PUT', `admin/request_withdrawals/${waiting.id}`, { as: admin, body: { status: 2 } })
  await pay()
  expect((await pay()).success).toBe(false)
  // Only the paid request has lowered the wallet. The cancelled one took nothing, and the second
  // attempt to pay took nothing more.
  expect(user(seeker).e_wallet).toBe(e_wallet - waiting.amount_money)
})

// Each case spoils one field of an otherwise usable request, or leaves it out, and expects the
// message for just that.
test.each<[what: string, path: string, body: object, msg: string]>([
  ['an order without an address', 'send_immediate', { ...receiver, wards: null }, 'Chưa chọn địa chỉ'],
  ['an order with a phone that is none', 'send_immediate', { ...receiver, phone_number: 'abc' }, 'Số điện thoại không hợp lệ'],
  ['an order of nothing', 'send_immediate', { ...receiver, service_sell_id: 1, quantity: 0 }, 'Số lượng không hợp lệ'],
  ['a bank account without holder', 'banks', { bank_account_number: '1234567' }, 'Chưa nhập tên chủ tài khoản'],
  [
    'a bank account of no bank',
    'banks',
    { bank_account_number: '1234567', bank_account_holder_name: 'A', bank_code: 'X' },
    'Chưa chọn ngân hàng',
  ],
])('refuses %s', async (_, path, body, msg) => {
  // Bank accounts are sent to the second back-end as the host, orders to the main one as the
  // seeker.
  const sent = path === 'banks' ? ({ as: host, base: 'second', body } as const) : { as: seeker, body }
  const place = path === 'banks' ? 'user/community/banks' : `user/community/order_service_sells/${path}`
  expect(await ask('POST', place, sent)).toMatchObject({ success: false, msg })
})
