/*
 * Maps a conversation between two users; a reply without post ids gives an empty list, and the
 * four read-only fields are not sent.
 */
import { bool, date, int, list, type Of, orEmpty, readOnly, record, text } from './record'
import { User } from './user'

export const BoxChat = record({
  id: int,
  userId: int,
  vsUserId: int,
  lastMess: text,
  seen: bool,
  toUser: User,
  updatedAt: readOnly(date),
  lastListMoPostId: readOnly(orEmpty(list(int))),
  isMyRenter: readOnly(bool),
  isMyLastMessage: readOnly(int),
})
export interface BoxChat extends Of<typeof BoxChat> {}
