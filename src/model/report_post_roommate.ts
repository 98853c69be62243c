/*
 * Maps a report about a roommate post; a save writes the nested user along with userId, and unset
 * fields go out as null.
 */
import { PostRoommate } from './post_roommate'
import { date, int, type Of, record, text } from './record'
import { User } from './user'

export const ReportPostRoommate = record({
  reason: text,
  description: text,
  moPostRoommateId: int,
  status: int,
  userId: int,
  updatedAt: date,
  createdAt: date,
  id: int,
  user: User,
  moPostFindMotel: PostRoommate,
})
export interface ReportPostRoommate extends Of<typeof ReportPostRoommate> {}
