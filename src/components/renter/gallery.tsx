/*
 * Shows the renter views with sample people, from one with every text overlong to one with nothing
 * but an id. All of it is fixed data, built once when the module loads.
 */
import { Card } from '~/kit/scaffold/section'
import { Bill } from '~/model/bill'
import { Contract } from '~/model/contract'
import { MotelRoom } from '~/model/motel_room'
import { Renter } from '~/model/renter'
import { Tower } from '~/model/tower'
import { PersonHead } from './person_head'
import { RentalPapers } from './rental_papers'
import { RenterCard } from './renter_card'

/**
 * Long room and building names, to show how the card copes with them.
 */
const rented = Contract({
  motel: MotelRoom({ motelName: 'Phòng đôi hướng Nam tầng 3, có ban công và gác lửng' }),
  tower: Tower({ towerName: 'Chung cư mini Nguyễn Thị Minh Khai, cơ sở 2' }),
})
/**
 * The ids serve as list keys below and must differ. The first renter also fills the `PersonHead`,
 * so the list can't be empty.
 */
const renters = [
  Renter({
    id: 1,
    name: 'Đỗ Thị Thu Hương Giang Nguyễn Hoàng',
    phoneNumber: '0987654321',
    hasContract: true,
    contractActive: rented,
  }),
  Renter({
    id: 2,
    name: 'Bùi Thu Hà',
    phoneNumber: '0936242542',
    hasContract: false,
    motelName: 'P.201',
    estimateRentalPeriod: '12',
  }),
  Renter({ id: 3 }),
]

/**
 * The bills run from "1-2024" with id 0 to "12-2024" with id 11, next to an empty list of
 * contracts.
 */
export default () => (
  <>
    {renters.map(renter => (
      <Card key={renter.id}>
        <RenterCard renter={renter} hasTower />
      </Card>
    ))}
    <PersonHead person={renters[0]!} contact={null} />
    <RentalPapers
      bills={Array.from({ length: 12 }, (_, id) => Bill({ id, content: `${id + 1}-2024`, totalFinal: 3_876_500 }))}
      contracts={[]}
    />
  </>
)
