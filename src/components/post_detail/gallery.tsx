/*
 * Shows the detail views with example posts: a single room with a commission, a building with four
 * rooms, and the skeleton.
 */
import { posts } from '~/components/post_item/examples'
import { MotelRoom } from '~/model/motel_room'
import { DetailSkeleton } from './detail_skeleton'
import { RoomDetail } from './room_detail'
import { roomOf } from './room_post'
import { RoomPostDetail } from './room_post_detail'

/**
 * The ids are positions, so id 2 hides 'P203', whose button is then disabled.
 */
const rooms = ['P201', 'P202', 'P203', 'Phòng áp mái có ban công'].map((motelName, id) =>
  MotelRoom({ id, motelName, isRoomHidden: id === 2 }),
)

export default () => (
  <>
    <RoomDetail post={posts[0]!} room={roomOf(posts[0]!)} commission={500_000} onAuthor={() => {}} />
    <RoomPostDetail post={{ ...posts[1]!, motel: rooms }} onAuthor={() => {}} />
    <DetailSkeleton pictures />
  </>
)
