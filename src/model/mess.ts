/*
 * Maps a chat message. Its id is held as text whatever kind arrives, so 57 becomes '57', and it is
 * written as text too.
 */
import { MotelPost } from './motel_post'
import { asText, bool, date, int, list, type Of, orEmpty, record, text } from './record'
import { User } from './user'

export const Mess = record({
  id: asText,
  userId: int,
  vsUserId: int,
  vsUser: User,
  moPosts: orEmpty(list(MotelPost)),
  isSender: bool,
  content: text,
  type: int,
  createdAt: date,
  images: list(text),
})
export interface Mess extends Of<typeof Mess> {}
