import { Navigator } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { LoginScreen } from '~/screen/screens'
import { DataAppController } from './data_app_controller/data_app_controller'

/** On a slow line that takes a while: what is tapped meanwhile would open a second time. */
const finding = new RecordAction({ send: () => DataAppController.findUser() })

/** Does what only a known user may do. A guest is asked to log in instead. */
export async function forUser(act: () => unknown) {
  if (!DataAppController.isLogin) Navigator.push(LoginScreen, { isShowBack: true })
  else if ((await finding.run()) && DataAppController.badge.currentUser) act()
}
