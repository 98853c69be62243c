/*
 * Reads a login session and pages of `UserKyc`. A session that lacks one of its four required
 * dates is refused as a whole, so whoever holds one can rely on them.
 */
import { date, int, type Of, record, required, text } from '~/model/record'
import { User } from '~/model/user'
import { UserKyc } from '~/model/user_kyc'
import { dataOf, loosePageOf } from '../reply'

export const DataLogin = record({
  id: int,
  token: text,
  refreshToken: text,
  tokenExpried: required(date),
  refreshTokenExpried: required(date),
  userId: int,
  createdAt: required(date),
  updatedAt: required(date),
  user: User,
})
export interface DataLogin extends Of<typeof DataLogin> {}

export const LoginResponse = dataOf(required(DataLogin))
export const AllUsersKycRes = loosePageOf(UserKyc)
