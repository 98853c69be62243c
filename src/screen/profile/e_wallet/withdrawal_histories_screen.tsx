/*
 * Shows the user's withdrawal requests as cards and opens the detail screen for the one tapped.
 * Only the request's id travels on. The repository method is handed over uncalled, so the list
 * decides when to load.
 */
import { WithdrawalCard } from '~/components/withdrawal/withdrawal_card'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { UserWithdrawalDetailScreen } from './screens'

/** What a collaborator has asked for, and what became of it. */
export default function WithdrawalHistoriesScreen() {
  return (
    <StatusTabList
      title="Lịch sử rút tiền"
      load={UserManageRepository.getAllRequestWithdrawal}
      empty="Chưa có lịch sử rút tiền"
      card={request => <WithdrawalCard request={request} />}
      open={({ id }) => Navigator.push(UserWithdrawalDetailScreen, { id: id! })}
    />
  )
}
