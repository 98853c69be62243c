/*
 * Serves room posts to readers and takes in what readers do with them: views, calls, favourites,
 * leads and reservations, besides quick requests that name no post. Lists start from active posts
 * and pass through showPost, which adds the host, the rooms and the reader's own favourite mark.
 * Routes that act on one post first send it through visible. Saving a favourite and reserving a
 * room also record a lead for the post.
 */
import { consultStatus, postStatus } from '~/const/status'
import { accept, fields, need } from '../engine/fields'
import { admins, notify } from '../engine/live'
import { refuse } from '../engine/refusal'
import { type Call, main, page } from '../engine/router'
import { everyone, member } from '../engine/session'
import { moment, type Row, store, type Values } from '../engine/store'
import { leadFrom, recordLead } from './leads'
import { amenities, fold, type Prices, searchPosts, withPlaceNames } from './listing'
import { person, withUser } from './people'

/**
 * Ids of rooms that no longer exist are dropped, and a post without motel_ids gives an empty list.
 */
const rooms = (post: Row) => (post.motel_ids ?? []).map((id: number) => store.motels.get(id)).filter(Boolean) as Row[]
/** A building's post asks what its rooms cost. */
export const postPrices: Prices = post => (post.tower_id ? rooms(post) : [post]).map(({ money }) => [money, money])
/**
 * Each price is a pair of lowest and highest, so rooms at 3 and 5 million give [[3, 3], [5, 5]],
 * flattened to a minimum of 3.
 */
const cheapest = (post: Row) => Math.min(...postPrices(post).flat())
const isActive = (post: Row) => post.status === postStatus.active

/** A room post as one reader sees it. */
export function showPost(post: Row, reader: Row | null): Values {
  // The room ids give way to the rooms themselves under motel, and the counts by day stay inside;
  // total_views is still sent.
  const { motel_ids, views: _, ...shown } = post
  const host = person(post.user_id)
  return {
    ...shown,
    admin_verified: post.admin_verified === true,
    host_rank: host?.host_rank ?? 0,
    host,
    user: host,
    motel: rooms(post),
    mo_services: post.mo_services ?? [],
    is_favorite: reader !== null && favourite(reader, post) !== undefined,
  }
}
const favourite = (user: Row, post: Row) => store.favourites.first(row => row.user_id === user.id && row.mo_post_id === post.id)
/**
 * Takes the call first and returns the function that page applies to a post, so that each post is
 * marked for the reader who asked.
 */
const shownTo =
  ({ user }: Pick<Call, 'user'>) =>
  (post: Row) =>
    showPost(post, user)

/** A post that a reader may open: the public ones, and one's own. */
export function visible(post: Row, reader: Row | null) {
  // A guest has no id to match an owner's, so only active posts open for one. The answer is 404
  // with words that also fit a deleted post, which does not tell the reader that it exists.
  if (!isActive(post) && reader?.id !== post.user_id && !reader?.is_admin) refuse('Bài đăng không tồn tại hoặc đã bị xoá', 404)
  return post
}

main.get('user/community/mo_posts', everyone, call => {
  // phone_number is taken out so that searchPosts does not get it as a filter. A number that
  // belongs to nobody gives an empty list, not the posts of all hosts.
  const { phone_number, ...query } = call.query
  const owner = phone_number && store.users.first(user => user.phone_number === phone_number)
  const posts = phone_number
    ? store.posts.all(post => isActive(post) && owner !== undefined && post.user_id === (owner as Row).id)
    : store.posts.all(isActive)
  return page(call, searchPosts(query, posts, postPrices), shownTo(call))
})

main.get('user/community/mo_posts/{id}', everyone, ({ id, user }) => {
  const post = visible(store.posts.find(id), user)
  // Owners do not raise their own counts. The total and the count by day change together on the
  // stored row; the days are kept apart because the report on top posts adds up only those within
  // its period.
  if (user?.id !== post.user_id) {
    const today = moment().slice(0, 10)
    post.total_views++
    post.views[today] = (post.views[today] ?? 0) + 1
  }
  return showPost(post, user)
})

main.get('user/community/mo_posts/similar_posts/{id}', everyone, call => {
  const post = store.posts.find(call.id)
  // The same ward gives 4, the same district 3, the same type 1, and a close price up to 1. At 4
  // million, a post of the same district and type for 5 million gets 3 + 1 + 0.75 = 4.75 and so
  // beats one in the same ward that shares nothing else. A price at least twice as high adds 0,
  // not a negative number.
  const likeness = (other: Row) => {
    const price = cheapest(post)
    const place = other.wards === post.wards ? 4 : other.district === post.district ? 3 : 0
    return place + (other.type === post.type ? 1 : 0) + Math.max(0, 1 - Math.abs(price - cheapest(other)) / price)
  }
  const similar = store.posts.all(other => isActive(other) && other !== post && other.province === post.province)
  // The cut to 40 comes before paging, so a reader can page through the 40 likest at most.
  return page(call, similar.sort((one, other) => likeness(other) - likeness(one)).slice(0, 40), shownTo(call))
})

main.post('user/community/post_loca_nearest', everyone, call => {
  // Geocoders put a name into different parts, so several parts are joined into one text and
  // searched for the name.
  const names = (...keys: string[]) => fold(keys.map(key => call.body[key] ?? '').join(' '))
  const [province, district, ward] = [
    names('administrative_area', 'locality'),
    names('subadministrative_area', 'locality', 'sublocality'),
    names('sublocality', 'street', 'name'),
  ]
  // Drops the kind of unit, since a device may send the name alone. Before a digit it stays: "quan
  // 1" cut to "1" would be found in nearly every address that has a number.
  const bare = (name: string) => fold(name).replace(/^(quan|huyen|thi xa|thanh pho|phuong|xa|thi tran) (?!\d)/, '')
  // District and ward together give at most 3, so a sum of 4 or more means that the province
  // matches. Within it, a matching district (6) outranks a matching ward alone (5).
  const nearness = (post: Row) =>
    Number(province.includes(bare(post.province_name))) * 4 +
    Number(district.includes(bare(post.district_name))) * 2 +
    Number(ward.includes(bare(post.wards_name)))
  const near = store.posts.all(post => isActive(post) && nearness(post) >= 4)
  return page(
    call,
    near.sort((one, other) => nearness(other) - nearness(one)),
    shownTo(call),
  )
})

main.get('user/community/favorite_mo_posts', member, call => {
  // A favourite can outlive its post or the time it is active; such rows stay saved and are only
  // left out of the list.
  const saved = store.favourites.all(row => row.user_id === call.user.id).map(row => store.posts.get(row.mo_post_id))
  return page(
    call,
    saved.filter((post): post is Row => post !== undefined && isActive(post)),
    shownTo(call),
  )
})
main.post('user/community/favorite_mo_posts/{id}', member, ({ id, user, body }) => {
  const post = visible(store.posts.find(id), user)
  if (typeof body.is_favorite !== 'boolean') refuse('Dữ liệu gửi lên không hợp lệ')
  const saved = favourite(user, post)
  // Saving twice adds neither a second favourite nor another lead, and removing what is not saved
  // changes nothing.
  if (body.is_favorite && !saved) {
    store.favourites.add({ user_id: user.id, mo_post_id: post.id })
    recordLead(user, post, leadFrom.favourite)
  }
  if (!body.is_favorite && saved) store.favourites.remove(saved)
  return showPost(post, user)
})

const contact = fields({ int: 'type_from' })
main.post('user/community/potential_user', member, ({ user, body }) => {
  const { type_from = leadFrom.view } = accept(body, contact)
  const lead = recordLead(user, visible(store.posts.find(body.mo_post_id), user), type_from)
  return lead ?? undefined
})

main.post('user/community/statistic_call_post/{id}', member, ({ id, user }) => {
  visible(store.posts.find(id), user).number_calls++
})

const reservation = fields({ text: 'name phone_number note address_detail', int: 'province district wards' })
main.post('user/community/reservation_motel', everyone, ({ user, body }) => {
  const post = visible(store.posts.find(body.mo_post_id), user)
  const values = withPlaceNames(accept(body, reservation))
  need(values, { name: 'Chưa nhập họ tên', phone_number: 'Chưa nhập số điện thoại' })
  // The spread comes first so that the ids and the status set here win over sent values. host_id
  // is copied from the post, and a guest's reservation has null as user_id.
  const made = store.reservations.add({
    ...values,
    mo_post_id: post.id,
    host_id: post.user_id,
    user_id: user?.id ?? null,
    status: consultStatus.waiting,
  })
  recordLead(user, post, leadFrom.reservation)
  notify(post.user_id, {
    type: 'NEW_RESERVATION',
    title: 'Yêu cầu giữ chỗ mới',
    content: `${values.name} muốn giữ chỗ "${post.title}"`,
    value: made.id,
  })
  return showReservation(made)
})
/**
 * The post is shown for no reader in particular, so is_favorite is false in it. A reservation
 * whose post is gone still shows, with mo_post null.
 */
export const showReservation = (row: Row) => {
  const post = store.posts.get(row.mo_post_id)
  return { ...withUser(row), mo_post: post ? showPost(post, null) : null }
}

const quickRequest = fields({
  text: 'name note phone_number address_detail',
  int: 'province district wards capacity',
  money: 'price',
  bool: amenities,
})
main.post('user/community/find_fast_motels', everyone, ({ user, body }) => {
  const values = withPlaceNames(accept(body, quickRequest))
  need(values, { name: 'Chưa nhập họ tên', phone_number: 'Chưa nhập số điện thoại' })
  const made = store.quickRequests.add({ ...values, user_id: user?.id ?? null, status: consultStatus.waiting })
  // A quick request names no post and thus no host, so administrators are told instead.
  notify(admins(store.quickRequests), {
    type: 'NEW_FIND_FAST_MOTEL',
    title: 'Yêu cầu tìm phòng nhanh',
    content: `${values.name} cần tìm phòng`,
    value: made.id,
  })
  return { ...made, user: person(made.user_id) }
})
