/*
 * Describes a movement of money or coins between two users. Each side appears as a whole User and
 * as a bare id, and all four are marked `readOnly`.
 */
import { date, int, type Of, readOnly, record, text } from './record'
import { User } from './user'

export const Transactions = record({
  id: int,
  accountNumber: text,
  bankAccountHolderName: text,
  bankName: text,
  amount: int,
  tradingCode: text,
  tradingContent: text,
  otpCode: int,
  type: int,
  status: int,
  createdAt: date,
  updatedAt: date,
  typeCoin: int,
  fromUser: readOnly(User),
  toUser: readOnly(User),
  fromUserId: readOnly(int),
  toUserId: readOnly(int),
})
export interface Transactions extends Of<typeof Transactions> {}
