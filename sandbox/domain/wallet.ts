import { checkCode, sendCode } from '../engine/codes'
import { accept, fields, need } from '../engine/fields'
import { drawn } from '../engine/files'
import { admins, notify } from '../engine/live'
import { refuse } from '../engine/refusal'
import { page, second } from '../engine/router'
import { admin, member, own } from '../engine/session'
import { moment, type Row, store, type Values } from '../engine/store'
import { person } from './people'

/** The coin wallet: bought by bank transfer, spent on bills and deposits, paid out to a bank account. */

const IN = 1
const OUT = 2
const FEE = 3300

const show = (transaction: Row) => ({
  ...transaction,
  from_user: person(transaction.from_user_id),
  to_user: person(transaction.to_user_id),
})
function record(user: Row, type: number, amount: number, trading_content: string, more: Values = {}) {
  const side = type === IN ? { to_user_id: user.id } : { from_user_id: user.id }
  const made = store.transactions.add({
    user_id: user.id,
    ...side,
    type,
    amount,
    trading_content,
    type_coin: 1,
    status: 2,
    ...more,
  })
  return store.transactions.set(made, { trading_code: `GD${String(made.id).padStart(6, '0')}` })
}

export function pay(user: Row, amount: number, content: string) {
  if (!user.cmnd_number) refuse('Chưa kích hoạt ví')
  if (user.golden_coin < amount) refuse('Số dư không đủ')
  user.golden_coin -= amount
  record(user, OUT, amount, content)
}
export function receive(user: Row, amount: number, content: string) {
  user.golden_coin += amount
  record(user, IN, amount, content)
  notify(user, { type: 'MY_WALLET', title: 'Ví của bạn vừa nhận tiền', content })
}

second.get('user/community/wallet/transactions', member, call => {
  const type = Number(call.query.type)
  return page(
    call,
    store.transactions.all(row => row.user_id === call.user.id && (!type || row.type === type)),
    show,
  )
})

const ARRIVAL = 10_000
/** Nobody transfers money to the sandbox: it arrives by itself, some seconds after the QR code was shown. */
second.post('user/deposits', member, ({ user, body }) => {
  const { request_amount } = accept(body, fields({ int: 'request_amount' }))
  if (!(request_amount > 0)) refuse('Số tiền không hợp lệ')
  const made = store.deposits.add({
    user_id: user.id,
    request_amount,
    bank_account_no: '0011001234567',
    bank_account_name: 'CONG TY STAVIRA',
    bank_code: 'VCB',
  })
  setTimeout(() => receive(user, request_amount, `Nạp tiền ${made.payment_id}`), ARRIVAL).unref()
  return store.deposits.set(made, { payment_id: `NAP${String(made.id).padStart(6, '0')}`, qr_code_url: drawn('qr', made.id) })
})

const directory = [
  ['VCB', 'Vietcombank', 'Ngân hàng TMCP Ngoại thương Việt Nam'],
  ['BIDV', 'BIDV', 'Ngân hàng TMCP Đầu tư và Phát triển Việt Nam'],
  ['TCB', 'Techcombank', 'Ngân hàng TMCP Kỹ thương Việt Nam'],
  ['MB', 'MB Bank', 'Ngân hàng TMCP Quân đội'],
  ['AGRIBANK', 'Agribank', 'Ngân hàng Nông nghiệp và Phát triển Nông thôn Việt Nam'],
].map(([bank_code, bank_short_name, bank_full_name], at) => ({
  id: at + 1,
  bank_code,
  bank_short_name,
  bank_full_name,
  bank_icon: drawn('bank', at + 1),
}))
second.get('user/community/banks-data', member, call => page(call, directory, bank => bank, directory.length))

const showBank = (bank: Row) => ({ ...bank, data_bank: directory.find(({ bank_code }) => bank_code === bank.bank_code) ?? null })
const bankFields = fields({ text: 'bank_account_holder_name bank_account_number bank_code' })
second.get('user/community/banks', member, call =>
  page(
    call,
    store.banks.all(({ user_id }) => user_id === call.user.id),
    showBank,
  ),
)
second.get('user/community/banks/{id}', member, ({ id, user }) => showBank(own(store.banks, id, user)))
second.post('user/community/banks', member, ({ user, body }) => {
  const values = accept(body, bankFields)
  need(values, {
    bank_account_holder_name: 'Chưa nhập tên chủ tài khoản',
    bank_account_number: 'Chưa nhập số tài khoản',
    bank_code: 'Chưa chọn ngân hàng',
  })
  return showBank(store.banks.add({ ...values, user_id: user.id }))
})
second.put('user/community/banks/{id}', member, ({ id, user, body }) =>
  showBank(store.banks.set(own(store.banks, id, user), accept(body, bankFields))),
)
second.delete('user/community/banks/{id}', member, ({ id, user }) => store.banks.remove(own(store.banks, id, user)))

const WITHDRAWAL = 'rút tiền'
second.post('user/community/request_withdrawals/otp', member, ({ user }) => sendCode(user.phone_number, WITHDRAWAL))
second.post('user/community/request_withdrawals', member, ({ user, body }) => {
  const { amount_money = 0, bank_id } = accept(body, fields({ int: 'amount_money bank_id' }))
  const bank = own(store.banks, bank_id, user)
  if (amount_money < 50_000) refuse('Số tiền tối thiểu là 50.000')
  if (user.golden_coin < amount_money + FEE) refuse('Số dư của bạn không đủ để thực hiện giao dịch')
  checkCode(user.phone_number, body.otp, { what: WITHDRAWAL })
  user.golden_coin -= amount_money + FEE
  const { bank_account_number: account_number, bank_account_holder_name, bank_code: bank_name } = bank
  const made = record(user, OUT, amount_money, 'Rút tiền về ngân hàng', {
    status: 0,
    account_number,
    bank_account_holder_name,
    bank_name,
  })
  notify(admins(store.transactions), {
    type: 'WALLET_MANAGE',
    title: 'Yêu cầu rút tiền',
    content: `${user.name} muốn rút tiền từ ví`,
    value: made.id,
  })
  return show(made)
})

const treasurer = admin(...store.transactions.rights)
second.get('admin/wallet/transactions', treasurer, call => {
  const { type, phone_number } = call.query
  const user = store.users.first(row => row.phone_number === phone_number)
  return page(
    call,
    store.transactions.all(row => (type === undefined || row.type === Number(type)) && (!user || row.user_id === user.id)),
    show,
  )
})
second.put('admin/confirm-withdraw-request/{id}', treasurer, ({ id }) => {
  const transaction = store.transactions.find(id)
  if (transaction.type !== OUT || transaction.status !== 0) refuse('Yêu cầu đã được xử lý')
  store.transactions.set(transaction, { status: 2 })
  notify(transaction.user_id, {
    type: 'MY_WALLET',
    title: 'Yêu cầu rút tiền đã được duyệt',
    content: transaction.trading_code,
  })
})

/** Money that crossed the border of the service, not what users paid each other. */
const moved = (type: number) =>
  store.transactions.all(
    row => row.type === type && (type === IN ? row.trading_content.startsWith('Nạp tiền') : row.account_number !== undefined),
  )
const sum = (rows: Row[], key: string) => rows.reduce((total, row) => total + row[key], 0)
second.get('admin/dashboard', treasurer, () => ({
  total_deposit: sum(moved(IN), 'amount'),
  total_withdraw: sum(moved(OUT), 'amount'),
  total_golden_coin: sum(store.users.all(), 'golden_coin'),
  total_silver_coin: sum(store.users.all(), 'silver_coin'),
}))
second.get('admin/dashboard/wallet-data-for-graph', treasurer, ({ query }) => {
  const rows = moved(query.type === 'withdraw' ? OUT : IN)
  const year = query.year ?? moment().slice(0, 4)
  return Array.from({ length: 12 }, (_, at) => {
    const month = `${year}-${String(at + 1).padStart(2, '0')}`
    return {
      month: at + 1,
      value:
        sum(
          rows.filter(row => row.created_at.startsWith(month)),
          'amount',
        ) / 1_000_000,
    }
  })
})
