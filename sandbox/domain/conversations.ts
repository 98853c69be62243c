/*
 * Keeps private conversations and tells the people concerned about them live. Messages are stored
 * once, while each side has its own conversation row with a summary of the newest message. Sending
 * stores the message, renews both rows and then emits the message and the lists built from those
 * rows, so that order matters. Administrators who read along with an account get the same events
 * from that account's point of view. Pinned conversations are kept apart from the paged list below
 * them.
 */
import { admins, emitTo, push } from '../engine/live'
import { type Call, page } from '../engine/router'
import { mayHandle } from '../engine/session'
import { moment, type Row, store } from '../engine/store'
import { leadFrom, recordLead } from './leads'
import { matcher } from './listing'
import { person } from './people'
import { showPost } from './posts'
import { rents } from './tenancy'

/**
 * The state of a conversation without messages. An undefined last_message_id is what keeps such a
 * row out of the lists.
 */
const empty = { last_mess: '', last_list_mo_post_id: [], last_message_id: undefined, is_my_last_message: 0, seen: true }
/** Both sides of a conversation have a row of their own; it is made when it is first needed. */
export function boxOf(userId: number, otherId: number): Row {
  const known = store.conversations.first(row => row.user_id === userId && row.vs_user_id === otherId)
  return known ?? store.conversations.add({ user_id: userId, vs_user_id: otherId, ...empty })
}
/**
 * rents takes the renter first and the host second: here it asks whether the other person rents
 * from the owner of the row, while pinned asks the reverse.
 */
export const showBox = (row: Row) => ({
  ...row,
  to_user: person(row.vs_user_id),
  is_my_renter: rents(store.users.recall(row.vs_user_id)!, store.users.recall(row.user_id)!),
})

/** The people whose conversations stand above the list, also before the first message. */
export function pinned(user: Row) {
  // The slice gives a list of one, or an empty list if no administrator handles messages, so
  // nothing has to be checked for absence.
  const helper = user.is_admin ? [] : admins(store.messages).slice(-1)
  const hosts = store.users.all(other => other !== user && rents(user, other))
  return { helper, hosts }
}
const pinnedIds = (user: Row) =>
  Object.values(pinned(user))
    .flat()
    .map(({ id }) => id)

/**
 * Sorted by the id of the last message, highest first, so 12 stands before 9. The time would be
 * less reliable, as a caller of send may set created_at itself.
 */
const boxesOf = (userId: number, search?: string) => {
  const meets = matcher(search)
  return store.conversations
    .all(row => row.user_id === userId && row.last_message_id !== undefined)
    .filter(({ vs_user_id }) => {
      const other = store.users.recall(vs_user_id)
      return meets(other?.name, other?.phone_number)
    })
    .sort((one, other) => other.last_message_id - one.last_message_id)
}
/**
 * Lets the lists be paged outside a request, where there is no query.
 */
type Asked = Pick<Call, 'page' | 'pageUrl'> & { query?: Call['query'] }
/** All conversations of an account, as administrators read along. */
export const everyBox = (call: Asked, userId: number) => page(call, boxesOf(userId, call.query?.search), showBox)
/** Those that go on under the pinned ones. */
export function boxesBelow(call: Asked, user: Row) {
  // The pinned ones are taken out before paging, so they neither shorten a page nor count in it.
  const above = new Set(pinnedIds(user))
  const rows = boxesOf(user.id, call.query?.search).filter(row => !above.has(row.vs_user_id))
  return page(call, rows, showBox)
}

/**
 * Takes both directions between the two accounts. A message hidden for userId is still found when
 * the other side asks.
 */
export const messagesOf = (userId: number, otherId: number) =>
  store.messages.all(
    message =>
      !message.hidden_for.includes(userId) &&
      ((message.user_id === userId && message.vs_user_id === otherId) ||
        (message.user_id === otherId && message.vs_user_id === userId)),
  )
/**
 * readerId decides who counts as the sender and who is shown as the other person. For an
 * administrator reading along it is the watched account's id, not the administrator's own. The id
 * in the reply is the message's key if it has one, otherwise its number as text.
 */
export const showMessage = (message: Row, readerId: number) => {
  const { key, list_mo_post_id, hidden_for: _, ...shown } = message
  const isSender = message.user_id === readerId
  return {
    ...shown,
    id: key ?? String(message.id),
    is_sender: isSender,
    vs_user: person(isSender ? message.vs_user_id : message.user_id),
    mo_posts: list_mo_post_id.map((id: number) => showPost(store.posts.recall(id)!, null)),
  }
}

const textOf = ({ content, images }: Row) => content || (images ? 'Đã gửi một ảnh' : '')
/** A conversation shows its newest message. */
function renew(userId: number, otherId: number, more = {}) {
  // Relies on the store giving the newest message first. With no message left, the row falls back
  // to the empty state.
  const [newest] = messagesOf(userId, otherId)
  const last = newest && {
    last_mess: textOf(newest),
    last_list_mo_post_id: newest.list_mo_post_id,
    last_message_id: newest.id,
    is_my_last_message: Number(newest.user_id === userId),
    updated_at: newest.created_at,
  }
  // more is applied last so that send can set seen. When a message is taken back without it, seen
  // stays as it was, unless no messages remain and the empty state sets it to true.
  Object.assign(boxOf(userId, otherId), last ?? empty, more)
}

/** The account that each administrator reads along with. */
export const watched = new Map<number, number>()
const readersOf = (userId: number) =>
  [...watched].flatMap(([adminId, accountId]) => {
    // The right is checked at each event, so an administrator who has lost it gets nothing
    // although the entry in watched remains.
    const reader = store.users.get(adminId)
    return accountId === userId && reader && mayHandle(reader, store.messages) ? adminId : []
  })

/**
 * Stands in for a request for page 1: with the path admin/person_chat/7, the link to page 2 is
 * admin/person_chat/7?page=2.
 */
const first = (path: string): Asked => ({ page: 1, pageUrl: next => `${path}?page=${next}` })
/** Lists arrive as they are asked for, so that the next page goes on from there; a pinned conversation that changed leads them. */
function tellList(userId: number, otherId: number) {
  const event = `chat:message_list_person:${userId}`
  emitTo(userId, event, () => {
    const user = store.users.recall(userId)!
    const list = boxesBelow(first('user/community/person_chat'), user)
    // boxesBelow leaves pinned conversations out, so a change in one would not show unless it is
    // put in front here.
    const changed = pinnedIds(user).includes(otherId) ? [showBox(boxOf(userId, otherId))] : []
    return { ...list, data: [...changed, ...list.data] }
  })
  for (const reader of readersOf(userId))
    if (reader !== userId) emitTo(reader, event, () => everyBox(first(`admin/person_chat/${userId}`), userId))
}
function tellMessage(message: Row, fromId: number, toId: number) {
  const event = `chat:message_from_user_to_user:${fromId}:${toId}`
  emitTo(toId, event, () => showMessage(message, toId))
  // Readers of either side are told, each from the side they watch. The receiver is skipped
  // because the line above has already told them.
  for (const accountId of [fromId, toId])
    for (const reader of readersOf(accountId)) if (reader !== toId) emitTo(reader, event, () => showMessage(message, accountId))
}

interface Letter {
  content: string
  key?: string
  images?: string[] | null
  posts?: Row[]
  created_at?: string
}
export function send(sender: Row, receiver: Row, { content, key, images = null, posts = [], created_at = moment() }: Letter) {
  const list_mo_post_id = posts.map(({ id }) => id)
  const people = { user_id: sender.id, vs_user_id: receiver.id }
  const made = store.messages.add({ ...people, content, key, images, list_mo_post_id, type: 0, hidden_for: [], created_at })
  // The message must be stored by now, since renew looks it up. The sender's row counts as seen
  // and the receiver's as unseen.
  renew(sender.id, receiver.id, { seen: true })
  renew(receiver.id, sender.id, { seen: false })
  // A lead arises when the attached post belongs to the receiver; sending someone a third person's
  // post records none.
  for (const post of posts) if (post.user_id === receiver.id) recordLead(sender, post, leadFrom.message)

  tellMessage(made, sender.id, receiver.id)
  tellList(sender.id, receiver.id)
  tellList(receiver.id, sender.id)
  const text = textOf(made) || 'Tin phòng đính kèm'
  push(receiver.id, { type: 'NEW_MESSAGE', title: sender.name, content: text, value: sender.id })
  return made
}

/** A message that is taken back leaves both sides' screens; their lists show it at the next load, without news of it. */
export function takeBack(message: Row) {
  const { user_id: senderId, vs_user_id: receiverId } = message
  // Removed before the rows are renewed, so that they fall back to the message before it.
  store.messages.remove(message)
  for (const [fromId, toId] of [
    [senderId, receiverId],
    [receiverId, senderId],
  ] as const) {
    // Each turn tells toId and renews that side's row, hence the two directions. The copy carries
    // type 1, where send stores 0, and keeps the id by which the screen can find it.
    tellMessage({ ...message, type: 1 }, fromId, toId)
    renew(toId, fromId)
  }
}
