/*
 * Collects name and phone number for a new account. Both fields write into one
 * `RegisterController`; the form's button runs its check of the number, which then opens the page
 * for the code with that same controller.
 */
import { observer } from 'mobx-react-lite'
import { useController, useRoute } from '~/kit/navigator/navigator_view'
import { OutlinedTextField } from '~/kit/text_field/lumo_text_field'
import { EntryForm, EntryPage } from '~/session/entry/entry_page'
import { RegisterController } from './register_controller'
import styles from './register_screen.module.css'

const EMPTY = 'Không được để trống'
/**
 * Ten digits starting with 0, with or without a plus: `0912345678` and `+0912345678` pass,
 * `+84912345678` does not, as the 0 must come right after the plus.
 */
const isValidPhone = (text: string) => /^\+?0[0-9]{9}$/.test(text)

/** `phone`: as it was typed before it turned out to have no account. */
export default observer(function RegisterScreen({ phone }: { phone?: string }) {
  // The controller compares this route with `Navigator.top`, so a slow answer opens no code page
  // once the user has gone elsewhere.
  const route = useRoute()
  const controller = useController(() => new RegisterController(route, phone))
  return (
    <EntryPage
      picture={
        <div className={styles.picture}>
          <img src="/assets/logo_tran.png" alt="" />
        </div>
      }
      isShowBack
    >
      <EntryForm button="Đăng ký" action={controller.checkHasPhoneNumber}>
        <OutlinedTextField
          hintText="Họ và tên"
          textInputType="name"
          maxLines={1}
          autoFocus
          of={controller}
          at="name"
          validator={text => (text ? null : EMPTY)}
        />
        <OutlinedTextField
          hintText="Số điện thoại"
          textInputType="phone"
          of={controller}
          at="phone"
          validator={text => (!text ? EMPTY : isValidPhone(text) ? null : 'Số diện thoại không hợp lệ')}
        />
      </EntryForm>
    </EntryPage>
  )
})
