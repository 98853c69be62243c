/*
 * Maps a room request built from the shared listing fields. Keys are written in the order of
 * declaration, so moving a spread changes the order of the body.
 */
import { amenities, areaIds, moreAmenities } from './listing'
import { int, type Of, readOnly, real, record, text } from './record'
import { User } from './user'

export const FindFastMotel = record({
  name: text,
  id: int,
  note: text,
  ...areaIds,
  status: int,
  addressDetail: text,
  phoneNumber: text,
  price: real,
  capacity: int,
  ...moreAmenities,
  ...amenities,
  provinceName: readOnly(text),
  wardsName: readOnly(text),
  districtName: readOnly(text),
  user: readOnly(User),
})
export interface FindFastMotel extends Of<typeof FindFastMotel> {}
