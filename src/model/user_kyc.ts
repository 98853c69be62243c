/*
 * Describes the identity details of a user. Each field also stands in `User` with the same kind,
 * but the tables are separate: change both together.
 */
import { date, int, type Of, record, text } from './record'

export const UserKyc = record({
  id: int,
  name: text,
  userName: text,
  phoneNumber: text,
  dateOfBirth: date,
  avatarImage: text,
  kycStatus: int,
  sex: int,
  cmndNumber: text,
  cmndFrontImageUrl: text,
  cmndBackImageUrl: text,
  faceImage: text,
  permanentAddress: text,
  email: text,
})
export interface UserKyc extends Of<typeof UserKyc> {}
