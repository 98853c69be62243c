/*
 * Shows bills of all accounts as a tabbed list that an account filter can narrow to one person.
 */
import { useAccountFilter } from '~/components/account_filter/account_filter'
import { BillCard } from '~/components/bill/bill_card'
import { billStatus } from '~/const/status'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { AddBillScreen, BillDetails } from '~/screen/screens'

/** Every bill of the service. */
export default function BillAdminScreen() {
  // One filter feeds the title, the button in the bar and the userId of the query, so the heading
  // and the rows speak of the same account.
  const filter = useAccountFilter()
  return (
    <StatusTabList
      title={filter.title('Hóa đơn')}
      actions={filter.button}
      load={AdminManageRepository.getAllBillAdmin}
      query={{ userId: filter.userId }}
      tabs={billStatus.tabs()}
      range
      empty="Không có hóa đơn"
      card={bill => <BillCard bill={bill} hasHost hasTower />}
      open={({ id }) => Navigator.push(BillDetails, { id: id! })}
      add={() => Navigator.push(AddBillScreen)}
    />
  )
}
