/*
 * Lists a user's notifications with the number of unread ones, marks them read together or singly,
 * and hands uploaded images and videos to `keepFile`.
 */
import { keepFile } from '../engine/files'
import { main, page } from '../engine/router'
import { member, own } from '../engine/session'
import { type Row, store } from '../engine/store'

const unreadOf = (user: Row) => store.notifications.all(note => note.user_id === user.id && note.unread)

main.get('user/notifications_history', member, call => ({
  total_unread: unreadOf(call.user).length,
  list_notification: page(
    call,
    store.notifications.all(note => note.user_id === call.user.id),
  ),
}))
main.post('user/notifications_history', member, ({ user }) => {
  // The notes are changed in place, and those already read are not visited.
  for (const note of unreadOf(user)) note.unread = false
})
main.post('user/notifications_history/{id}', member, ({ id, user }) => {
  own(store.notifications, id, user).unread = false
})

main.post('user/images', member, ({ body }) => keepFile(body, 'image'))
main.post('user/videos', member, ({ body }) => keepFile(body, 'video'))
