/*
 * Draws sample reservation cards, one with its details filled in and one with nothing but an id.
 */
import { Card } from '~/kit/scaffold/section'
import { MotelPost } from '~/model/motel_post'
import { ReservationMotel } from '~/model/reservation_motel'
import { User } from '~/model/user'
import { ReservationCard } from './reservation_card'

/**
 * The long note and title try out wrapping; the bare second guest tries out fallbacks such as
 * '...'.
 */
const guests = [
  ReservationMotel({
    id: 1,
    name: 'Vũ Thu Hà',
    phoneNumber: '0936511788',
    note: 'Mình cần vào ở từ đầu tháng. Hai người ở, có một xe máy và một con mèo; buổi tối sau 7 giờ gọi giúp mình nhé.',
    moPost: MotelPost({ id: 2, title: 'Phòng trọ khép kín gần Royal City, đủ đồ, giờ giấc tự do' }),
    user: User({ id: 3 }),
  }),
  ReservationMotel({ id: 2 }),
]

/**
 * Without `consult`, `RequestActions` shows neither the finishing nor the delete button.
 */
export default () =>
  guests.map(guest => (
    <Card key={guest.id}>
      <ReservationCard reservation={guest} isConsulted={false} />
    </Card>
  ))
