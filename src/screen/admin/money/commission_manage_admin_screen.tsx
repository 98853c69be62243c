/*
 * Lists commissions that hosts have to pay, by status and date range, and leads to the page where
 * a payment is confirmed.
 */
import { CommissionCard } from '~/components/commission/commission_card'
import { commissionStatus } from '~/const/status'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { CommissionDetailAdminScreen } from '~/screen/screens'

/** What hosts owe the platform for renters whom others have brought. */
export default function CommissionManageAdminScreen() {
  // A row hands over just its id; the details page loads the commission itself, so it doesn't
  // depend on how old the row is.
  return (
    <StatusTabList
      title="Quản lý hoa hồng chủ nhà"
      load={AdminManageRepository.getAllCommissionAdmin}
      tabs={commissionStatus.tabs()}
      range
      empty="Không có yêu cầu nào"
      card={commission => <CommissionCard commission={commission} />}
      open={({ id }) => Navigator.push(CommissionDetailAdminScreen, { id: id! })}
    />
  )
}
