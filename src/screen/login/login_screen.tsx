/*
 * Shows the page that asks for a phone number. The form's button runs the controller's check of
 * the number, which pushes the page for the code if this page is still on top. The link below
 * takes the controller's current number along to the registration, so it need not be typed twice.
 * The footer doubles as a hidden switch between back-ends.
 */
import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { TextButton } from '~/kit/button/lumo_button'
import { Navigator } from '~/kit/navigator/navigator'
import { useController, useRoute } from '~/kit/navigator/navigator_view'
import { OutlinedTextField } from '~/kit/text_field/lumo_text_field'
import { RegisterScreen } from '~/screen/screens'
import { EntryForm, EntryPage } from '~/session/entry/entry_page'
import { Notice } from '~/session/entry/notice'
import { UserInfo } from '~/utils/user_info'
import { LoginController } from './login_controller'
import styles from './login_screen.module.css'

interface LoginScreenProps {
  /**
   * Also serves as the field's `autoFocus`: where it is left out, the field does not ask for the
   * focus.
   */
  isShowBack?: boolean
  /** Where it is known who wants to log in. */
  phone?: string
}

export default observer(function LoginScreen({ isShowBack, phone }: LoginScreenProps) {
  const route = useRoute()
  // The route goes along so that the controller can tell, when its answer comes, whether this page
  // is still on top.
  const controller = useController(() => new LoginController(route, phone))
  return (
    <EntryPage
      picture={<img src="/assets/anh-nen-dang-nhap.jpg" alt="" />}
      isShowBack={isShowBack}
      footer={<DevelopmentSwitch />}
    >
      <EntryForm button="Đăng nhập" action={controller.checkHasPhoneNumber}>
        <OutlinedTextField
          hintText="Số điện thoại"
          textInputType="phone"
          autoFocus={isShowBack}
          of={controller}
          at="phone"
          validator={text => (text ? null : 'Chưa nhập số điện thoại')}
        />
      </EntryForm>
      <p className={styles.register}>
        Bạn đã tài khoản chưa?{' '}
        <TextButton text="Đăng ký" onPressed={() => Navigator.push(RegisterScreen, { phone: controller.phone })} />
      </p>
    </EntryPage>
  )
})

/** Nine taps choose the other back-ends, from the next start of the app on. */
function DevelopmentSwitch() {
  // A ref, since the count draws nothing and has to outlast a render.
  const taps = useRef(0)
  return (
    <button
      type="button"
      className={styles.footer}
      onClick={() => {
        // Raised before the test, so the ninth tap gives 9 % 9 = 0 and switches; the eighteenth
        // switches back. The setting moves from null to false, and from anything else to null.
        if (++taps.current % 9 === 0) UserInfo.setRelease(UserInfo.isRelease === null ? false : null)
      }}
    >
      <Notice />
    </button>
  )
}
