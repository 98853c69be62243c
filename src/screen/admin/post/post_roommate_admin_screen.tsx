/*
 * Lists roommate posts in the tabs of `postsByStatus`, one ManagedRoommatePost card for each, and
 * opens the review page with the id of the post that was tapped. Loading goes through a
 * `lookThrough` wrapper around the repository call.
 */
import { lookThrough } from '~/components/filter/look_through'
import { ManagedRoommatePost, postsByStatus } from '~/components/post_item/managed_post'
import { fullAddress } from '~/components/post_item/post_text'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { PostRoommateAdminDetailScreen } from '~/screen/screens'

/**
 * A post is looked through by its title, phone number and full address. Wrapped outside the
 * component, so that `load` remains the same function from one render to the next.
 */
const getAllAdminPostRoommate = lookThrough(AdminManageRepository.getAllAdminPostRoommate, {
  texts: post => [post.title, post.phoneNumber, fullAddress(post)],
})

/** The posts of those who look for someone to share their room. */
export default function PostRoommateAdminScreen() {
  return (
    <StatusTabList
      {...postsByStatus}
      title="Bài đăng tìm người ở ghép"
      load={getAllAdminPostRoommate}
      shape="pictures"
      card={post => <ManagedRoommatePost post={post} />}
      open={({ id }) => Navigator.push(PostRoommateAdminDetailScreen, { id: id! })}
    />
  )
}
