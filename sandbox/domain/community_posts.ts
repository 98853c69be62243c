import { accept, fields, need } from '../engine/fields'
import { admins, notify } from '../engine/live'
import { refuse } from '../engine/refusal'
import { main, page } from '../engine/router'
import { everyone, member, own } from '../engine/session'
import { store, type Table } from '../engine/store'
import { acceptParts, listing, type Prices, searchPosts, withPlaceNames } from './listing'
import { person, withUser } from './people'
import { visible } from './posts'

/** The posts that renters write: somebody looks for a room, or for a roommate. */
interface Kind {
  table: Table
  path: string
  callPath: string
  type: string
  cancelled: string
  name: string
  prices: Prices
}

const body = fields({
  ...listing,
  text: `${listing.text} title motel_name link_video note`,
  int: `${listing.int} number_tenant_current number_find_tenant floor`,
  money: `${listing.money} money_from money_to`,
})

function declare({ table, path, callPath, type, cancelled, name, prices }: Kind) {
  /** Everybody's active posts with "is_all", else the caller's own by state. */
  main.get(path, everyone, call => {
    const { user, query } = call
    const { phone_number, ...rest } = query
    const writer = phone_number ? (store.users.first(one => one.phone_number === phone_number)?.id ?? -1) : null
    const status = query.status === undefined ? null : Number(query.status)
    const posts =
      query.is_all === 'true' || !user
        ? table.all(post => post.status === 2 && (writer === null || post.user_id === writer))
        : table.all(post => post.user_id === user.id && (status === null || post.status === status))
    return page(call, searchPosts(rest, posts, prices), withUser)
  })
  main.get(`${path}/{id}`, everyone, ({ id, user }) => {
    const post = visible(table.find(id), user)
    if (user?.id !== post.user_id) post.total_views++
    return withUser(post)
  })
  main.post(path, member, call => {
    const values = withPlaceNames({ ...accept(call.body, body), ...acceptParts(call.body) })
    need(values, { title: 'Chưa nhập tiêu đề bài đăng' })
    const { user } = call
    const post = table.add({
      images: [],
      phone_number: user.phone_number,
      ...values,
      user_id: user.id,
      status: 0,
      admin_verified: false,
      total_views: 0,
      number_calls: 0,
    })
    notify(admins(table), { type, title: `${name} mới chờ duyệt`, content: post.title, value: post.id })
    return withUser(post)
  })
  main.put(`${path}/{id}`, member, call => {
    const post = own(table, call.id, call.user)
    const values = withPlaceNames({ ...accept(call.body, body, ['link_video']), ...acceptParts(call.body) })
    // Its writer may take a post back, or offer it again for approval.
    if (call.body.status === 1 && post.status !== 1) {
      values.status = 1
      notify(admins(table), { type: cancelled, title: `${name} đã bị huỷ`, content: post.title, value: post.id })
    }
    if (call.body.status === 0 && post.status === 1) values.status = 0
    return withUser(table.set(post, values))
  })
  main.post(`${callPath}/{id}`, member, ({ id, user }) => {
    visible(table.find(id), user).number_calls++
  })
}

declare({
  table: store.findRoomPosts,
  path: 'user/community/mo_post_find_motels',
  callPath: 'user/community/call_post_find_motel',
  type: 'NEW_MO_POST_FIND_MOTEL',
  cancelled: 'MO_POST_FIND_MOTEL_CANCELLED',
  name: 'Bài đăng tìm phòng',
  prices: post => [[post.money_from ?? 0, post.money_to ?? 0]],
})
declare({
  table: store.roommatePosts,
  path: 'user/community/mo_post_roommates',
  callPath: 'user/community/call_post_roommate',
  type: 'NEW_MO_POST_ROOMMATE',
  cancelled: 'MO_POST_ROOMMATE_CANCELLED',
  name: 'Bài đăng tìm người ở ghép',
  prices: post => [[post.money ?? 0, post.money ?? 0]],
})

const report = fields({ text: 'reason description' })
/** Both kinds are reported here; the key names the kind. */
main.post('user/community/report_post_find_motel_violations', member, ({ user, body }) => {
  const isRoommate = body.mo_post_roommate_id != null
  const post = isRoommate
    ? store.roommatePosts.find(body.mo_post_roommate_id)
    : store.findRoomPosts.find(body.mo_post_find_motel_id ?? refuse('Bài đăng không tồn tại hoặc đã bị xoá'))
  const values = accept(body, report)
  need(values, { reason: 'Chưa nhập lý do' })
  const key = isRoommate ? 'mo_post_roommate_id' : 'mo_post_find_motel_id'
  const made = store.postViolations.add({ ...values, [key]: post.id, user_id: user.id, status: 0 })
  notify(admins(store.postViolations), {
    type: 'NEW_REPORT_VIOLATION',
    title: 'Báo cáo vi phạm mới',
    content: `${user.name} báo cáo "${post.title}"`,
    value: made.id,
  })
  return { ...made, user: person(user.id), mo_post_find_motel: withUser(post) }
})
