/*
 * Lists rooms for administrators in tabs by letting state, plus one for drafts. The props decide
 * which rooms are asked for: those of one account, inside or outside buildings, or those of one
 * building. Pressing a card opens the room form with that room, and adding opens the same form
 * with the building, if there is one.
 */
import { useAccountFilter } from '~/components/account_filter/account_filter'
import { Line } from '~/components/post_item/room_summary'
import { HiddenButton } from '~/components/room/hidden_button'
import { RoomItem } from '~/components/room/room'
import { letTabs, roomStatus } from '~/const/status'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { StatusBadge } from '~/kit/scaffold/chip'
import type { Tower } from '~/model/tower'
import { AddMotelRoomScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

interface AdminMotelRoomProps {
  /** Rooms inside buildings, or those outside, of one account. */
  isHaveTower: boolean
  /** All rooms of one building, whoever owns it. */
  isFromTower?: boolean
  /**
   * Sent with the query as it is, next to isHaveTower.
   */
  towerId?: number | null
  /**
   * Gives the page its title and is handed to the form for a new room. Without it the account
   * filter supplies the title.
   */
  tower?: Tower | null
  /**
   * Goes to the server under the name isSupporter.
   */
  isSupportTower?: boolean
}

/**
 * The const assertion keeps tones and statuses as literal types but makes the tuple readonly,
 * hence the copy where it is passed on.
 */
const tabs = [...letTabs, { label: 'Bản nháp', tone: 'brand', send: { status: roomStatus.draft } }] as const

export default function AdminMotelRoomScreen(props: AdminMotelRoomProps) {
  const { isHaveTower, isFromTower, towerId, tower, isSupportTower } = props
  const filter = useAccountFilter(DataAppController.user)
  // With isFromTower the account is left out of the query, or the building's rooms would be
  // narrowed to one owner. In the count's label a draft is recognised before the contract is
  // looked at. A card's corner holds a badge for drafts, the hide button for ready rooms, and
  // nothing otherwise.
  return (
    <StatusTabList
      title={tower ? tower.towerName : filter.title('Phòng đơn')}
      actions={!isHaveTower && filter.button}
      load={AdminManageRepository.getAllAdminMotelRoom}
      query={{
        userId: isFromTower ? undefined : filter.userId,
        towerId,
        isHaveTower,
        isSupporter: isSupportTower,
      }}
      tabs={[...tabs]}
      count={({ status, hasContract }) =>
        status === roomStatus.draft ? 'Tổng bản nháp: ' : hasContract ? 'Tổng phòng đã thuê: ' : 'Tổng phòng chưa thuê: '
      }
      search="Tìm kiếm phòng trọ"
      shape="pictures"
      card={room => (
        <RoomItem
          room={room}
          over={<Line>Chủ nhà: {room.host?.name}</Line>}
          title={`Tên phòng: ${room.motelName ?? ''}`}
          end={
            room.status === roomStatus.draft ? (
              <StatusBadge tone="red">Bản nháp</StatusBadge>
            ) : (
              room.status === roomStatus.ready && <HiddenButton room={room} />
            )
          }
        >
          <Line icon="phone">{room.phoneNumber}</Line>
        </RoomItem>
      )}
      open={motelRoomInput => Navigator.push(AddMotelRoomScreen, { motelRoomInput })}
      add={() => Navigator.push(AddMotelRoomScreen, { towerInput: tower })}
    />
  )
}
