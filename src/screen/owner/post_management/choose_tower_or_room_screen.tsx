/*
 * Asks whether a post is about a building or a single room and closes with the answer. Each button
 * pushes a further chooser, awaits its result and hands that on through the route, so the caller
 * receives an object with either `tower` or `room`. Leaving a chooser without a choice keeps this
 * screen open.
 */
import { TowerOrRoom } from '~/components/room/tower_or_room'
import { type Gives, Navigator } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { Scaffold } from '~/kit/scaffold/scaffold'
import type { MotelRoom } from '~/model/motel_room'
import type { Tower } from '~/model/tower'
import { ChooseRoomScreen, ChooseTowerScreen } from '~/screen/screens'

interface Subject {
  tower?: Tower
  room?: MotelRoom
}

/** What a post is about: a building with its rooms, or one room. */
export default function ChooseTowerOrRoomScreen({ tower, room }: Subject & Gives<Subject>) {
  const route = useRoute()
  const chooseTower = async () => {
    const chosen = await Navigator.push(ChooseTowerScreen, { towerInput: tower })
    // A tower whose id is null closes this screen with undefined instead of a subject.
    if (chosen) route.close(chosen.id === null ? undefined : { tower: chosen })
  }
  const chooseRoom = async () => {
    // The room chooser takes and gives lists: the one room goes in wrapped, and the first of those
    // chosen comes out.
    const chosen = await Navigator.push(ChooseRoomScreen, { listMotelInput: [room], hasContract: false, isFromPost: true })
    if (chosen) route.close({ room: chosen[0] })
  }
  return (
    <Scaffold title="Chọn toà nhà/phòng">
      <TowerOrRoom onTower={chooseTower} onRoom={chooseRoom} />
    </Scaffold>
  )
}
