/*
 * Shows contract cards side by side for viewing, fed with fixed sample data instead of a loaded
 * contract.
 */
import { contractStatus } from '~/const/status'
import { Card } from '~/kit/scaffold/section'
import { Contract } from '~/model/contract'
import { MotelRoom } from '~/model/motel_room'
import { Renter } from '~/model/renter'
import { ContractCard } from './contract_card'

/**
 * The long names test how the card copes with little width. One renter has `isRepresent` set, so a
 * search for the representative finds somebody.
 */
const contract = Contract({
  status: contractStatus.depositPaid,
  money: 3_500_000,
  depositMoney: 112_500_000,
  listRenter: [Renter({ name: 'Đỗ Thị Thu Hương Giang Nguyễn Hoàng', phoneNumber: '0987654321', isRepresent: true })],
  motel: MotelRoom({
    towerId: 1,
    towerName: 'Chung cư mini Nguyễn Thị Minh Khai, cơ sở 2',
    motelName: 'P.301',
    phoneNumber: '0902000001',
    capacity: 3,
    sex: 0,
    area: 25,
  }),
})

/**
 * The same contract appears with and without `isRenter`; the last card gets a contract with
 * defaults only.
 */
export default () => (
  <>
    <Card>
      <ContractCard contract={contract} />
    </Card>
    <Card>
      <ContractCard contract={contract} isRenter />
    </Card>
    <Card>
      <ContractCard contract={Contract()} hasRent />
    </Card>
  </>
)
