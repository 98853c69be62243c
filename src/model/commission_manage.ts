/*
 * Maps a commission and the users involved. A missing imagesHostPaid reads as an empty list, yet a
 * new record holds null there. On a save, host and moPost are written through their own types,
 * while user and userReferral are left out.
 */
import { MotelPost } from './motel_post'
import { any, date, int, list, type Of, orEmpty, readOnly, real, record, text } from './record'
import { User } from './user'

export const CommissionManage = record({
  id: int,
  userId: int,
  userReferralId: int,
  contractId: int,
  motelId: int,
  dateReferSuccess: date,
  moneyCommissionAdmin: real,
  moneyCommissionUser: real,
  description: any,
  status: int,
  firstReceiveCommission: int,
  createdAt: date,
  updatedAt: date,
  host: User,
  moPost: MotelPost,
  imagesHostPaid: orEmpty(list(text)),
  statusCommissionCollaborator: int,
  user: readOnly(User),
  userReferral: readOnly(User),
})
export interface CommissionManage extends Of<typeof CommissionManage> {}
