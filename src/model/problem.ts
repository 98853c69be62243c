/*
 * Maps a reported problem with a room. Reading fills the id, creation date, user and room, but a
 * save leaves those four out, so its body does not say which problem it belongs to.
 */
import { MotelRoom } from './motel_room'
import { date, int, list, type Of, readOnly, record, text } from './record'
import { User } from './user'

export const Problem = record({
  userId: int,
  motelId: int,
  reason: text,
  describeProblem: text,
  status: int,
  severity: int,
  images: list(text),
  nameStatus: text,
  linkVideo: text,
  nameSeverity: text,
  id: readOnly(int),
  createdAt: readOnly(date),
  user: readOnly(User),
  motel: readOnly(MotelRoom),
})
export interface Problem extends Of<typeof Problem> {}
