/*
 * Lets an administrator choose between buildings and single rooms, and pushes the matching screen.
 * The room branch asks for rooms outside buildings.
 */
import { TowerOrRoom } from '~/components/room/tower_or_room'
import { Navigator } from '~/kit/navigator/navigator'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { AdminMotelRoomScreen, TowerScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

/** The buildings and rooms of every host. */
export default function AdminMotelScreen() {
  // The double negation turns a missing isAdmin into false.
  return (
    <Scaffold title="Quản lý phòng trọ">
      <TowerOrRoom
        onTower={() => Navigator.push(TowerScreen, { isAdmin: !!DataAppController.user.isAdmin })}
        onRoom={() => Navigator.push(AdminMotelRoomScreen, { isHaveTower: false })}
      />
    </Scaffold>
  )
}
