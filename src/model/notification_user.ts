/*
 * Maps a user's notification; type and referencesValue are texts here, so a number in either fails
 * the read.
 */
import { bool, date, int, type Of, record, text } from './record'

export const NotificationUser = record({
  id: int,
  content: text,
  title: text,
  type: text,
  referencesValue: text,
  unread: bool,
  createdAt: date,
  storeId: int,
  updatedAt: date,
})
export interface NotificationUser extends Of<typeof NotificationUser> {}
