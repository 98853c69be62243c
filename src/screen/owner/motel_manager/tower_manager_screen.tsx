/*
 * Lists the managers of a host with their totals, and leads to one of them or to the form for a
 * new one. The loader is wrapped once for the module, so that the search bar has texts to look
 * through; the list then uses it like a plain repository call.
 */
import { lookThrough } from '~/components/filter/look_through'
import { PersonSummary } from '~/components/person/person'
import { ManageRepository } from '~/data/repository/manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { LabelValue } from '~/kit/scaffold/row'
import type { SupportManageTower } from '~/model/support_manage_tower'
import { AddMotelManagerScreen, TowerManagerDetailScreen } from './screens'

/**
 * Name and phone number are the texts that a search is compared with; another searchable field has
 * to be added here.
 */
const getManagers = lookThrough(ManageRepository.getAllSupportManageTower, {
  texts: ({ name, phoneNumber }) => [name, phoneNumber],
})

/** The people who look after a host's rooms. */
export default function TowerManagerScreen() {
  return (
    <StatusTabList
      title="Phân quyền quản lý"
      searchInBar
      load={getManagers}
      empty="Không có quản lý nào"
      card={card}
      open={({ id }) => Navigator.push(TowerManagerDetailScreen, { id: id! })}
      add={() => Navigator.push(AddMotelManagerScreen)}
    />
  )
}

/**
 * It stands below the component that uses it, which works because the name is read only at
 * rendering, when the module has run through.
 */
const card = (manager: SupportManageTower) => (
  <>
    <PersonSummary person={manager} contact={manager.user} noAccount="Quản lý chưa tạo tài khoản" noName="" noPhone="" />
    <LabelValue label="Số toà nhà đang quản lý" value={manager.totalTowerManage} strong />
    <LabelValue label="Số phòng đang quản lý" value={manager.totalMotelManage} strong />
    <LabelValue label="Số phòng đang trống" value={manager.totalEmptyMotel} strong />
    <LabelValue label="Số hợp đồng đang quản lý" value={manager.totalContract} strong />
  </>
)
