import { FindRoomDetail } from '~/components/post_detail/find_room_detail'
import { RenterPostPage } from '~/components/post_detail/renter_post_page'
import { RoomPostRepository } from '~/data/repository/room_post_repository'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { Navigator } from '~/kit/navigator/navigator'
import { AddCustomerPostFindRoomScreen } from '~/screen/screens'

export default function PostFindRoomScreen({ id }: { id: number }) {
  return (
    <RenterPostPage
      id={id}
      kind="findroom"
      title="Tìm phòng"
      get={UserManageRepository.getPostFindRoom}
      countCall={RoomPostRepository.callFindRoom}
      edit={() => Navigator.push(AddCustomerPostFindRoomScreen, { idPostFindRoom: id, isAdmin: true })}
    >
      {post => <FindRoomDetail post={post} />}
    </RenterPostPage>
  )
}
