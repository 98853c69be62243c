/*
 * Maps a rental contract. Replies fill moServices, while a save sends moServicesReq under the same
 * wire key, mo_services. Since moServicesReq is not read, it is null after reading, and a save
 * sends null unless services were put there.
 */
import { Furniture } from './furniture'
import { MotelRoom } from './motel_room'
import { date, type Field, int, later, list, named, type Of, orEmpty, readOnly, real, record, text, writeOnly } from './record'
import { Renter } from './renter'
import { charges } from './service'
import { Tower } from './tower'
import { User } from './user'

// Renters and contracts hold each other, so one of the two types has to be written out.
const renters: Field<Renter[]> = orEmpty(list(later(() => Renter)))

/**
 * Renter is looked up on use, through later, because its module imports this one as well and may
 * not have defined Renter yet while this one loads.
 */
export const Contract = record({
  rentalAgent: text,
  motelId: int,
  rentFrom: date,
  rentTo: date,
  payStart: date,
  paymentSpace: int,
  money: real,
  note: text,
  depositMoney: real,
  images: list(text),
  status: int,
  moServices: readOnly(charges),
  moServicesReq: writeOnly(named('mo_services', charges)),
  listRenter: renters,
  furniture: list(Furniture),
  towerId: int,
  cmndNumber: text,
  cmndFrontImageUrl: text,
  cmndBackImageUrl: text,
  id: readOnly(int),
  motel: readOnly(MotelRoom),
  tower: readOnly(Tower),
  host: readOnly(User),
  imagesDeposit: readOnly(list(text)),
})
export interface Contract extends Of<typeof Contract> {}
