/*
 * Builds the home screen of the app in one reply: featured and new posts, banners, contact,
 * discover areas, service categories and two short lists of wanted posts. Posts are narrowed to
 * active ones in the province asked for, and the two post sections are cut from that same list.
 */
import { postStatus } from '~/const/status'
import { main } from '../engine/router'
import { everyone } from '../engine/session'
import { type Row, store } from '../engine/store'
import { withUser } from './people'
import { showPost } from './posts'

const isActive = (post: Row) => post.status === postStatus.active

/** An area with its district cards, each counting its posts. */
export const showDiscover = (area: Row) => ({
  ...area,
  list_discover_item: store.discoverItems
    .all(item => item.admin_discover_id === area.id)
    .reverse()
    .map(item => ({ ...item, total_mo_post: store.posts.count(post => isActive(post) && post.district === item.district) })),
})

main.get('user/community/home_app', everyone, ({ query, user }) => {
  // A request without a province gets province 1.
  const province = Number(query.province ?? 1)
  const isHere = (post: Row) => isActive(post) && post.province === province
  const newest = store.posts.all(isHere)
  // Posts of VIP hosts and verified ones are put forward.
  const worth = (post: Row) => (store.users.get(post.user_id)?.host_rank ?? 0) * 2 + Number(post.admin_verified)
  // Sorts a copy, because the list of new posts still needs the original order. Rank counts
  // double: rank 1 unverified scores 2 and beats rank 0 verified with 1. Equal scores keep their
  // order from newest.
  const featured = [...newest].sort((one, other) => worth(other) - worth(one))
  // Cuts first, so that just the posts in the reply are prepared for this user.
  const shown = (posts: Row[], count: number) => posts.slice(0, count).map(post => showPost(post, user))
  return {
    layouts: [
      { title: 'Bài viết nổi bật', type: 'featured', list: shown(featured, 5) },
      { title: 'Bài đăng mới', type: 'new', list: shown(newest, 10) },
    ],
    banners: store.banners.all().reverse(),
    admin_contacts: store.contacts.first(() => true),
    admin_discovers: store.discovers.all().reverse().map(showDiscover),
    list_category_service_sell: store.categories.all(({ is_active }) => is_active).reverse(),
    mo_post_find_motels: store.findRoomPosts.all(isHere).slice(0, 4).map(withUser),
    mo_post_find_roommates: store.roommatePosts.all(isHere).slice(0, 8).map(withUser),
  }
})
