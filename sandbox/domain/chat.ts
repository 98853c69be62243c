import { accept, fields } from '../engine/fields'
import { refuse } from '../engine/refusal'
import { type Call, main, page, Reply } from '../engine/router'
import { admin, mayHandle, member, own } from '../engine/session'
import { type Row, store } from '../engine/store'
import { boxesBelow, boxOf, everyBox, messagesOf, pinned, send, showBox, showMessage, takeBack, watched } from './conversations'
import { matcher } from './listing'
import { person } from './people'
import { visible } from './posts'

main.get('user/community/person_chat', member, call => boxesBelow(call, call.user))
main.get('user/community/person_chat/admin_my_host', member, ({ user, query }) => {
  const { helper, hosts } = pinned(user)
  const meets = matcher(query.search)
  const boxes = (people: Row[]) =>
    people.filter(({ name, phone_number }) => meets(name, phone_number)).map(other => showBox(boxOf(user.id, other.id)))
  return { admin_helper: boxes(helper), my_host: boxes(hosts) }
})
// The app asks for it when the conversation closes: what arrived live until then has been read.
main.get('user/community/person_chat/{id}', member, ({ id, user }) => {
  const box = own(store.conversations, id, user)
  box.seen = true
  return showBox(box)
})

/** Clears a conversation away for one side; administrators do so for the account that they name. */
main.delete('user/person_chat/{userId}', member, ({ id, user, query }) => {
  const ownerId = query.user_id === undefined ? user.id : Number(query.user_id)
  if (ownerId !== user.id && !mayHandle(user, store.messages)) refuse('Bạn không có quyền thực hiện thao tác này')
  for (const message of messagesOf(ownerId, id)) message.hidden_for.push(ownerId)
  const known = store.conversations.first(row => row.user_id === ownerId && row.vs_user_id === id)
  if (known) store.conversations.remove(known)
})

/** The messages between two people, as the first sees them. */
function thread(call: Call, userId: number, otherId: number) {
  const to_user = person(otherId) ?? refuse('Không tìm thấy người dùng', 404)
  return new Reply({ data: page(call, messagesOf(userId, otherId), message => showMessage(message, userId)), to_user })
}
main.get('user/community/person_chat/{userId}/messages', member, call => {
  const shown = thread(call, call.user.id, call.id)
  if (call.page === 1) boxOf(call.user.id, call.id).seen = true
  return shown
})

const message = fields({ text: 'content id', texts: 'images' })
main.post('user/community/person_chat/{userId}/messages', member, ({ id, user, body }) => {
  const other = store.users.find(id)
  if (other === user) refuse('Không thể nhắn tin cho chính mình')
  const { content = '', id: key, images = null } = accept(body, message)
  const posts: Row[] = [body.list_mo_post_id ?? []].flat().map(postId => visible(store.posts.find(postId), user))
  if (!content.trim() && !images?.length && !posts.length) refuse('Chưa nhập tin nhắn')
  // A message that is sent again after a lost reply is there already.
  const known = key && store.messages.first(row => row.key === key && row.user_id === user.id)
  return showMessage(known || send(user, other, { content, key, images, posts }), user.id)
})
// The app has no button for it, but other clients of the service do, and it must follow.
main.delete('user/community/person_chat/{userId}/messages/{key}', member, ({ id, user, path }) => {
  const sent = messagesOf(user.id, id).find(row => row.user_id === user.id && (row.key ?? String(row.id)) === path.key)
  takeBack(sent ?? refuse('Không tìm thấy tin nhắn', 404))
})

// An administrator reads along with one account; the request for its messages names only the other person.
const reader = admin(...store.messages.rights)
main.get('admin/person_chat/{userId}', reader, call => {
  watched.set(call.user.id, store.users.find(call.id).id)
  return everyBox(call, call.id)
})
main.get('admin/person_chat/{userId}/messages', reader, call =>
  thread(call, watched.get(call.user.id) ?? refuse('Chưa chọn tài khoản'), call.id),
)
