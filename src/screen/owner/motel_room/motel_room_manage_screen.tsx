/*
 * Splits the way to a host's places in two: buildings open TowerScreen with isAdmin false, rooms
 * open the room list with isTower false, those outside buildings.
 */
import { TowerOrRoom } from '~/components/room/tower_or_room'
import { Navigator } from '~/kit/navigator/navigator'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { ListMotelRoomScreen, TowerScreen } from '~/screen/screens'

export default function MotelRoomManageScreen() {
  return (
    <Scaffold title="Quản lý phòng trọ">
      <TowerOrRoom
        onTower={() => Navigator.push(TowerScreen, { isAdmin: false })}
        onRoom={() => Navigator.push(ListMotelRoomScreen, { isTower: false, isSupportTower: false })}
      />
    </Scaffold>
  )
}
