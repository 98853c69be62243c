import { MdVisibility, MdVisibilityOff } from 'react-icons/md'
import { RoomItem } from '~/components/room/room'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { ManageRepository } from '~/data/repository/manage_repository'
import { IconButton } from '~/kit/button/icon_button'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { Ribbon } from '~/kit/scaffold/card_parts'
import type { MotelRoom } from '~/model/motel_room'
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
      tabs={[
        { label: 'Chưa cho thuê', tone: 'waiting', send: { hasContract: false } },
        { label: 'Đã cho thuê', tone: 'done', send: { hasContract: true } },
        { label: 'Bản nháp', tone: 'waiting', send: { status: 3 } },
      ]}
      search="Tìm kiếm phòng trọ"
      shape="pictures"
      card={(room, list) => (
        <>
          <RoomItem
            room={room}
            end={
              room.status === 0 &&
              room.towerId !== null && (
                <IconButton
                  icon={room.isRoomHidden ? <MdVisibilityOff /> : <MdVisibility />}
                  label={room.isRoomHidden ? 'Hiện' : 'Ẩn'}
                  hasText
                  tone="danger"
                  onPressed={async () => (await changeHidden.run(room)) && list.refresh()}
                />
              )
            }
          />
          {room.hasPost && <Ribbon onPicture>Đã đăng bài</Ribbon>}
        </>
      )}
      open={motelRoomInput => Navigator.push(AddMotelRoomScreen, { motelRoomInput })}
      add={() => Navigator.push(AddMotelRoomScreen, { towerInput: tower })}
      canAdd={() => !isSupportTower}
      invite="Thêm phòng ngay!"
      isNext={isNext}
    />
  )
}

/** Renters don't see a hidden room among those of its building. */
const changeHidden = new RecordAction({
  ask: ({ isRoomHidden }) => (isRoomHidden ? 'Bạn chắc chắn muốn hiện lại phòng không?' : 'Bạn chắc chắn muốn ẩn phòng không?'),
  send: ({ id, isRoomHidden }: MotelRoom) =>
    AdminManageRepository.updateMotelRoomHiddenStatus({ motelId: id!, isRoomHidden: isRoomHidden ? 0 : 1 }),
  done: 'Thành công',
})
