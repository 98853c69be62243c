import { accept, fields } from '../engine/fields'
import { admins, emitTo, push } from '../engine/live'
import { refuse } from '../engine/refusal'
import { type Call, main, page, Reply } from '../engine/router'
import { admin, member, own } from '../engine/session'
import { type Row, store } from '../engine/store'
import { leadFrom, recordLead } from './leads'
import { matcher } from './listing'
import { person } from './people'
import { showPost, visible } from './posts'
import { rents } from './tenancy'

/** Both sides of a conversation have a row of their own; it is made when it is first needed. */
function box(userId: number, otherId: number): Row {
  const known = store.conversations.first(row => row.user_id === userId && row.vs_user_id === otherId)
  return (
    known ??
    store.conversations.add({
      user_id: userId,
      vs_user_id: otherId,
      last_mess: '',
      seen: true,
      last_list_mo_post_id: [],
      is_my_last_message: 0,
    })
  )
}
const showBox = (row: Row) => ({
  ...row,
  to_user: person(row.vs_user_id),
  is_my_renter: rents(store.users.recall(row.vs_user_id)!, store.users.recall(row.user_id)!),
})

/** The people whose conversations stand above the list, also before the first message. */
function pinned(user: Row) {
  const helper = user.is_admin ? [] : admins(store.messages).slice(-1)
  const hosts = store.users.all(other => other !== user && rents(user, other))
  return { helper, hosts }
}

const conversations = (userId: number, except: Row[], search?: string) => {
  const meets = matcher(search)
  return store.conversations
    .all(row => row.user_id === userId && row.last_message_id !== undefined && !except.some(({ id }) => id === row.vs_user_id))
    .filter(row => meets(person(row.vs_user_id)?.name, person(row.vs_user_id)?.phone_number))
    .sort((one, other) => other.last_message_id - one.last_message_id)
}

main.get('user/community/person_chat', member, call => {
  const { helper, hosts } = pinned(call.user)
  return page(call, conversations(call.user.id, [...helper, ...hosts], call.query.search), showBox)
})
main.get('user/community/person_chat/admin_my_host', member, ({ user, query }) => {
  const { helper, hosts } = pinned(user)
  const meets = matcher(query.search)
  const boxes = (people: Row[]) =>
    people.filter(({ name, phone_number }) => meets(name, phone_number)).map(other => showBox(box(user.id, other.id)))
  return { admin_helper: boxes(helper), my_host: boxes(hosts) }
})
main.get('user/community/person_chat/{id}', member, ({ id, user }) => showBox(own(store.conversations, id, user)))

main.delete('user/person_chat/{id}', member, ({ id, user }) => {
  for (const message of messagesOf(user.id, id)) message.hidden_for.push(user.id)
  const known = store.conversations.first(row => row.user_id === user.id && row.vs_user_id === id)
  if (known) store.conversations.remove(known)
})

const messagesOf = (userId: number, otherId: number) =>
  store.messages.all(
    message =>
      !message.hidden_for.includes(userId) &&
      ((message.user_id === userId && message.vs_user_id === otherId) ||
        (message.user_id === otherId && message.vs_user_id === userId)),
  )
const showMessage = (message: Row, readerId: number) => {
  const { key, list_mo_post_id, hidden_for: _, ...shown } = message
  const isSender = message.user_id === readerId
  return {
    ...shown,
    id: key ?? String(message.id),
    is_sender: isSender,
    vs_user: person(isSender ? message.vs_user_id : message.user_id),
    mo_posts: list_mo_post_id.flatMap((id: number) => store.posts.get(id) ?? []).map((post: Row) => showPost(post, null)),
  }
}

/** The messages between two people, as the first sees them. */
function thread(call: Call, userId: number, otherId: number) {
  const to_user = person(otherId) ?? refuse('Không tìm thấy người dùng', 404)
  return new Reply({ data: page(call, messagesOf(userId, otherId), message => showMessage(message, userId)), to_user })
}
main.get('user/community/person_chat/{id}/messages', member, call => {
  const shown = thread(call, call.user.id, call.id)
  if (call.page === 1) box(call.user.id, call.id).seen = true
  return shown
})

const message = fields({ text: 'content id', texts: 'images' })
main.post('user/community/person_chat/{id}/messages', member, ({ id, user, body }) => {
  const other = store.users.find(id)
  if (other === user) refuse('Không thể nhắn tin cho chính mình')
  const { content = '', id: key, images = null } = accept(body, message)
  const posts: Row[] = [body.list_mo_post_id ?? []].flat().map(postId => visible(store.posts.find(postId), user))
  if (!content.trim() && !images?.length && !posts.length) refuse('Chưa nhập tin nhắn')
  // A message that is sent again after a lost reply is there already.
  const known = key && store.messages.first(row => row.key === key && row.user_id === user.id)
  return showMessage(known || send(user, other, { content, key, images, posts }), user.id)
})

interface Letter {
  content: string
  key?: string
  images?: string[] | null
  posts?: Row[]
}
export function send(sender: Row, receiver: Row, { content, key, images = null, posts = [] }: Letter) {
  const list_mo_post_id = posts.map(({ id }) => id)
  const made = store.messages.add({
    user_id: sender.id,
    vs_user_id: receiver.id,
    content,
    key,
    images,
    list_mo_post_id,
    type: 0,
    hidden_for: [],
  })
  const preview = content || (images ? 'Đã gửi một ảnh' : '')
  const last = { last_mess: preview, last_list_mo_post_id: list_mo_post_id, last_message_id: made.id }
  store.conversations.set(box(sender.id, receiver.id), { ...last, seen: true, is_my_last_message: 1 })
  store.conversations.set(box(receiver.id, sender.id), { ...last, seen: false, is_my_last_message: 0 })
  for (const post of posts) if (post.user_id === receiver.id) recordLead(sender, post, leadFrom.message)

  emitTo(receiver.id, `chat:message_from_user_to_user:${sender.id}:${receiver.id}`, showMessage(made, receiver.id))
  for (const { id } of [sender, receiver]) {
    const rows = conversations(id, [])
    emitTo(id, `chat:message_list_person:${id}`, {
      current_page: 1,
      data: rows.slice(0, 20).map(showBox),
      next_page_url: null,
      total: rows.length,
    })
  }
  push(receiver.id, { type: 'NEW_MESSAGE', title: sender.name, content: preview || 'Tin phòng đính kèm', value: sender.id })
  return made
}

// An administrator reads along with one account; the request for its messages names only the other person.
const watched = new Map<number, number>()
main.get('admin/person_chat/{id}', admin(...store.messages.rights), call => {
  watched.set(call.user.id, store.users.find(call.id).id)
  return page(call, conversations(call.id, [], call.query.search), showBox)
})
main.get('admin/person_chat/{id}/messages', admin(...store.messages.rights), call =>
  thread(call, watched.get(call.user.id) ?? call.user.id, call.id),
)
