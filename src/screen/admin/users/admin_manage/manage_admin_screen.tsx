import { PersonSummary } from '~/components/person/person'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { AdminDetailScreen } from '../screens'

export default function ManageAdminScreen() {
  return (
    <StatusTabList
      title="Quản lý admin"
      load={AdminManageRepository.getAllUsers}
      query={{ isAdmin: true }}
      card={user => <PersonSummary person={user} size={70} noName="Chưa có tên" noPhone="" />}
      open={({ id }) => Navigator.push(AdminDetailScreen, { userId: id! })}
    />
  )
}
