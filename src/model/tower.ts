/*
 * Describes a rental building by joining its own fields with groups shared through the listing
 * module, and nests its furniture, charges and rooms as records of their own.
 */
import { Furniture } from './furniture'
import { areaNames, interior, place, prices } from './listing'
import { MotelRoom } from './motel_room'
import { bool, date, full, int, list, type Of, orEmpty, readOnly, record, text } from './record'
import { charges } from './service'

/**
 * The spreads merge into one table, so a field added here under a name that a spread already
 * brings would silently replace it or be replaced, whichever stands later.
 */
export const Tower = record({
  id: int,
  userId: int,
  type: int,
  status: int,
  accuracy: int,
  phoneNumber: text,
  description: text,
  towerName: text,
  capacity: int,
  sex: int,
  area: int,
  ...prices(int),
  ...areaNames,
  ...place,
  ...interior,
  hasMirror: bool,
  hasCeilingFans: bool,
  images: full(list(text)),
  adminVerified: bool,
  hasPost: bool,
  numberFloor: int,
  quantityVehicleParked: int,
  hasSofa: bool,
  hasContract: bool,
  furniture: full(list(Furniture)),
  percentCommission: int,
  percentCommissionCollaborator: int,
  moneyCommissionAdmin: int,
  moneyCommissionUser: int,
  createdAt: date,
  updatedAt: date,
  towerService: orEmpty(charges),
  videoLink: text,
  motel: orEmpty(list(MotelRoom)),
  isSupportManageTower: readOnly(bool),
  totalEmptyMotel: readOnly(int),
  totalMotel: readOnly(int),
})
export interface Tower extends Of<typeof Tower> {}
