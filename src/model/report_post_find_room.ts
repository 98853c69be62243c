/*
 * Maps a report about a room request. Neither user nor moPostFindMotel is read-only, so a save
 * writes both nested records too.
 */
import { PostFindRoom } from './post_find_room'
import { date, int, type Of, record, text } from './record'
import { User } from './user'

export const ReportPostFindRoom = record({
  reason: text,
  description: text,
  moPostFindMotelId: int,
  status: int,
  userId: int,
  updatedAt: date,
  createdAt: date,
  id: int,
  user: User,
  moPostFindMotel: PostFindRoom,
})
export interface ReportPostFindRoom extends Of<typeof ReportPostFindRoom> {}
