/*
 * Registers the routes for room posts: hosts list, read, create, edit, hide and delete their own,
 * and moderators search, decide on and delete everybody's. A host's body runs through
 * `postValues`, which merges it over the known values, asks `offer` which room or building is
 * meant, checks the whole and works out the commissions before the store is touched. A new post
 * starts as waiting, and the host's status route can only set waiting or hidden. The moderators'
 * route accepts every known status and tells the host when a post becomes active or hidden.
 */
import { postStatus } from '~/const/status'
import { accept, fields, need } from '../engine/fields'
import { admins, notify } from '../engine/live'
import { refuse } from '../engine/refusal'
import { main, page } from '../engine/router'
import { admin, hasRight, member, own } from '../engine/session'
import { type Row, store, type Values } from '../engine/store'
import { askedHosts } from './host_lists'
import { acceptListing, listing, matcher, searchPosts } from './listing'
import { mayUse, roomsOf } from './managers'
import { postPrices, showPost } from './posts'

/** The host's side of room posts, and what administrators decide about them. */

main.get('user/manage/mo_posts', member, call => {
  // `search` and `status` are taken out of the query so that `searchPosts` gets no search words.
  // It would look for them in fields without the room's name, while the filter below covers room
  // and building names too.
  const { search, status, ...query } = call.query
  const meets = matcher(search)
  const posts = store.posts.all(post => post.user_id === call.user.id && (status === undefined || post.status === Number(status)))
  const found = searchPosts(query, posts, postPrices).filter(post =>
    meets(post.title, post.motel_name, post.tower_name, post.address_detail, post.district_name),
  )
  return page(call, found, post => showPost(post, call.user))
})
main.get('user/manage/mo_posts/{id}', member, ({ id, user }) => showPost(own(store.posts, id, user), user))

/**
 * The spread alone would lose the shared names, since `text` and `int` replace those of `listing`;
 * that is why both strings repeat them.
 */
const postFields = fields({
  ...listing,
  text: `${listing.text} title link_video`,
  int: `${listing.int} percent_commission percent_commission_collaborator`,
})
const needed = {
  title: 'Chưa nhập tiêu đề bài đăng',
  images: 'Bài đăng chưa có ảnh',
  type: 'Chưa nhập loại phòng',
}
const neededOfRoom = {
  ...needed,
  motel_name: 'Chưa nhập tên phòng',
  capacity: 'Chưa nhập sức chứa',
  area: 'Chưa nhập diện tích',
  phone_number: 'Chưa nhập số điện thoại',
  money: 'Chưa nhập giá phòng',
  deposit: 'Chưa nhập tiền đặt cọc',
}
/**
 * Later spreads win: the body over the known values, and what `offer` found over both. An edit
 * passes the stored post as `known`, so a partial body is still checked as a complete post.
 */
function postValues(body: Values, user: Row, known: Values): Values {
  const values: Values = { ...known, ...acceptListing(body, postFields, ['link_video']), ...offer(body, user, known) }
  need(values, values.tower_id ? needed : neededOfRoom)
  if (values.title.length > 50) refuse('Tiêu đề bài đăng không được vượt quá 50 ký tự')
  // A price of 3,000,000 with 5 percent gives 150,000. Both 0 and 100 are allowed, and a missing
  // percentage or price gives 0.
  const share = (percent = 0) =>
    percent >= 0 && percent <= 100 ? Math.round(((values.money ?? 0) * percent) / 100) : refuse('Phần trăm hoa hồng không hợp lệ')
  // Both amounts are worked out anew on each save, so they follow a changed price instead of
  // keeping the stored figures.
  return {
    ...values,
    money_commission_admin: share(values.percent_commission),
    money_commission_user: share(values.percent_commission_collaborator),
  }
}

/** What a post offers: a room, or the rooms of a building that its sender chose. */
function offer(body: Values, user: Row, known: Values) {
  const { motel_id, tower_id, motel_name, motel } = accept(
    body,
    fields({ int: 'motel_id tower_id', text: 'motel_name', records: 'motel' }),
  )
  // On an edit `known.user_id` is the post's owner, so that host's rooms pass whoever is saving;
  // on a new post it is the sender.
  const isOurs = (room: Row) => known.user_id === room.user_id || mayUse(user, room)
  // A body that names only a room turns a building's post into a room's post. One that names
  // neither keeps the known building, and a building wins if both are named.
  const towerId = tower_id ?? (motel_id ? null : known.tower_id)
  if (towerId) {
    const tower = store.towers.find(towerId)
    const chosen = new Set(motel?.map(({ id }: Values) => id) ?? known.motel_ids)
    // Chosen ids from another building, or of rooms the user may not use, are dropped silently.
    // With 4 and 9 chosen and 9 elsewhere, only 4 stays; the request is refused only when no room
    // is left.
    const rooms = roomsOf(tower).filter(room => chosen.has(room.id) && isOurs(room))
    if (!rooms.length) refuse('Toà nhà này chưa có phòng nào')
    const motel_ids = rooms.map(({ id }) => id)
    // The room's fields are set to null, and the building's in the other return, so that a post
    // that switches keeps nothing of its former kind.
    return { tower_id: tower.id, tower_name: tower.tower_name, motel_id: null, motel_name: null, motel_ids }
  }
  const room = store.motels.find(motel_id ?? known.motel_id ?? refuse('Bạn chưa chọn toà nhà/phòng'))
  if (!isOurs(room)) refuse('Bạn không có quyền thực hiện thao tác này')
  return { motel_id: room.id, motel_name: motel_name || room.motel_name, tower_id: null, tower_name: null, motel_ids: null }
}

main.post('user/manage/mo_posts', member, ({ user, body }) => {
  if (!hasRight(user, ...store.posts.rights)) refuse('Bạn không có quyền đăng bài')
  // The body can replace only the phone number among these, because the other names are not in
  // `postFields`.
  const fresh = {
    phone_number: user.phone_number,
    user_id: user.id,
    status: postStatus.waiting,
    has_collaborator: true,
    admin_verified: false,
    available_motel: true,
    total_views: 0,
    views: {},
    number_calls: 0,
  }
  const post = store.posts.add(postValues(body, user, fresh))
  notify(admins(store.posts), { type: 'NEW_MO_POST', title: 'Bài đăng mới chờ duyệt', content: post.title, value: post.id })
  return showPost(post, user)
})
main.put('user/manage/mo_posts/{id}', member, ({ id, user, body }) => {
  const post = own(store.posts, id, user)
  return showPost(store.posts.set(post, postValues(body, user, post)), user)
})
main.put('user/manage/mo_posts/update_status/{id}', member, ({ id, user, body }) => {
  const post = own(store.posts, id, user)
  // A post that is shown again waits for approval.
  if (body.status !== postStatus.waiting && body.status !== postStatus.hidden) refuse('Bài đăng cần được quản trị viên duyệt')
  return showPost(store.posts.set(post, { status: body.status }), user)
})
main.delete('user/manage/mo_posts/{id}', member, ({ id, user }) => store.posts.remove(own(store.posts, id, user)))

const moderator = admin('manage_mo_post')
main.get('admin/mo_posts', moderator, call => {
  const { status, search, user_id } = call.query
  const meets = matcher(search)
  const isAsked = askedHosts(user_id)
  const posts = store.posts.all(
    post =>
      (status === undefined || post.status === Number(status)) &&
      isAsked(post.user_id) &&
      meets(post.title, post.phone_number, post.address_detail, post.district_name, post.province_name),
  )
  return page(call, posts, post => showPost(post, call.user))
})
main.put('admin/mo_posts/{id}', moderator, ({ id, user, body }) => {
  const post = store.posts.find(id)
  const { status = post.status, admin_verified } = accept(body, fields({ int: 'status', bool: 'admin_verified' }))
  if (!postStatus.all.some(({ code }) => code === status)) refuse('Trạng thái không hợp lệ')
  // This must be compared before the `set`, since the lines after it read `post` as already
  // changed. A body without a status falls back to the present one and so notifies nobody.
  const isNew = status !== post.status
  // An `admin_verified` that was not sent is left out, which keeps the earlier mark; a false that
  // was sent is written.
  store.posts.set(post, { status, ...(admin_verified !== undefined && { admin_verified }) })
  if (isNew && status === postStatus.hidden)
    notify(post.user_id, { type: 'POST_CANCEL', title: 'Bài đăng đã bị ẩn', content: post.title, value: id })
  if (isNew && status === postStatus.active) {
    const type = post.admin_verified ? 'POST_APPROVED_AND_VERIFIED' : 'POST_APPROVED'
    notify(post.user_id, { type, title: 'Bài đăng đã được duyệt', content: post.title, value: id })
  }
  return showPost(post, user)
})
main.delete('admin/mo_posts/{id}', moderator, ({ id }) => store.posts.remove(store.posts.find(id)))
