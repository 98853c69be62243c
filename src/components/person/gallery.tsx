/*
 * Shows PersonSummary in the cards it is used in: one for each renter, with ways to reach them,
 * and one for an account at a larger size with the VIP picture. The account's card passes no
 * `contact`, so it has no buttons to call or chat. All taps lead to the same alert.
 */
import { kycStatus } from '~/const/status'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { CardActions, SmallButton } from '~/kit/scaffold/card_parts'
import { LabelValue } from '~/kit/scaffold/row'
import { Card } from '~/kit/scaffold/section'
import { Renter } from '~/model/renter'
import { User } from '~/model/user'
import { PersonSummary } from './person'

const press = () => LumoAlert.showSuccess('Thành công')
/**
 * Serves as the first renter's account and as the person of the last card. The verified mark
 * follows the person shown, not the contact.
 */
const user = User({ id: 1, name: 'Vũ Quốc Khánh', phoneNumber: '0903000001', kycStatus: kycStatus.verified })
/**
 * The first has a contract and so gets the invoice button, the second tries long texts, and the
 * third has only an id, to show what replaces missing facts.
 */
const renters = [
  Renter({ id: 1, name: 'Lê Hoàng Nam', phoneNumber: '0901000002', hasContract: true, motelName: 'P.301', user }),
  Renter({
    id: 2,
    name: 'Nguyễn Tôn Nữ Hoàng Phương Uyên',
    phoneNumber: '+84 901 000 0023',
    motelName: 'Phòng đôi hướng Nam tầng 3, có ban công và gác lửng',
  }),
  Renter({ id: 3 }),
]

export default () => (
  <>
    {renters.map(renter => (
      <Card key={renter.id} onPressed={press}>
        <PersonSummary person={renter} contact={renter.user} />
        <LabelValue label="Só/tên phòng: " value={renter.motelName} />
        <LabelValue label="Thời hạn thuê dự kiến: " value={`${renter.estimateRentalPeriod ?? ''} tháng`} />
        <CardActions>
          {renter.hasContract ? (
            <SmallButton text="Hoá đơn" tone="done" onPressed={press} />
          ) : (
            <SmallButton text="Tạo hợp đồng" tone="done" onPressed={press} />
          )}
          <SmallButton text="Xoá" tone="danger" onPressed={press} />
        </CardActions>
      </Card>
    ))}
    <Card onPressed={press}>
      <PersonSummary person={user} size={70} isVip>
        <p>
          Ngày tạo : <time>12-03-2024</time>
        </p>
      </PersonSummary>
      <CardActions>
        <SmallButton text="Khoá tài khoản" tone="danger" onPressed={press} />
      </CardActions>
    </Card>
  </>
)
