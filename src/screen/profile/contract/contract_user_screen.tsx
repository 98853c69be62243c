/*
 * Lists the renter's contracts with status tabs, a search and a date range. The tabs filter on
 * contractStatus, which is named explicitly here. Opening a card passes only the id to the
 * contract screen.
 */
import { ContractCard } from '~/components/contract/contract_card'
import { renterContractStatus } from '~/const/status'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { UpdateContractScreen } from '~/screen/screens'

/** The contracts in which the user is a renter. */
export default function ContractUserScreen() {
  return (
    <StatusTabList
      title="Hợp đồng"
      load={UserManageRepository.getAllContractUser}
      tabs={renterContractStatus.tabs('contractStatus')}
      search="Tìm kiếm hợp đồng"
      range
      empty="Không có hợp đồng"
      card={contract => <ContractCard contract={contract} isRenter />}
      open={({ id }) => Navigator.push(UpdateContractScreen, { id: id! })}
    />
  )
}
