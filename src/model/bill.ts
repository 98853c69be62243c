/*
 * Maps a bill with its amounts and charges. The room, the host and the closed services come nested
 * in replies but are left out of a save, so changing them on a bill has no effect there.
 */
import { MotelRoom } from './motel_room'
import { any, date, int, list, type Of, readOnly, real, record, text } from './record'
import { charges, Service } from './service'
import { User } from './user'

/**
 * Items are whole Service records and keep their id and total, which the copies in a bill's
 * moServices hold as null.
 */
export const ServiceClose = record({ id: int, serviceCloseItems: list(Service) })
export interface ServiceClose extends Of<typeof ServiceClose> {}

export const Bill = record({
  id: int,
  motelId: int,
  contractId: int,
  status: int,
  datePayment: date,
  totalMoneyMotel: real,
  totalMoneyService: real,
  totalFinal: real,
  discount: real,
  createdAt: date,
  updatedAt: date,
  serviceCloseId: int,
  depositMoney: int,
  images: list(text),
  moServices: charges,
  content: text,
  note: text,
  typeBill: any,
  totalMoneyBeforePaidByDeposit: real,
  totalMoneyHasPaidByDeposit: real,
  hasUseDeposit: any,
  motel: readOnly(MotelRoom),
  serviceClose: readOnly(ServiceClose),
  host: readOnly(User),
})
export interface Bill extends Of<typeof Bill> {}
