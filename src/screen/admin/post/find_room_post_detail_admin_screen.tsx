/*
 * Binds the shared review page for renters' posts to the repository calls for room searches:
 * reading, changing status and deleting. The page itself only adds the editor, opened in
 * administrator mode for the same id, and the detail view shown as children.
 */
import { FindRoomDetail } from '~/components/post_detail/find_room_detail'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { type Gives, Navigator } from '~/kit/navigator/navigator'
import { AddCustomerPostFindRoomScreen } from '~/screen/screens'
import { RenterPostReview } from './renter_post_review'

export default function FindRoomPostDetailAdminScreen({ id }: { id: number } & Gives<'gone'>) {
  return (
    <RenterPostReview
      id={id}
      title="Chi tiết bài đăng"
      get={AdminManageRepository.getAdminPostFindRoom}
      setStatus={AdminManageRepository.updateStatusAdminPostFindRoom}
      remove={AdminManageRepository.deleteAdminPostFindRoom}
      edit={() => Navigator.push(AddCustomerPostFindRoomScreen, { idPostFindRoom: id, isAdmin: true })}
    >
      {post => <FindRoomDetail post={post} isAdmin />}
    </RenterPostReview>
  )
}
