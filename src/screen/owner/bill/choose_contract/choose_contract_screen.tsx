/*
 * Lets the user pick one contract in force and closes the route with it. The button in the app bar
 * opens the building filter; the building that comes back is kept in state, and its id joins the
 * fixed status in the query. A contract id from the caller is wrapped in a bare Contract, so that
 * the picker has something to show as chosen.
 */
import { useState } from 'react'
import { MdFilterAlt, MdOutlineFilterAlt } from 'react-icons/md'
import { ContractCard } from '~/components/contract/contract_card'
import { contractStatus } from '~/const/status'
import { ManageRepository } from '~/data/repository/manage_repository'
import { AppBarButton } from '~/kit/appbar/lumo_appbar'
import { type Gives, Navigator } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { Picker } from '~/kit/picker/picker'
import { Contract } from '~/model/contract'
import type { Tower } from '~/model/tower'
import { AddContractScreen } from '~/screen/screens'
import { TowerFilterScreen } from '../screens'

/** The contract that a bill is for, among those in force. */
export default function ChooseContractScreen({ contractId: id }: { contractId: number | null } & Gives<Contract>) {
  const route = useRoute()
  const [tower, setTower] = useState<Tower>()
  const filter = async () => {
    // Leaving the filter without a choice gives nothing, and the building chosen before stays.
    // This handler can swap one building for another but does not clear it.
    const chosen = await Navigator.push(TowerFilterScreen)
    if (chosen) setTower(chosen)
  }
  return (
    <Picker
      title="Chọn hợp đồng"
      actions={<AppBarButton label="Chọn tòa nhà" icon={tower ? <MdFilterAlt /> : <MdOutlineFilterAlt />} onPressed={filter} />}
      load={ManageRepository.getAllContract}
      query={{ contractStatus: contractStatus.inForce, towerId: tower?.id }}
      search="Tìm kiếm theo phòng"
      empty="Không có hợp đồng"
      card={contract => <ContractCard contract={contract} hasRent />}
      open={({ id }) => Navigator.push(AddContractScreen, { contractId: id! })}
      chosen={[id ? Contract({ id }) : null]}
      stays
      none="Bạn chưa chọn hợp đồng nào"
      onChosen={([chosen]) => route.close(chosen)}
    />
  )
}
