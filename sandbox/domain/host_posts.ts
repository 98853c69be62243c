import { accept, fields, need } from '../engine/fields'
import { admins, notify } from '../engine/live'
import { refuse } from '../engine/refusal'
import { main, page } from '../engine/router'
import { admin, isAllowed, member, own } from '../engine/session'
import { type Row, store, type Values } from '../engine/store'
import { acceptParts, listing, matcher, searchPosts, withPlaceNames } from './listing'
import { postPrices, showPost } from './posts'
import { manages, roomsOf } from './rooms'

/** The host's side of room posts, and what administrators decide about them. */

main.get('user/manage/mo_posts', member, call => {
  const { search, status, ...query } = call.query
  const meets = matcher(search)
  const posts = store.posts.all(post => post.user_id === call.user.id && (status === undefined || post.status === Number(status)))
  const found = searchPosts(query, posts, postPrices).filter(post =>
    meets(post.title, post.motel_name, post.tower_name, post.address_detail, post.district_name),
  )
  return page(call, found, post => showPost(post, call.user))
})
main.get('user/manage/mo_posts/{id}', member, ({ id, user }) => showPost(own(store.posts, id, user), user))

const postFields = fields({
  ...listing,
  text: `${listing.text} title link_video`,
  int: `${listing.int} percent_commission percent_commission_collaborator`,
})
function postValues(body: Values, post?: Row): Values {
  const values = withPlaceNames({ ...accept(body, postFields, ['link_video']), ...acceptParts(body) })
  if (values.title?.length > 50) refuse('Tiêu đề bài đăng không được vượt quá 50 ký tự')
  for (const key of ['percent_commission', 'percent_commission_collaborator']) {
    if (values[key] < 0 || values[key] > 100) refuse('Phần trăm hoa hồng không hợp lệ')
  }
  const { money = 0, percent_commission = 0, percent_commission_collaborator = 0 } = { ...post, ...values }
  return {
    ...values,
    money_commission_admin: Math.round((money * percent_commission) / 100),
    money_commission_user: Math.round((money * percent_commission_collaborator) / 100),
  }
}

main.post('user/manage/mo_posts', member, ({ user, body }) => {
  const values = postValues(body)
  need(values, { title: 'Chưa nhập tiêu đề bài đăng' })
  if (!values.images?.length) refuse('Bài đăng chưa có ảnh')
  const offered = offer(body, user)
  const post = store.posts.add({
    phone_number: user.phone_number,
    ...values,
    ...offered,
    user_id: user.id,
    status: 0,
    has_collaborator: true,
    admin_verified: false,
    available_motel: true,
    total_views: 0,
    number_calls: 0,
  })
  notify(admins(store.posts), { type: 'NEW_MO_POST', title: 'Bài đăng mới chờ duyệt', content: post.title, value: post.id })
  return showPost(post, user)
})

/** What a post offers: a room, or the rooms of a building that its sender chose. */
function offer(body: Values, user: Row) {
  const isOurs = (row: Row) => row.user_id === user.id || isAllowed(user, 'manage_mo_post') || manages(user, row)
  if (body.tower_id != null) {
    const tower = store.towers.find(body.tower_id)
    const { motel = [] } = accept(body, fields({ records: 'motel' }))
    const chosen = new Set(motel.map((room: Values) => room.id))
    const rooms = roomsOf(tower).filter(room => chosen.has(room.id) && isOurs(room))
    if (!rooms.length) refuse('Toà nhà này chưa có phòng nào')
    store.towers.set(tower, { has_post: true })
    return { tower_id: tower.id, tower_name: tower.tower_name, motel_id: null, motel_ids: rooms.map(({ id }) => id) }
  }
  const room = store.motels.find(body.motel_id ?? refuse('Chưa chọn phòng'))
  if (!isOurs(room)) refuse('Bạn không có quyền thực hiện thao tác này')
  store.motels.set(room, { has_post: true })
  return { motel_id: room.id, motel_name: room.motel_name, tower_id: null }
}

main.put('user/manage/mo_posts/{id}', member, ({ id, user, body }) => {
  const post = own(store.posts, id, user)
  return showPost(store.posts.set(post, postValues(body, post)), user)
})
main.put('user/manage/mo_posts/update_status/{id}', member, ({ id, user, body }) => {
  const post = own(store.posts, id, user)
  // A post that is shown again waits for approval.
  if (body.status !== 0 && body.status !== 1) refuse('Bài đăng cần được quản trị viên duyệt')
  return showPost(store.posts.set(post, { status: body.status }), user)
})
main.delete('user/manage/mo_posts/{id}', member, ({ id, user }) => store.posts.remove(own(store.posts, id, user)))

const moderator = admin('manage_mo_post')
main.get('admin/mo_posts', moderator, call => {
  const { status, search, user_id } = call.query
  const meets = matcher(search)
  const posts = store.posts.all(
    post =>
      (status === undefined || post.status === Number(status)) &&
      (user_id === undefined || post.user_id === Number(user_id)) &&
      meets(post.title, post.phone_number, post.address_detail, post.district_name, post.province_name),
  )
  return page(call, posts, post => showPost(post, call.user))
})
main.put('admin/mo_posts/{id}', moderator, ({ id, user, body }) => {
  const post = store.posts.find(id)
  const { status = post.status, admin_verified } = accept(body, fields({ int: 'status', bool: 'admin_verified' }))
  if (![0, 1, 2].includes(status)) refuse('Trạng thái không hợp lệ')
  const isNew = status !== post.status
  store.posts.set(post, { status, ...(admin_verified !== undefined && { admin_verified }) })
  if (isNew && status === 1)
    notify(post.user_id, { type: 'POST_CANCEL', title: 'Bài đăng đã bị ẩn', content: post.title, value: id })
  if (isNew && status === 2) {
    const type = post.admin_verified ? 'POST_APPROVED_AND_VERIFIED' : 'POST_APPROVED'
    notify(post.user_id, { type, title: 'Bài đăng đã được duyệt', content: post.title, value: id })
  }
  return showPost(post, user)
})
main.delete('admin/mo_posts/{id}', moderator, ({ id }) => store.posts.remove(store.posts.find(id)))
