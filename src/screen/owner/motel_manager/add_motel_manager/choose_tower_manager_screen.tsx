import { TowerSummary } from '~/components/tower/tower'
import { ManageRepository } from '~/data/repository/manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { type Gives, Navigator } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import type { Tower } from '~/model/tower'
import { ChooseRoomManageScreen } from '../screens'

interface ChooseTowerManagerProps {
  /** Of the manager who is edited; nobody's where he is new. */
  id?: number
  /** With the rooms that he has so far. */
  towers: Tower[]
}

/** Gives one building with the rooms that were chosen in it. */
export default function ChooseTowerManagerScreen({ id, towers }: ChooseTowerManagerProps & Gives<Tower>) {
  const route = useRoute()
  const chooseRooms = async (tower: Tower) => {
    const chosen = towers.find(other => other.id === tower.id)?.motel ?? []
    const motel = await Navigator.push(ChooseRoomManageScreen, { managerId: id, towerId: tower.id!, chosen })
    // Those that he has already stay as they are: only so it shows when somebody else takes one from him.
    if (motel) route.close({ ...tower, motel: motel.map(room => chosen.find(({ id }) => id === room.id) ?? room) })
  }
  return (
    <StatusTabList
      title="Phân quyền quản lý"
      searchInBar
      load={getOwnTowers}
      empty="Không có toà nhà nào"
      card={tower => <TowerSummary tower={tower} />}
      open={chooseRooms}
      isKept
    />
  )
}

/** Whoever looks after a building for somebody else can't pass it on. */
async function getOwnTowers(call: { page: number; search?: string }) {
  const { data } = await ManageRepository.getAllTower({ ...call, search: call.search || undefined })
  return { data: data && { ...data, items: data.items?.filter(tower => !tower.isSupportManageTower) ?? null } }
}
