import { HiddenButton } from '~/components/room/hidden_button'
import { RoomItem } from '~/components/room/room'
import { letTabs, roomStatus } from '~/const/status'
import { ManageRepository } from '~/data/repository/manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import type { Tower } from '~/model/tower'
import { AddMotelRoomScreen } from '~/screen/screens'

interface ListMotelRoomProps {
  isNext?: boolean
  /** Only rooms inside buildings, or only those outside. */
  isTower?: boolean
  towerId?: number | null
  /** The building that a new room belongs to. */
  tower?: Tower | null
  /** Rooms that are looked after for others: none can be added. */
  isSupportTower?: boolean
}

/** The host's rooms: all of them, or those of one building. */
export default function ListMotelRoomScreen({ isNext, isTower, towerId, tower, isSupportTower }: ListMotelRoomProps) {
  return (
    <StatusTabList
      title="Phòng trọ"
      load={ManageRepository.getAllMotelRoom}
      query={{ isHaveTower: isTower, towerId, isSupporter: isSupportTower }}
      tabs={[...letTabs, { label: 'Bản nháp', tone: 'waiting', send: { status: roomStatus.draft } }]}
      search="Tìm kiếm phòng trọ"
      shape="pictures"
      card={room => (
        <RoomItem
          room={room}
          showsPost
          end={room.status === roomStatus.ready && room.towerId !== null && <HiddenButton room={room} />}
        />
      )}
      open={motelRoomInput => Navigator.push(AddMotelRoomScreen, { motelRoomInput })}
      add={() => Navigator.push(AddMotelRoomScreen, { towerInput: tower })}
      canAdd={() => !isSupportTower}
      invite="Thêm phòng ngay!"
      isNext={isNext}
    />
  )
}
