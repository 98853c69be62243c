import { RoomItem } from '~/components/room/room'
import { ManageRepository } from '~/data/repository/manage_repository'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { type Gives, Navigator } from '~/kit/navigator/navigator'
import { Picker } from '~/kit/picker/picker'
import type { MotelRoom } from '~/model/motel_room'
import type { Tower } from '~/model/tower'
import { AddMotelRoomScreen } from '~/screen/screens'

interface ChooseRoomProps {
  /** The room chosen so far; one without an id is none. */
  listMotelInput?: readonly (MotelRoom | null | undefined)[]
  /** The building of a room that is added here. */
  tower?: Tower | null
  /** Narrow the list: to one building, to rooms inside or outside buildings, to those managed for others, to let ones. */
  towerId?: number | null
  isTower?: boolean
  isSupporter?: boolean
  hasContract?: boolean
  /** A renter's own rooms: they can't be opened, nor can one be added. */
  isUser?: boolean
  /** The rooms are chosen for something else than their own post or contract: their form offers neither. */
  isFromChooseRoom?: boolean
  /** The room gets a post: those that have one say so. */
  isFromPost?: boolean
}

/** Gives one room, in a list. */
export default function ChooseRoomScreen(props: ChooseRoomProps & Gives<MotelRoom[]>) {
  const { tower, towerId, isTower, isSupporter, hasContract, isUser, isFromChooseRoom, isFromPost } = props
  const look = {
    title: 'Phòng đơn',
    search: 'Tìm kiếm phòng trọ',
    chosen: props.listMotelInput?.filter(room => room?.id != null),
    stays: true,
    none: 'Bạn chưa chọn phòng nào',
    card: card(isFromPost),
  }
  if (isUser) return <Picker {...look} load={UserManageRepository.getUserMotelRoom} query={{ hasContract }} />
  return (
    <Picker
      {...look}
      load={ManageRepository.getAllMotelRoom}
      query={{ hasContract, towerId, isHaveTower: isTower, isSupporter }}
      open={motelRoomInput => Navigator.push(AddMotelRoomScreen, { motelRoomInput, isFromChooseRoom })}
      add={() => Navigator.push(AddMotelRoomScreen, { towerInput: tower })}
      addLabel="Thêm phòng mới"
      invite="Thêm phòng ngay!"
    />
  )
}

const card = (showsPost?: boolean) => (room: MotelRoom) => (
  <RoomItem room={room} title={(room.motelName ?? '').toUpperCase()} showsPost={showsPost} />
)
