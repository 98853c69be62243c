/*
 * Maps a report about a post. The ids of renters' posts and the nested user and post are only
 * read; a save names the post by moPostId.
 */
import { MotelPost } from './motel_post'
import { date, int, type Of, readOnly, record, text } from './record'
import { User } from './user'

export const ReportPostViolation = record({
  id: int,
  moPostId: int,
  // Where it is about a post of a renter.
  moPostFindMotelId: readOnly(int),
  moPostRoommateId: readOnly(int),
  reason: text,
  description: text,
  userId: int,
  createdAt: date,
  updatedAt: date,
  user: readOnly(User),
  moPost: readOnly(MotelPost),
})
export interface ReportPostViolation extends Of<typeof ReportPostViolation> {}
