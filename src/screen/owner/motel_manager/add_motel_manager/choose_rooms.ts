import { Navigator } from '~/kit/navigator/navigator'
import { write } from '~/kit/text_field/bound'
import type { SupportManageTower } from '~/model/support_manage_tower'
import { ChooseTowerManagerScreen } from '../screens'

/** Takes over the rooms that were chosen in one building; a building without any goes. */
export async function chooseRooms(manager: SupportManageTower) {
  const towers = manager.towers ?? []
  const chosen = await Navigator.push(ChooseTowerManagerScreen, { id: manager.id ?? undefined, towers })
  if (!chosen) return
  const isKnown = towers.some(({ id }) => id === chosen.id)
  const all = isKnown ? towers.map(tower => (tower.id === chosen.id ? chosen : tower)) : [...towers, chosen]
  write(
    manager,
    'towers',
    all.filter(({ motel }) => motel?.length),
  )
}
