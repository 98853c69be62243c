import type { ReactNode } from 'react'
import { SexSign } from '~/components/post_detail/sex_sign'
import { Icon } from '~/components/post_item/icon'
import { PostPicture } from '~/components/post_item/post_picture'
import { fullAddress, roomPrice } from '~/components/post_item/post_text'
import { RoomSummary, type RoomSummaryProps } from '~/components/post_item/room_summary'
import { roomSex } from '~/const/people'
import { Ribbon } from '~/kit/scaffold/card_parts'
import type { MotelRoom } from '~/model/motel_room'
import styles from './room.module.css'

interface RoomItemProps extends Pick<RoomSummaryProps, 'over' | 'end' | 'children'> {
  room: MotelRoom
  /** In place of "Phòng: " and the room's name. */
  title?: ReactNode
  /** Tells on its picture whether it has a post. */
  showsPost?: boolean
}

/** A room on a card of its own, with all that tells it from others; pale while it is hidden. */
export const RoomItem = ({ room, title, showsPost, ...rest }: RoomItemProps) => (
  <div className={styles.item} data-hidden={room.isRoomHidden || undefined}>
    <RoomSummary
      picture={<PostPicture post={room}>{showsPost && room.hasPost && <Ribbon>Đã đăng bài</Ribbon>}</PostPicture>}
      title={title ?? `Phòng: ${room.motelName ?? ''}`}
      area={`${room.area ?? 0} m2`}
      capacity={room.capacity ?? 0}
      sex={room.sex}
      price={roomPrice(room)}
      address={fullAddress(room)}
      {...rest}
    />
  </div>
)

/** How many may live in a room, who, and how large it is: on the card of something else. */
export const RoomFacts = ({ room }: { room: Pick<MotelRoom, 'capacity' | 'sex' | 'area'> | null }) => (
  <div className={styles.facts}>
    <span>
      <Icon name="person" label="Sức chứa" /> {room?.capacity}
    </span>
    <span>
      <SexSign sex={room?.sex ?? null} /> {roomSex.detail.label(room?.sex)}
    </span>
    <span>
      <Icon name="area" label="Diện tích" /> {room?.area}m²
    </span>
  </div>
)
