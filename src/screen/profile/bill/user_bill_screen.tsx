/*
 * Lists the renter's bills under one tab per bill status, with a date range to narrow them.
 * Pressing a card passes on only the id, so the details screen fetches the bill afresh instead of
 * showing the list's copy.
 */
import { BillCard } from '~/components/bill/bill_card'
import { billStatus } from '~/const/status'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { UserBillDetailsScreen } from '~/screen/screens'

/** What a renter has to pay, and has paid. */
export default function UserBillScreen() {
  return (
    <StatusTabList
      title="Hóa đơn"
      load={UserManageRepository.getUserAllBill}
      tabs={billStatus.tabs()}
      range
      empty="Không có hóa đơn"
      card={bill => <BillCard bill={bill} />}
      open={({ id }) => Navigator.push(UserBillDetailsScreen, { id: id! })}
    />
  )
}
