/*
 * Shows the bills in a list with status tabs, loaded through UserManageRepository. Opening a card
 * pushes the details screen with the id of that bill, and adding pushes the form for a new one.
 * isNext is just handed on to the list.
 */
import { BillCard } from '~/components/bill/bill_card'
import { billStatus } from '~/const/status'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { AddBillScreen, BillDetails } from '~/screen/screens'

/** The bills that a host has written. */
export default function BillScreen({ isNext }: { isNext?: boolean }) {
  return (
    <StatusTabList
      title="Hóa đơn"
      load={UserManageRepository.getAllBill}
      tabs={billStatus.tabs()}
      range
      empty="Không có hóa đơn"
      card={bill => <BillCard bill={bill} hasTower />}
      open={({ id }) => Navigator.push(BillDetails, { id: id! })}
      add={() => Navigator.push(AddBillScreen)}
      isNext={isNext}
    />
  )
}
