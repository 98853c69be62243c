/*
 * Shows the shared ContactForm over the reservation that ReservationMotelController prepares.
 */
import { ContactForm } from '~/components/contact_form/contact_form'
import { useController, useRoute } from '~/kit/navigator/navigator_view'
import { ReservationMotelController } from './reservation_motel_controller'

/** Asks a host to hold a place. */
export default function ReservationMotelScreen({ moPostId, hostId }: { moPostId: number; hostId: number | null }) {
  const route = useRoute()
  // `hostId` may be null, as when the room's page had not loaded its post yet; the request then
  // goes out with the post's id alone.
  const { reservation, sending } = useController(() => new ReservationMotelController(moPostId, hostId, () => route.close()))
  return (
    <ContactForm
      title="Giữ chỗ"
      intro={'Vui lòng để lại thông tin đặt phòng\nchủ phòng sẽ liên hệ lại cho bạn sớm nhất có thể'}
      record={reservation}
      save={sending}
    />
  )
}
