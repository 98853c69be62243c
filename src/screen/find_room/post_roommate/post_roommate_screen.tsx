/*
 * Fills the shared RenterPostPage for posts of kind "roommate", drawn by RoommateDetail. Unlike
 * PostFindRoomScreen it sets `hasPictures` and passes no `edit`.
 */
import { RenterPostPage } from '~/components/post_detail/renter_post_page'
import { RoommateDetail } from '~/components/post_detail/roommate_detail'
import { RoomPostRepository } from '~/data/repository/room_post_repository'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import type { PostRoommate } from '~/model/post_roommate'

/**
 * `known` has to be a PostRoommate, the same model that the child function receives as `post`.
 */
export default function PostRoommateScreen({ id, known }: { id: number; known?: PostRoommate }) {
  return (
    <RenterPostPage
      id={id}
      known={known}
      kind="roommate"
      title="Tìm người ở ghép"
      get={UserManageRepository.getPostRoommate}
      countCall={RoomPostRepository.callPostRoommate}
      hasPictures
    >
      {(post, rest) => <RoommateDetail post={post} rest={rest} />}
    </RenterPostPage>
  )
}
