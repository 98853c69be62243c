/*
 * Maps a renter with the terms they expect and, from replies, their user, bills, room and
 * contracts; those five nested fields are not written. Contract's module imports this one in turn,
 * so it is reached through later, which looks it up only when a value is converted.
 */
import { Bill } from './bill'
import { Contract } from './contract'
import { MotelRoom } from './motel_room'
import { bool, date, int, later, list, type Of, orEmpty, readOnly, real, record, text } from './record'
import { User } from './user'

/**
 * A missing contractActive reads as null, but missing bill and contract read as empty lists.
 */
export const Renter = record({
  id: int,
  userId: int,
  name: text,
  isRepresent: bool,
  phoneNumber: text,
  email: text,
  cmndNumber: text,
  cmndFrontImageUrl: text,
  cmndBackImageUrl: text,
  address: text,
  imageUrl: text,
  nameTowerExpected: text,
  nameMotelExpected: text,
  priceExpected: real,
  depositExpected: real,
  estimateRentalPeriod: text,
  estimateRentalDate: date,
  hasContract: bool,
  motelName: text,
  towerId: int,
  motelId: int,
  user: readOnly(User),
  bill: readOnly(orEmpty(list(Bill))),
  contract: readOnly(orEmpty(list(later(() => Contract)))),
  motel: readOnly(MotelRoom),
  contractActive: readOnly(later(() => Contract)),
})
export interface Renter extends Of<typeof Renter> {}
