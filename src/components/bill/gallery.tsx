/*
 * Shows the bill components with made-up data: a card with everything on it, a card of an empty
 * bill, the facts of a bill, and its services once in the host's words and once in the renter's.
 * The same bill feeds all but the empty card, so the variants can be compared side by side.
 */
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { MoneyLine } from '~/kit/scaffold/card_parts'
import { Card } from '~/kit/scaffold/section'
import { Bill, ServiceClose } from '~/model/bill'
import { MotelRoom } from '~/model/motel_room'
import { Service } from '~/model/service'
import { User } from '~/model/user'
import { DateTime } from '~/utils/date_time'
import { BillCard } from './bill_card'
import { BillFacts } from './bill_facts'
import { BillServices, hostWords, renterWords } from './bill_services'

const press = () => LumoAlert.showSuccess('Thành công')
const icon = (name: string) => `assets/icon_images/${name}.png`
/**
 * One line for each of the codes 0, 1, 2 and 4. Code 2 has a row in the renter's words but not in
 * the host's, so the two lists differ there. The total fits the meter: 1503 − 120 = 1383, times
 * 25,000 is 34,575,000; the other lines merely share it. Long names and absent icons try out the
 * layout.
 */
const lines = [
  { serviceName: 'Điện', serviceIcon: icon('dien'), serviceUnit: 'kWh', typeUnit: 0, oldQuantity: 120, quantity: 1503 },
  { serviceName: 'Vệ sinh hành lang, cầu thang và khu để xe', serviceUnit: 'Người', typeUnit: 1, quantity: 12 },
  { serviceName: 'Internet', serviceIcon: icon('icon-mang'), typeUnit: 2, quantity: 1 },
  { serviceName: 'Sửa khoá', typeUnit: 4, quantity: 2 },
].map(line => Service({ ...line, serviceCharge: 25_000, total: 34_575_000, images: ['/assets/images/room.png'] }))
/**
 * Months count from 0 in `Date`, so 11 is December, as in `content`. The final sum is 112,500,000
 * + 34,575,000.
 */
const bill = Bill({
  id: 1204,
  content: '12-2026',
  datePayment: DateTime.of(new Date(2026, 11, 3)),
  motel: MotelRoom({
    motelName: 'Phòng đôi hướng Nam tầng 3',
    towerId: 1,
    towerName: 'Chung cư mini Nguyễn Thị Minh Khai, cơ sở 2',
  }),
  host: User({ name: 'Nguyễn Thị Lan' }),
  note: 'Thanh toán trước ngày 5 hằng tháng. Tháng này có thêm tiền sửa khoá cửa chính, chủ nhà chịu một nửa.',
  totalMoneyMotel: 112_500_000,
  totalMoneyService: 34_575_000,
  totalFinal: 147_075_000,
  serviceClose: ServiceClose({ serviceCloseItems: lines }),
})

export default () => (
  <>
    <Card onPressed={press}>
      <BillCard bill={bill} hasHost hasTower />
    </Card>
    <Card onPressed={press}>
      <BillCard bill={Bill()} />
    </Card>
    <BillFacts bill={bill} title={`Mã hoá đơn: ${bill.id}`} note={`Ghi chú: ${bill.note}`} hasMonth hasTower>
      <MoneyLine label="Tổng thanh toán :" money={bill.totalFinal} total />
    </BillFacts>
    <BillServices bill={bill} words={hostWords} />
    <BillServices bill={bill} words={renterWords} />
  </>
)
