/*
 * Sets up the same routes for two kinds of posts: list, read, write, edit and count a call. Both
 * declare calls run when the module loads, and each hands over its table, paths, price range and
 * required fields. A new post starts as waiting and is announced to the administrators; the public
 * list shows it only once its state is active.
 */
import { postStatus } from '~/const/status'
import { fields, need } from '../engine/fields'
import { admins, notify } from '../engine/live'
import { refuse } from '../engine/refusal'
import { main, page } from '../engine/router'
import { everyone, member, own } from '../engine/session'
import { store, type Table, type Values } from '../engine/store'
import { acceptListing, listing, type Prices, searchPosts } from './listing'
import { withUser } from './people'
import { visible } from './posts'

/** The posts that renters write: somebody looks for a room, or for a roommate. */
interface Kind {
  table: Table
  path: string
  callPath: string
  type: string
  name: string
  /**
   * Gives the price ranges of a post as pairs of lowest and highest, which the search compares
   * with.
   */
  prices: Prices
  /**
   * Maps each required field to the message shown when it is missing. Whether title is among them
   * also decides if its length is limited.
   */
  needed: Record<string, string>
}

const allowed = fields({
  ...listing,
  text: `${listing.text} title motel_name link_video note`,
  int: `${listing.int} number_tenant_current number_find_tenant floor`,
  money: `${listing.money} money_from money_to`,
})

function declare({ table, path, callPath, type, name, prices, needed }: Kind) {
  /** Everybody's active posts with "is_all", else the caller's own by state. */
  main.get(path, everyone, call => {
    const { user, query } = call
    // The phone number is taken out of what searchPosts gets, since here it names the writer and
    // is resolved to an id first.
    const { phone_number, ...rest } = query
    // Null means no writer was asked for. An unknown number gives -1, which matches no post, so
    // the list comes back empty instead of showing everybody's posts.
    const writer = phone_number ? (store.users.first(one => one.phone_number === phone_number)?.id ?? -1) : null
    const status = query.status === undefined ? null : Number(query.status)
    // Visitors who are not signed in get the public list even without is_all. A caller's own list
    // ignores the phone number and shows all states unless one is asked for.
    const posts =
      query.is_all === 'true' || !user
        ? table.all(post => post.status === postStatus.active && (writer === null || post.user_id === writer))
        : table.all(post => post.user_id === user.id && (status === null || post.status === status))
    return page(call, searchPosts(rest, posts, prices), withUser)
  })
  main.get(`${path}/{id}`, everyone, ({ id, user }) => {
    const post = visible(table.find(id), user)
    // Writers do not raise the count on their own posts; a visitor without an account does.
    if (user?.id !== post.user_id) post.total_views++
    return withUser(post)
  })
  function valuesOf(body: Values, known: Values) {
    // The body's fields go over the known ones, so an edit may send a few fields and the required
    // ones are still checked on the whole post.
    const values = { ...known, ...acceptListing(body, allowed, ['link_video']) }
    need(values, needed)
    // Where no title is needed, an emptied one passes all the same.
    if (values.title == null) refuse('Chưa nhập tiêu đề')
    if (needed.title && values.title.length > 50) refuse('Tiêu đề bài đăng không được vượt quá 50 ký tự')
    return values
  }
  main.post(path, member, ({ user, body }) => {
    const fresh = { phone_number: user.phone_number, user_id: user.id, status: postStatus.waiting, admin_verified: false }
    const post = table.add(valuesOf(body, { images: [], ...fresh, total_views: 0, number_calls: 0 }))
    notify(admins(table), { type, title: `${name} mới chờ duyệt`, content: post.title || 'Chưa có tiêu đề', value: post.id })
    return withUser(post)
  })
  // Only administrators change its state: a post that is edited comes with the one it was loaded with.
  main.put(`${path}/{id}`, member, ({ id, user, body }) => {
    const post = own(table, id, user)
    // Runs the same checks as a new post, with the stored row as the known values.
    return withUser(table.set(post, valuesOf(body, post)))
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
  name: 'Bài đăng tìm phòng',
  // A search for rooms carries a real range, such as 2,000,000 to 3,500,000; a missing end counts
  // as 0.
  prices: post => [[post.money_from ?? 0, post.money_to ?? 0]],
  needed: {
    wards: 'Bạn chưa chọn địa chỉ',
    money_from: 'Chưa nhập khoảng tiền',
    money_to: 'Chưa nhập khoảng tiền',
    type: 'Chưa chọn loại phòng',
  },
})
declare({
  table: store.roommatePosts,
  path: 'user/community/mo_post_roommates',
  callPath: 'user/community/call_post_roommate',
  type: 'NEW_MO_POST_ROOMMATE',
  name: 'Bài đăng tìm người ở ghép',
  // One price becomes a range whose ends meet: 2,500,000 gives [2,500,000, 2,500,000], so both
  // kinds can be searched alike.
  prices: post => [[post.money ?? 0, post.money ?? 0]],
  needed: {
    title: 'Chưa nhập tiêu đề bài đăng',
    type: 'Bạn chưa chọn loại phòng',
    images: 'Bài đăng chưa có ảnh',
    area: 'Chưa nhập diện tích',
    money: 'Chưa nhập giá phòng',
    deposit: 'Chưa nhập tiền đặt cọc',
  },
})
