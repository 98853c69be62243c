/*
 * Describes a user's account: identity, bank details, ranks, balances and counters, with smaller
 * records nested in it. The two small ones are declared first because `User` takes them as values
 * while the module loads; moved below it, they would fail as not yet initialised.
 */
import { Decentralization } from './decentralization'
import { bool, date, int, list, type Of, readOnly, real, record, text, writtenAs } from './record'

export const MotelRented = record({
  motelName: text,
  provinceName: text,
  districtName: text,
  wardsName: text,
  addressDetail: text,
  province: int,
  wards: int,
  district: int,
})
export interface MotelRented extends Of<typeof MotelRented> {}

export const EWalletCollaborator = record({ accountBalance: real })
export interface EWalletCollaborator extends Of<typeof EWalletCollaborator> {}

/**
 * The outside name of `ranked` is `rank`. The two `VerifiedAt` fields are plain text, unlike
 * `createdAt`, so they can't be handled as dates without parsing. Fields under `readOnly` stand
 * together at the end.
 */
export const User = record({
  id: int,
  areaCode: text,
  phoneNumber: text,
  hasPost: bool,
  phoneVerifiedAt: text,
  email: text,
  emailVerifiedAt: text,
  name: text,
  dateOfBirth: date,
  avatarImage: text,
  sex: int,
  status: int,
  isHost: bool,
  permission: int,
  createdAt: date,
  updatedAt: date,
  isAdmin: bool,
  ranked: writtenAs('rank', int),
  rankName: text,
  accountRank: int,
  hostRank: int,
  accountRankName: text,
  hostRankName: text,
  referralCode: text,
  hasReferralCode: bool,
  balanceAccount: real,
  cmndNumber: text,
  cmndFrontImageUrl: text,
  cmndBackImageUrl: text,
  bankAccountNumber: text,
  bankAccountName: text,
  bankName: text,
  totalPostFindMotel: int,
  totalPostRoommate: int,
  goldenCoin: real,
  silverCoin: real,
  kycStatus: int,
  permanentAddress: text,
  userName: text,
  faceImage: text,
  reason: text,
  totalPost: readOnly(int),
  listMotelRented: readOnly(list(MotelRented)),
  avgMinutesResolvedProblem: readOnly(int),
  systemPermission: readOnly(Decentralization),
  eWalletCollaborator: readOnly(EWalletCollaborator),
  selfReferralCode: readOnly(text),
})
export interface User extends Of<typeof User> {}
