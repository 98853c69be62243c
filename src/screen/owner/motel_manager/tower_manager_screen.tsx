import { isFound } from '~/components/address/plain_text'
import { PersonSummary } from '~/components/person/person'
import { ManageRepository } from '~/data/repository/manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { LabelValue } from '~/kit/scaffold/row'
import type { SupportManageTower } from '~/model/support_manage_tower'
import { AddMotelManagerScreen, TowerManagerDetailScreen } from './screens'

/** The people who look after a host's rooms. */
export default function TowerManagerScreen() {
  return (
    <StatusTabList
      title="Phân quyền quản lý"
      searchInBar
      load={search}
      empty="Không có quản lý nào"
      card={card}
      open={({ id }) => Navigator.push(TowerManagerDetailScreen, { id: id! })}
      add={() => Navigator.push(AddMotelManagerScreen)}
    />
  )
}

/** The back-end knows no search among managers; a host has few. */
async function search({ page, search = '' }: { page: number; search?: string }) {
  const { data } = await ManageRepository.getAllSupportManageTower({ page })
  const isMeant = ({ name, phoneNumber }: SupportManageTower) => isFound(search, `${name ?? ''} ${phoneNumber ?? ''}`)
  return { data: data && { ...data, items: data.items?.filter(isMeant) ?? null } }
}

const card = (manager: SupportManageTower) => (
  <>
    <PersonSummary person={manager} contact={manager.user} noAccount="Quản lý chưa tạo tài khoản" noName="" noPhone="" />
    <LabelValue label="Số toà nhà đang quản lý" value={manager.totalTowerManage} strong />
    <LabelValue label="Số phòng đang quản lý" value={manager.totalMotelManage} strong />
    <LabelValue label="Số phòng đang trống" value={manager.totalEmptyMotel} strong />
    <LabelValue label="Số hợp đồng đang quản lý" value={manager.totalContract} strong />
  </>
)
