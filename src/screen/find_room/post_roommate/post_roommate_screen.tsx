import { RenterPostPage } from '~/components/post_detail/renter_post_page'
import { RoommateDetail } from '~/components/post_detail/roommate_detail'
import { RoomPostRepository } from '~/data/repository/room_post_repository'
import { UserManageRepository } from '~/data/repository/user_manage_repository'

export default function PostRoommateScreen({ id }: { id: number }) {
  return (
    <RenterPostPage
      id={id}
      kind="roommate"
      title="Tìm người ở ghép"
      get={UserManageRepository.getPostRoommate}
      countCall={RoomPostRepository.callPostRoommate}
      hasPictures
    >
      {post => <RoommateDetail post={post} />}
    </RenterPostPage>
  )
}
