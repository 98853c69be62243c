/*
 * Lists posts by people looking for a room, for administrators to open and moderate. The loader is
 * wrapped so that a search looks at title, phone number and full address.
 */
import { lookThrough } from '~/components/filter/look_through'
import { ManagedFindRoomPost, postsByStatus } from '~/components/post_item/managed_post'
import { fullAddress } from '~/components/post_item/post_text'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { FindRoomPostDetailAdminScreen } from '~/screen/screens'

const getAllAdminPostFindRoom = lookThrough(AdminManageRepository.getAllAdminPostFindRoom, {
  texts: post => [post.title, post.phoneNumber, fullAddress(post)],
})

/** The posts of those who look for a room. */
export default function FindRoomPostAdminScreen() {
  // The shared status settings are spread first, so a prop written after them wins if both set it.
  return (
    <StatusTabList
      {...postsByStatus}
      title="Quản lý bài đăng tìm phòng"
      load={getAllAdminPostFindRoom}
      card={post => <ManagedFindRoomPost post={post} />}
      open={({ id }) => Navigator.push(FindRoomPostDetailAdminScreen, { id: id! })}
    />
  )
}
