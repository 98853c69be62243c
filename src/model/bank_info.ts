/*
 * Maps a user's bank account; the nested bank details are read but not written, unlike bankCode.
 */
import { BankDataInfo } from './bank_data_info'
import { int, type Of, readOnly, record, text } from './record'

export const BankInfo = record({
  id: int,
  userId: int,
  bankAccountHolderName: text,
  bankAccountNumber: text,
  bankCode: text,
  dataBank: readOnly(BankDataInfo),
})
export interface BankInfo extends Of<typeof BankInfo> {}
