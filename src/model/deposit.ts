/*
 * Maps a deposit whose three bank fields are read and written under different keys:
 * bank_account_no, for one, goes back as account_number.
 */
import { date, int, type Of, record, text, writtenAs } from './record'

export const Deposit = record({
  id: int,
  userId: int,
  bankAccountNo: writtenAs('account_number', text),
  bankAccountName: writtenAs('bank_account_holder_name', text),
  bankCode: writtenAs('bank_name', text),
  requestAmount: int,
  paymentId: text,
  qrCodeUrl: text,
  createdAt: date,
  updatedAt: date,
})
export interface Deposit extends Of<typeof Deposit> {}
