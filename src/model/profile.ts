/*
 * Maps a user's own details; the id is read but not written, and password accepts a value of any
 * kind.
 */
import { areaIds } from './listing'
import { any, bool, int, type Of, readOnly, record, text } from './record'

export const Profile = record({
  name: text,
  phoneNumber: text,
  password: any,
  email: text,
  addressDetail: text,
  ...areaIds,
  avatarImage: text,
  sex: int,
  isCompany: bool,
  taxCode: text,
  id: readOnly(int),
})
export interface Profile extends Of<typeof Profile> {}
