/*
 * Lists the accounts for which isAdmin is true, each as a summary. Opening one passes just its id,
 * and the detail page loads the account by it.
 */
import { AccountSummary } from '~/components/person/account_summary'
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
      card={user => <AccountSummary user={user} />}
      open={({ id }) => Navigator.push(AdminDetailScreen, { userId: id! })}
    />
  )
}
