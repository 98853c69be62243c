/*
 * Lists contracts by status, narrowed by an account filter that starts with the logged-in user. A
 * row opens the contract form with its id, while the add button opens the same form without one.
 */
import { useAccountFilter } from '~/components/account_filter/account_filter'
import { ContractCard } from '~/components/contract/contract_card'
import { contractStatus } from '~/const/status'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { AddContractScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

/** The contracts of every host; at first those of who is looking. */
export default function ContractAdminScreen() {
  // The starting account makes the first query ask for one user's contracts instead of those of
  // everybody.
  const filter = useAccountFilter(DataAppController.user)
  return (
    <StatusTabList
      title={filter.title('Hợp đồng')}
      actions={filter.button}
      load={AdminManageRepository.getAllContractAdmin}
      query={{ userId: filter.userId }}
      tabs={contractStatus.tabs('contractStatus')}
      initTab={1}
      search="Tên, sđt người đại diện"
      range
      empty="Không có hợp đồng"
      card={contract => <ContractCard contract={contract} hasRent />}
      open={({ id, status }) => Navigator.push(AddContractScreen, { contractId: id!, ignoring: status === contractStatus.ended })}
      add={async list => {
        // The list starts at tab 1, but a contract just created is looked for at tab 0, so the
        // list moves there. Any other result, such as leaving the form early, keeps the current
        // tab.
        if ((await Navigator.push(AddContractScreen)) === 'create_success') list.showTab(0)
      }}
    />
  )
}
