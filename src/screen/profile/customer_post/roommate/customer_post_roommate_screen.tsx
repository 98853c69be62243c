/*
 * Lists the user's own posts for a roommate, in tabs by status and with a search. Opening a card
 * and adding a post lead to the same form, with and without an id.
 */
import { ManagedRoommatePost } from '~/components/post_item/managed_post'
import { postStatus } from '~/const/status'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { AddCustomerPostRoommateScreen } from '~/screen/screens'

/** The user's own posts for someone to share their room. */
export default function CustomerPostRoommateScreen() {
  // The id is null only in the type of an unsaved post, so listed ones are taken to have it.
  return (
    <StatusTabList
      title="Bài đăng tìm bạn ở ghép"
      load={UserManageRepository.getAllPostRoommate}
      tabs={postStatus.tabs()}
      search="Tìm kiếm bài đăng"
      shape="pictures"
      empty="Không có bài đăng"
      card={post => <ManagedRoommatePost post={post} isOwn />}
      open={({ id }) => Navigator.push(AddCustomerPostRoommateScreen, { idPostRoommate: id! })}
      add={() => Navigator.push(AddCustomerPostRoommateScreen)}
    />
  )
}
