/*
 * Maps a room, from the shared listing fields plus its own. The wire key mo_services feeds two
 * fields: moServices, which is only read, and moServicesReq, which is read and written. Each
 * converts the key separately, so editing one list leaves the other unchanged.
 */
import { Furniture } from './furniture'
import { areaNames, moreAmenities, place, prices } from './listing'
import { bool, date, int, list, named, type Of, readOnly, real, record, text } from './record'
import { charges } from './service'
import { User } from './user'

/**
 * Utility prices accept fractions here because prices is given real; an electric_money of 3.5 is
 * read, where Tower refuses it.
 */
export const MotelRoom = record({
  id: int,
  userId: int,
  type: int,
  status: int,
  accuracy: int,
  images: list(text),
  phoneNumber: text,
  title: text,
  description: text,
  motelName: text,
  capacity: int,
  sex: int,
  area: int,
  ...prices(real),
  ...areaNames,
  moServices: readOnly(charges),
  moServicesReq: named('mo_services', charges),
  ...place,
  createdAt: date,
  updatedAt: date,
  numberFloor: int,
  quantityVehicleParked: int,
  ...moreAmenities,
  hasPost: bool,
  furniture: list(Furniture),
  hasCollaborator: bool,
  towerId: int,
  videoLink: text,
  isRoomHidden: bool,
  host: readOnly(User),
  hasContract: readOnly(bool),
  adminVerified: readOnly(bool),
  towerName: readOnly(text),
  isSupportManageMotel: readOnly(bool),
})
export interface MotelRoom extends Of<typeof MotelRoom> {}
