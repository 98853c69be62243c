/*
 * Lists the payout requests of collaborators by status and date range, and opens the details of
 * the one that is tapped.
 */
import { WithdrawalCard } from '~/components/withdrawal/withdrawal_card'
import { adminWithdrawalTabs } from '~/const/status'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { WithdrawalDetailsScreen } from '~/screen/screens'

/** Collaborators who want their commissions paid out. */
export default function AdminWithdrawalScreen() {
  // The tabs come from a set of states meant for administrators, and hasName asks the card for the
  // name, as the rows belong to different people.
  return (
    <StatusTabList
      title="Quản lý rút tiền"
      load={AdminManageRepository.getAllWithdrawalAdmin}
      tabs={adminWithdrawalTabs.tabs()}
      range
      empty="Không có yêu cầu nào"
      card={request => <WithdrawalCard request={request} hasName />}
      open={({ id }) => Navigator.push(WithdrawalDetailsScreen, { id: id! })}
    />
  )
}
