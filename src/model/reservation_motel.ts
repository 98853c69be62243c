/*
 * Maps a reservation for a post, with the area both as ids and as names. Both forms are sent; only
 * the nested user and post stay behind.
 */
import { areaIds, areaNames } from './listing'
import { MotelPost } from './motel_post'
import { int, type Of, readOnly, record, text } from './record'
import { User } from './user'

export const ReservationMotel = record({
  moPostId: int,
  hostId: int,
  name: text,
  phoneNumber: text,
  status: int,
  ...areaIds,
  note: text,
  ...areaNames,
  addressDetail: text,
  id: int,
  user: readOnly(User),
  moPost: readOnly(MotelPost),
})
export interface ReservationMotel extends Of<typeof ReservationMotel> {}
