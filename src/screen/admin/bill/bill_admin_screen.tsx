import { MdApartment, MdHome, MdPerson } from 'react-icons/md'
import { useAccountFilter } from '~/components/account_filter/account_filter'
import { billStatus } from '~/const/status'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { IconLine, MoneyLine } from '~/kit/scaffold/card_parts'
import type { Bill } from '~/model/bill'
import { AddBillScreen, BillDetails } from '~/screen/screens'

/** Every bill of the service. */
export default function BillAdminScreen() {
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
      card={card}
      open={({ id }) => Navigator.push(BillDetails, { id: id! })}
      add={() => Navigator.push(AddBillScreen)}
    />
  )
}

const card = ({ host, motel, totalMoneyMotel, totalMoneyService, totalFinal }: Bill) => (
  <>
    <IconLine icon={<MdPerson />}>Chủ nhà: {host?.name}</IconLine>
    {motel?.towerId && <IconLine icon={<MdApartment />}>{motel.towerName}</IconLine>}
    <IconLine icon={<MdHome />}>{motel?.motelName}</IconLine>
    <MoneyLine label="Tiền phòng :" money={totalMoneyMotel} />
    <MoneyLine label="Tiền dịch vụ :" money={totalMoneyService} />
    <MoneyLine label="Tổng thanh toán :" money={totalFinal} total="done" />
  </>
)
