/*
 * Ties the page for the code to the login controller it is given, and keeps no state of its own.
 */
import { CodePage } from '~/session/entry/code_page'
import type { LoginController } from './login_controller'

const OtpSignUpScreen = ({ controller }: { controller: LoginController }) => (
  <CodePage
    title="Đăng nhập"
    phone={controller.phone}
    isNotSend={controller.isReviewer}
    owner={controller}
    action={controller.loginAccount}
  />
)
export default OtpSignUpScreen
