/*
 * Lists contracts under tabs by status and pushes AddContractScreen both to open one and to make
 * one. An ended contract is opened with the flag that makes that screen read-only and leaves it
 * without buttons.
 */
import { ContractCard } from '~/components/contract/contract_card'
import { contractStatus } from '~/const/status'
import { ManageRepository } from '~/data/repository/manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { AddContractScreen } from '~/screen/screens'

/** The contracts that a host has made. */
export default function ContractScreen({ initTab, isNext }: { initTab?: number; isNext?: boolean }) {
  return (
    <StatusTabList
      title="Hợp đồng"
      load={ManageRepository.getAllContract}
      tabs={contractStatus.tabs('contractStatus')}
      initTab={initTab}
      search="Tên, sđt người đại diện"
      range
      empty="Không có hợp đồng"
      card={contract => <ContractCard contract={contract} />}
      open={({ id, status }) => Navigator.push(AddContractScreen, { contractId: id!, ignoring: status === contractStatus.ended })}
      add={async list => {
        // Waits for the pushed screen to close. Only the result 'create_success' brings the first
        // tab forward; after other results the list stays where it is.
        if ((await Navigator.push(AddContractScreen)) === 'create_success') list.showTab(0)
      }}
      isNext={isNext}
    />
  )
}
