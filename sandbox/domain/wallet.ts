/*
 * Takes coins into users' wallets and out of them, and gives administrators the lists and sums of
 * these movements. A deposit is filed first and credited by a timer; a withdrawal needs a one-time
 * code, is booked at once as waiting, and becomes paid when an administrator confirms it. Coins
 * change hands through moveCoins alone, and the lists and dashboards are worked out from
 * store.transactions and the users' balances at each request.
 */
import { withdrawalStatus } from '~/const/status'
import { checkCode, sendCode } from '../engine/codes'
import { accept, fields } from '../engine/fields'
import { drawn } from '../engine/files'
import { admins, notify } from '../engine/live'
import { refuse } from '../engine/refusal'
import { page, second } from '../engine/router'
import { admin, member, own } from '../engine/session'
import { moment, type Row, store, type Values } from '../engine/store'
import { payeeOf } from './banks'
import { IN, moveCoins, needWallet, OUT } from './ledger'
import { person } from './people'

/** Coins are bought by bank transfer and paid out to a saved account. */

const MINIMUM = 50_000
/** A bank moves no more at once. */
const MAXIMUM = 500_000_000
const FEE = 3300

const show = (transaction: Row) => ({
  ...transaction,
  from_user: person(transaction.from_user_id),
  to_user: person(transaction.to_user_id),
})
/**
 * The query gives text while rows hold a number, hence the conversion. Without a type every row
 * passes; text that is no number becomes NaN, which equals nothing, so the list is empty.
 */
const isOfType = (type: string | undefined) => (row: Row) => type === undefined || row.type === Number(type)

second.get('user/community/wallet/transactions', member, call =>
  page(call, store.transactions.all(row => row.user_id === call.user.id).filter(isOfType(call.query.type)), show),
)

const receiver = { account_number: '0011001234567', bank_account_holder_name: 'CONG TY STAVIRA', bank_name: 'VCB' }
export function fileDeposit(user: Row, request_amount: number) {
  const { account_number: bank_account_no, bank_account_holder_name: bank_account_name, bank_name: bank_code } = receiver
  const made = store.deposits.add({ user_id: user.id, request_amount, bank_account_no, bank_account_name, bank_code })
  // The payment number is made from the id, which exists only after add: id 42 gives NAP000042.
  // Object.assign writes onto the same object, which matters because the deposit timer compares by
  // identity.
  return Object.assign(made, { payment_id: `NAP${String(made.id).padStart(6, '0')}`, qr_code_url: drawn('qr', made.id) })
}
export const credit = (user: Row, { request_amount, payment_id }: Values, more: Values = {}) =>
  moveCoins(user, IN, request_amount, `Nạp tiền ${payment_id}`, { ...receiver, ...more })

const ARRIVAL = 10_000
/**
 * Nobody transfers money to the sandbox: it arrives by itself, some seconds after the QR code was shown.
 * Who asks for another code meanwhile has not paid by the first.
 */
second.post('user/deposits', member, ({ user, body }) => {
  // A missing amount counts as 0 and is then refused by the minimum.
  const { request_amount = 0 } = accept(body, fields({ int: 'request_amount' }))
  needWallet(user)
  if (request_amount < MINIMUM) refuse('Số tiền tối thiểu là 50.000')
  if (request_amount > MAXIMUM) refuse('Số tiền tối đa là 500.000.000')
  const deposit = fileDeposit(user, request_amount)
  // Because of unref, a waiting timer does not keep the process alive; if the process ends within
  // these ten seconds, the timer never credits the deposit.
  setTimeout(() => {
    // Relies on the store listing the newest row first: the deposit is credited only while it is
    // still the user's latest.
    if (store.deposits.all(({ user_id }) => user_id === user.id)[0] !== deposit) return
    const { trading_content } = credit(user, deposit)
    notify(user, { type: 'MY_WALLET', title: 'Ví của bạn vừa nhận tiền', content: trading_content })
  }, ARRIVAL).unref()
  return deposit
})

/** The fee has a line of its own, so that the list explains the balance to the last dong. */
export function withdraw(user: Row, bank: Row, amount: number, more: Values = {}) {
  // Booked before the fee, whose text quotes the trading code made here. Here more comes last and
  // may replace the status; in the fee's line it comes first, so the fee is paid in any case.
  const made = moveCoins(user, OUT, amount, 'Rút tiền Stavira', { ...payeeOf(bank), status: withdrawalStatus.waiting, ...more })
  moveCoins(user, OUT, FEE, `Phí rút tiền ${made.trading_code}`, { ...more, status: withdrawalStatus.paid })
  return made
}
/**
 * Part of the key under which a code is kept, so sending and checking must use the same text. A
 * login code is kept under another key and does not fit here.
 */
const WITHDRAWAL = 'rút tiền'
second.post('user/community/request_withdrawals/otp', member, ({ user }) => sendCode(user.phone_number, WITHDRAWAL))
second.post('user/community/request_withdrawals', member, ({ user, body }) => {
  const { amount_money = 0, bank_id } = accept(body, fields({ int: 'amount_money bank_id' }))
  const bank = own(store.banks, bank_id, user)
  needWallet(user)
  if (amount_money < MINIMUM) refuse('Số tiền tối thiểu là 50.000')
  // The fee comes on top of the amount: taking out 50,000 needs a balance of at least 53,300.
  if (user.golden_coin < amount_money + FEE) refuse('Số dư của bạn không đủ để thực hiện giao dịch')
  // Comes after the other checks because a correct code is deleted at once; a balance that is too
  // low does not use it up.
  checkCode(user.phone_number, body.otp, { what: WITHDRAWAL })
  const made = withdraw(user, bank, amount_money)
  notify(admins(store.transactions), {
    type: 'WALLET_MANAGE',
    title: 'Yêu cầu rút tiền',
    content: `${user.name} muốn rút tiền từ ví`,
    value: made.id,
  })
  return show(made)
})

const treasurer = admin(...store.transactions.rights)
/** Money that crossed the border of the service, and so names a bank account; not what users paid each other. */
const transfers = () => store.transactions.all(({ account_number }) => account_number !== undefined)

second.get('admin/wallet/transactions', treasurer, call => {
  const { type, phone_number } = call.query
  const isTheirs = (row: Row) => phone_number === undefined || store.users.recall(row.user_id)?.phone_number === phone_number
  return page(call, transfers().filter(isOfType(type)).filter(isTheirs), show)
})
second.put('admin/confirm-withdraw-request/{id}', treasurer, ({ id }) => {
  const transaction = store.transactions.find(id)
  // A request that is already paid is refused, so confirming twice does not notify the user twice.
  // No coins move here, as withdraw has booked them already.
  if (transaction.status !== withdrawalStatus.waiting) refuse('Yêu cầu đã được xử lý')
  store.transactions.set(transaction, { status: withdrawalStatus.paid })
  notify(transaction.user_id, { type: 'MY_WALLET', title: 'Yêu cầu rút tiền đã được duyệt', content: transaction.trading_code })
})

/**
 * Each row needs a number under the key, since a single undefined turns the total into NaN. No
 * rows give 0.
 */
const sum = (rows: Row[], key: string) => rows.reduce((total, row) => total + row[key], 0)
/**
 * The time is compared with the start of created_at, so "2024-03" picks the rows of that month.
 */
const moved = (type: number, time = '') =>
  sum(
    transfers().filter(row => row.type === type && row.created_at.startsWith(time)),
    'amount',
  )
second.get('admin/dashboard', treasurer, () => ({
  total_deposit: moved(IN),
  total_withdraw: moved(OUT),
  total_golden_coin: sum(store.users.all(), 'golden_coin'),
  total_silver_coin: sum(store.users.all(), 'silver_coin'),
}))
second.get('admin/dashboard/wallet-data-for-graph', treasurer, ({ query }) => {
  const year = query.year ?? moment().slice(0, 4)
  return Array.from({ length: 12 }, (_, at) => {
    // Index 2 gives "2024-03". Without the padding, "2024-1" would also match October, November
    // and December.
    const month = `${year}-${String(at + 1).padStart(2, '0')}`
    // Given in millions: 1,500,000 becomes 1.5. Any type other than "withdraw" gives the deposits.
    return { month: at + 1, value: moved(query.type === 'withdraw' ? OUT : IN, month) / 1_000_000 }
  })
})
