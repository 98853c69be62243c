import { type ReactNode, useState } from 'react'
import { isTower } from '~/components/post_item/post_text'
import type { MotelPost } from '~/model/motel_post'
import { RoomDetail } from './room_detail'
import { roomOf } from './room_post'
import { TowerRooms } from './tower_rooms'

interface RoomPostDetailProps {
  post: MotelPost
  /** For its host and administrators, who choose only rooms that are surely not hidden. */
  isManaged?: boolean
  address?: string
  heart?: ReactNode
  rest?: ReactNode
  onAuthor: () => void
}

/** A host's post for one room, or for a building, of whose rooms one at a time is on show. */
export function RoomPostDetail({ post, isManaged, ...look }: RoomPostDetailProps) {
  const [chosen, choose] = useState<number | null>(null)
  const room = post.motel?.find(({ id }) => id === chosen) ?? (post.motelId === null ? null : roomOf(post))
  return (
    <RoomDetail {...look} post={post} room={room} commission={post.moneyCommissionUser} total={post.user?.totalPost}>
      {isTower(post) && (
        <TowerRooms
          rooms={post.motel}
          chosen={room}
          isHidden={({ isRoomHidden }) => (isManaged ? isRoomHidden !== false : isRoomHidden === true)}
          onChosen={({ id }) => choose(id)}
        />
      )}
    </RoomDetail>
  )
}
