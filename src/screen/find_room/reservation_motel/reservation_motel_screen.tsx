import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { RecordForm } from '~/components/form/record_form'
import { useRoute } from '~/components/navigator/navigator_view'
import { Card, Section } from '~/components/scaffold/section'
import { bound } from '~/components/text_field/bound'
import { LumoTextFieldNoBorder } from '~/components/text_field/lumo_text_field'
import { notEmpty, tenLong } from '~/components/text_field/validators'
import { ReservationMotelController } from './reservation_motel_controller'
import styles from './reservation_motel_screen.module.css'

/** Asks a host to hold a place. */
export default observer(function ReservationMotelScreen({ moPostId, hostId }: { moPostId: number; hostId: number | null }) {
  const route = useRoute()
  const [{ reservation, sending }] = useState(() => new ReservationMotelController(moPostId, hostId, () => route.close()))
  return (
    <RecordForm title="Giữ chỗ" button="Gửi thông tin" save={sending}>
      <p className={styles.intro}>{'Vui lòng để lại thông tin đặt phòng\nchủ phòng sẽ liên hệ lại cho bạn sớm nhất có thể'}</p>
      <Section flush>
        <LumoTextFieldNoBorder
          labelText="Họ và tên"
          isRequired
          hintText="Nhập họ và tên"
          textInputType="text"
          {...bound(reservation, 'name')}
          validator={notEmpty}
        />
        <LumoTextFieldNoBorder
          labelText="Số điện thoại"
          isRequired
          hintText="Nhập số điện thoại"
          textInputType="phone"
          {...bound(reservation, 'phoneNumber')}
          validator={tenLong}
        />
      </Section>
      <Card>
        <LumoTextFieldNoBorder labelText="Ghi chú" hintText="Nhập ghi chú" maxLines={5} {...bound(reservation, 'note')} />
      </Card>
    </RecordForm>
  )
})
