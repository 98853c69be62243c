/*
 * Three buttons that each raise one kind of `LumoAlert`, to see them side by side: an error and a
 * success with a few words, and the middle toast with a whole sentence that needs more room.
 */
import { LumoButtonFullParent } from '~/components/button/lumo_button'
import { Section } from '~/components/scaffold/section'
import { LumoAlert } from './lumo_alert'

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
    </div>
  </Section>
)
