/*
 * Binds the shared RenterPostReview page to the roommate calls of AdminManageRepository: one to
 * fetch, one to set the status, one to delete, with the id they are run for. Editing pushes the
 * customer's own form with `isAdmin` set, and the promise of that push goes back to the review
 * page, which hands it to `refreshAfter`.
 */
import { RoommateDetail } from '~/components/post_detail/roommate_detail'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { type Gives, Navigator } from '~/kit/navigator/navigator'
import { AddCustomerPostRoommateScreen } from '~/screen/screens'
import { RenterPostReview } from './renter_post_review'

export default function PostRoommateAdminDetailScreen({ id }: { id: number } & Gives<'gone'>) {
  return (
    <RenterPostReview
      id={id}
      title="Bài đăng tìm người ở ghép"
      get={AdminManageRepository.getAdminPostRoommate}
      setStatus={AdminManageRepository.updateStatusAdminPostRoommate}
      remove={AdminManageRepository.deleteAdminPostRoommate}
      edit={() => Navigator.push(AddCustomerPostRoommateScreen, { idPostRoommate: id, isAdmin: true })}
      hasPictures
    >
      {post => <RoommateDetail post={post} />}
    </RenterPostReview>
  )
}
