/*
 * Maps a help category; its posts stay raw JSON, so their keys keep the wire's spelling and their
 * contents are unchecked.
 */
import { any, bool, date, int, list, type Of, record, text } from './record'

export const CategoryHelpPost = record({
  id: int,
  isShow: bool,
  imageUrl: text,
  title: text,
  description: any,
  createdAt: date,
  updatedAt: date,
  helpPosts: list(any),
})
export interface CategoryHelpPost extends Of<typeof CategoryHelpPost> {}
