/*
 * Maps a user's withdrawal request; note and adminId accept any value, and the nested user is read
 * but not sent back.
 */
import { any, date, int, type Of, readOnly, real, record } from './record'
import { User } from './user'

export const RequestWithdrawals = record({
  id: int,
  userId: int,
  amountMoney: real,
  status: int,
  note: any,
  dateWithdrawalApproved: date,
  createdAt: date,
  updatedAt: date,
  adminId: any,
  user: readOnly(User),
})
export interface RequestWithdrawals extends Of<typeof RequestWithdrawals> {}
