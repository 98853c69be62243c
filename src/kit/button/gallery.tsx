/*
 * Shows the filled, outlined, greyed and text-only buttons; a press is answered with a success
 * toast.
 */
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Section } from '~/kit/scaffold/section'
import { LumoButtonFullParent, LumoButtonSizeChild, TextButton } from './lumo_button'

const press = () => LumoAlert.showSuccess('Thành công')

/**
 * The second button gets the same `press`, but `isLoading` drops the handler and the custom
 * colours, so no toast may appear. The pair in the flex row shows full-width buttons sharing one
 * line, with labels of different length.
 */
export default () => (
  <Section>
    <div style={{ display: 'grid', gap: 8, justifyItems: 'center' }}>
      <LumoButtonFullParent text="Xác nhận" onPressed={press} />
      <LumoButtonFullParent text="Xác nhận" onPressed={press} isLoading />
      <LumoButtonFullParent
        text="Từ chối"
        color="var(--surface)"
        textColor="var(--brand-deep)"
        borderColor="var(--brand)"
        onPressed={press}
      />
      <div style={{ display: 'flex', gap: 12, width: '100%' }}>
        <LumoButtonFullParent text="Cập nhật phân quyền" onPressed={press} />
        <LumoButtonFullParent text="Cập nhật admin" onPressed={press} />
      </div>
      <LumoButtonSizeChild text="Đăng nhập" onPressed={press} />
      <TextButton text="Gửi lại mã" onPressed={press} />
    </div>
  </Section>
)
