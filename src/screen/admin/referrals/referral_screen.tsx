/*
 * Lists collaborators without status tabs or a query of its own. Tapping one passes the whole user
 * on, not just the id, because the detail page draws its summary from that object and takes the id
 * and referral code from it.
 */
import { AccountSummary } from '~/components/person/account_summary'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { ReferralDetailScreen } from './screens'

export default function ReferralScreen() {
  return (
    <StatusTabList
      title="Quản lý cộng tác viên"
      load={AdminManageRepository.getAllReferral}
      empty="Chưa có cộng tác viên nào"
      card={user => <AccountSummary user={user} />}
      open={user => Navigator.push(ReferralDetailScreen, { user })}
      isKept
    />
  )
}
