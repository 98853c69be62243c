/*
 * Shows the toasts and the notification banners, each behind a button that sets it off.
 */
import { LumoButtonFullParent } from '~/kit/button/lumo_button'
import { Section } from '~/kit/scaffold/section'
import { LumoNotificationAlert } from '~/session/notifications/lumo_notification_alert'
import { LumoAlert } from './lumo_alert'

/**
 * Shaped like a push message: the reference is a string, even though it is a number.
 */
const bill = {
  title: 'Hoá đơn mới',
  body: 'Phòng 203: 3.500.000 đ, hạn nộp 05/03',
  data: { type: 'NEW_BILL', references_value: '5' },
}

/**
 * To see old errors give way, press showError and then showSuccess: the second tap marks the error
 * as old, and the success removes it. The middle toast has the longest text but stays one second,
 * against three for an error. The banner takes either a whole message or a title and a body.
 */
export default () => (
  <Section>
    <div style={{ display: 'grid', gap: 8 }}>
      <LumoButtonFullParent text="showError" color="var(--danger)" onPressed={() => LumoAlert.showError('Chưa chọn ảnh')} />
      <LumoButtonFullParent text="showSuccess" color="var(--done)" onPressed={() => LumoAlert.showSuccess('Thành công')} />
      <LumoButtonFullParent
        text="showToastMiddle"
        color="var(--danger)"
        onPressed={() =>
          LumoAlert.showToastMiddle('Không thể kết nối đến máy chủ, vui lòng kiểm tra lại đường truyền và thử lại sau')
        }
      />
      <LumoButtonFullParent text="Push banner" onPressed={() => LumoNotificationAlert.alertNotification(bill)} />
      <LumoButtonFullParent
        text="Chat banner"
        onPressed={() => LumoNotificationAlert.alertNotification('Nguyễn Thị Lan', 'Phòng còn trống nhé')}
      />
    </div>
  </Section>
)
