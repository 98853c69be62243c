/*
 * Lets members list, add, change and remove their bank accounts, and gives other modules a saved
 * account in two shapes. A saved row holds only the bank_code; names and icon are looked up in the
 * fixed directory each time they are shown. Every write passes through bankValues, which is what
 * lets payeeOf count on finding the bank.
 */
import { accept, fields, need } from '../engine/fields'
import { drawn } from '../engine/files'
import { refuse } from '../engine/refusal'
import { page, second } from '../engine/router'
import { member, own } from '../engine/session'
import { type Row, store, type Values } from '../engine/store'

/** The accounts that users have their money paid out to. */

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

const show = (bank: Row) => ({ ...bank, data_bank: directory.find(({ bank_code }) => bank_code === bank.bank_code) })
const banksOf = (userId: number) => store.banks.all(({ user_id }) => user_id === userId)

const bankFields = fields({ text: 'bank_account_holder_name bank_account_number bank_code' })
/**
 * The known row comes first and the body's fields over it, so an edit that sends only a new number
 * is still checked as a complete account.
 */
function bankValues(body: Values, known?: Row) {
  const values: Values = { ...known, ...accept(body, bankFields) }
  need(values, { bank_account_holder_name: 'Chưa nhập tên chủ tài khoản', bank_account_number: 'Chưa nhập số tài khoản' })
  // Takes 6 to 20 digits or unaccented letters of either case. "0123456789" passes, while "0123
  // 456 789" is refused for its spaces.
  if (!/^[0-9A-Z]{6,20}$/i.test(values.bank_account_number)) refuse('Số tài khoản không hợp lệ')
  // payeeOf looks the bank up with no fallback, so a code outside the directory must not be saved.
  if (!directory.some(({ bank_code }) => bank_code === values.bank_code)) refuse('Chưa chọn ngân hàng')
  return values
}
second.get('user/community/banks', member, call => page(call, banksOf(call.user.id), show))
second.get('user/community/banks/{id}', member, ({ id, user }) => show(own(store.banks, id, user)))
// The owner is written after the checked values and comes from the session, not from the body.
second.post('user/community/banks', member, ({ user, body }) => show(store.banks.add({ ...bankValues(body), user_id: user.id })))
second.put('user/community/banks/{id}', member, ({ id, user, body }) => {
  const bank = own(store.banks, id, user)
  return show(store.banks.set(bank, bankValues(body, bank)))
})
second.delete('user/community/banks/{id}', member, ({ id, user }) => store.banks.remove(own(store.banks, id, user)))

/** What a transfer to a saved account is written down with. */
export const payeeOf = ({ bank_account_number: account_number, bank_account_holder_name, bank_code }: Row) => ({
  account_number,
  bank_account_holder_name,
  bank_name: directory.find(bank => bank.bank_code === bank_code)!.bank_short_name,
})

/** The account that a user saved last, under the keys that a profile has for it. */
export function bankOf(userId: number) {
  // Takes the first row of the list, so the order in which the store gives its rows decides which
  // account counts.
  const [bank] = banksOf(userId)
  // Without a saved account the result has no keys at all, so spreading it into a profile changes
  // nothing.
  if (!bank) return {}
  const { account_number, bank_account_holder_name, bank_name } = payeeOf(bank)
  return { bank_account_number: account_number, bank_account_name: bank_account_holder_name, bank_name }
}
