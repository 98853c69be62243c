/*
 * Lets the user tick one building and closes the screen with it. The user's roles decide which
 * repository method fills the picker, and the answer goes back through route.close. Opening a card
 * or adding a building pushes a further screen on top, so this one waits below with its choice
 * unanswered.
 */
import { TowerSummary } from '~/components/tower/tower'
import { ManageRepository } from '~/data/repository/manage_repository'
import { type Gives, Navigator } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { Picker } from '~/kit/picker/picker'
import { Tower } from '~/model/tower'
import { AddTowerScreen, ListMotelRoomScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

/** One of the host's buildings; who only administers chooses among those of all. Gives one without an id when none is ticked. */
export default function ChooseTowerScreen({ towerInput }: { towerInput?: Tower | null } & Gives<Tower>) {
  const route = useRoute()
  // Someone who is both admin and host loads getAllTower, as a plain host does; isAdmin without
  // isHost loads getAllAdminTowers.
  const { id, isAdmin, isHost } = DataAppController.user
  return (
    <Picker<Tower, { page: number; userId: number | null }>
      title="Chọn toà nhà"
      load={isAdmin && !isHost ? ManageRepository.getAllAdminTowers : ManageRepository.getAllTower}
      query={{ userId: id }}
      empty="Không có toà nhà nào"
      chosen={[towerInput]}
      onChosen={([tower]) => route.close(tower ?? Tower())}
      card={tower => <TowerSummary tower={tower} hideAddress />}
      open={tower => Navigator.push(ListMotelRoomScreen, { isTower: true, towerId: tower.id, tower })}
      add={() => Navigator.push(AddTowerScreen)}
    />
  )
}
