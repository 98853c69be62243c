import { posts } from '~/components/post_item/examples'
import { MotelRoom } from '~/model/motel_room'
import { DetailSkeleton } from './detail_skeleton'
import { RoomDetail } from './room_detail'
import { roomOf } from './room_post'
import { TowerRooms } from './tower_rooms'

const rooms = ['P201', 'P202', 'P203', 'Phòng áp mái có ban công'].map((motelName, id) =>
  MotelRoom({ id, motelName, isRoomHidden: id === 2 }),
)

export default () => (
  <>
    <RoomDetail post={posts[0]!} room={roomOf(posts[0]!)} commission={500_000} onAuthor={() => {}} />
    <RoomDetail post={posts[1]!} room={null} onAuthor={() => {}}>
      <TowerRooms rooms={rooms} chosen={rooms[1]!} onChosen={() => {}} />
    </RoomDetail>
    <DetailSkeleton />
  </>
)
