/*
 * Lists the commissions of a host under status tabs, loaded through ManageRepository. Opening a
 * card pushes the detail screen with its id, where the payment is reported; nothing can be added
 * from here.
 */
import { CommissionCard } from '~/components/commission/commission_card'
import { commissionStatus } from '~/const/status'
import { ManageRepository } from '~/data/repository/manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { CommissionDetailManageScreen } from '~/screen/screens'

/** What a host owes the platform for renters who came through it. */
export default function CommissionManageScreen() {
  return (
    <StatusTabList
      title="Quản lý hoa hồng"
      load={ManageRepository.getAllCommissionManage}
      tabs={commissionStatus.tabs()}
      range
      empty="Không có yêu cầu nào"
      card={commission => <CommissionCard commission={commission} isOwn />}
      open={({ id }) => Navigator.push(CommissionDetailManageScreen, { id: id! })}
    />
  )
}
