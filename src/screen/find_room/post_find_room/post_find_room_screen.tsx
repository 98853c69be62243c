/*
 * Fills the shared RenterPostPage for posts of kind "findroom". The page gets the repository calls
 * that fetch a post and count a call, and its child function puts the post it hands back into
 * FindRoomDetail.
 */
import { FindRoomDetail } from '~/components/post_detail/find_room_detail'
import { RenterPostPage } from '~/components/post_detail/renter_post_page'
import { RoomPostRepository } from '~/data/repository/room_post_repository'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { Navigator } from '~/kit/navigator/navigator'
import type { PostFindRoom } from '~/model/post_find_room'
import { AddCustomerPostFindRoomScreen } from '~/screen/screens'

/**
 * `known` may be left out; `id` alone is enough to fetch and to edit. The editor is opened with
 * `isAdmin: true` whoever is looking.
 */
export default function PostFindRoomScreen({ id, known }: { id: number; known?: PostFindRoom }) {
  return (
    <RenterPostPage
      id={id}
      known={known}
      kind="findroom"
      title="Tìm phòng"
      get={UserManageRepository.getPostFindRoom}
      countCall={RoomPostRepository.callFindRoom}
      edit={() => Navigator.push(AddCustomerPostFindRoomScreen, { idPostFindRoom: id, isAdmin: true })}
    >
      {(post, rest) => <FindRoomDetail post={post} rest={rest} />}
    </RenterPostPage>
  )
}
