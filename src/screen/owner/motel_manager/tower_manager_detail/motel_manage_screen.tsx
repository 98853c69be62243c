/*
 * Lists the rooms of one building that one manager looks after, sorted under status tabs. The
 * manager and the building stay fixed in the query, while the list asks the repository for the
 * rooms. Opening a room pushes its form with that room as the input.
 */
import { Line } from '~/components/post_item/room_summary'
import { RoomItem } from '~/components/room/room'
import { letTabs } from '~/const/status'
import { ManageRepository } from '~/data/repository/manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import type { Tower } from '~/model/tower'
import { AddMotelRoomScreen } from '~/screen/screens'

/** The rooms of one building that a manager looks after. */
export default function MotelManageScreen({ supporterId, tower }: { supporterId: number; tower: Tower }) {
  // The query asserts tower.id, so the building that is passed in must be a stored one.
  return (
    <StatusTabList
      title={tower.towerName}
      load={ManageRepository.getAllMotelSupport}
      query={{ isHaveSupporter: true, manageSupporterId: supporterId, towerId: tower.id! }}
      tabs={[...letTabs]}
      card={room => (
        <RoomItem room={room}>
          <Line icon="phone">{room.phoneNumber}</Line>
        </RoomItem>
      )}
      open={motelRoomInput => Navigator.push(AddMotelRoomScreen, { motelRoomInput })}
    />
  )
}
