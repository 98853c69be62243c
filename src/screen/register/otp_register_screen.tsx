/*
 * Asks for the code that `onSignUp` registers with, for the number already held by the controller.
 */
import { CodePage } from '~/session/entry/code_page'
import type { RegisterController } from './register_controller'

const OtpRegisterScreen = ({ controller }: { controller: RegisterController }) => (
  <CodePage title="Đăng ký" phone={controller.phone} owner={controller} action={controller.onSignUp} />
)
export default OtpRegisterScreen
