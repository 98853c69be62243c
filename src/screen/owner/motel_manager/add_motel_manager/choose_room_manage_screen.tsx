/*
 * Offers the rooms of one building in a picker where several can be chosen, and narrows them by
 * floor on request. The range lives in the state of this screen and goes into the query, so
 * setting it changes what is asked of the repository.
 */
import { useState } from 'react'
import { MdFilterAlt, MdOutlineFilterAlt } from 'react-icons/md'
import { RoomItem } from '~/components/room/room'
import { ManageRepository } from '~/data/repository/manage_repository'
import { AppBarButton } from '~/kit/appbar/lumo_appbar'
import { dialog, type Gives, Navigator } from '~/kit/navigator/navigator'
import { Picker } from '~/kit/picker/picker'
import type { MotelRoom } from '~/model/motel_room'
import type { FloorRange } from './floor_range_dialog'

/**
 * The dialog's module is imported through a function, so it need not be loaded along with this
 * screen.
 */
const FloorRangeDialog = dialog(() => import('./floor_range_dialog'))

interface ChooseRoomManageProps {
  /**
   * Undefined for a manager who is not stored yet; the query then asks only for rooms without a
   * supporter. With an id that condition is dropped and the id is sent instead.
   */
  managerId?: number
  towerId: number
  /**
   * The rooms already picked in this building, with which the picker starts.
   */
  chosen: MotelRoom[]
}

/** Gives the rooms of one building that a manager is to look after: those that nobody else looks after can be chosen. */
export default function ChooseRoomManageScreen({ managerId, towerId, chosen }: ChooseRoomManageProps & Gives<MotelRoom[]>) {
  const [floors, setFloors] = useState<FloorRange>()
  const filter = async () => {
    // The dialog opens with the range in force, or with an empty one the first time.
    const range = await Navigator.push(FloorRangeDialog, floors ?? {})
    // Closing the dialog without an answer keeps the range that was set before.
    if (range) setFloors(range)
  }
  return (
    <Picker
      title="Phòng đơn"
      actions={
        <AppBarButton
          label="Lọc theo tầng"
          icon={floors?.from == null ? <MdOutlineFilterAlt /> : <MdFilterAlt />}
          onPressed={filter}
        />
      }
      search="Tìm kiếm phòng trọ"
      load={ManageRepository.getAllMotelSupport}
      query={{
        towerId,
        limit: 100,
        isHaveSupporter: managerId === undefined ? false : undefined,
        manageSupporterId: managerId,
        floorFrom: floors?.from ?? undefined,
        floorTo: floors?.to ?? undefined,
      }}
      chosen={chosen}
      isMany
      hasAll
      card={room => <RoomItem room={room} title={(room.motelName ?? '').toUpperCase()} />}
    />
  )
}
