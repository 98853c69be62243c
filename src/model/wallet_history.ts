/*
 * Describes one entry in a collaborator's wallet history: amounts as integers, a title and
 * description, and the two users of a referral, marked `readOnly`.
 */
import { bool, date, int, type Of, readOnly, record, text } from './record'
import { User } from './user'

export const WalletHistory = record({
  id: int,
  eWalletCollaboratorId: int,
  balanceOrigin: int,
  moneyChange: int,
  accountBalanceChanged: int,
  title: text,
  description: text,
  createdAt: date,
  updatedAt: date,
  typeMoneyFrom: int,
  userReferral: readOnly(User),
  userReferred: readOnly(User),
  takeOutMoney: readOnly(bool),
})
export interface WalletHistory extends Of<typeof WalletHistory> {}
