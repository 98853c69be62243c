import { Navigator } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { LoginScreen } from '~/screen/screens'
import { DataAppController } from './data_app_controller/data_app_controller'

const asking = new RecordAction({
  send: async (act: () => unknown) => {
    if (await DataAppController.findUser()) act()
  },
})

/** Does what only a known user may do. A guest is asked to log in instead. */
export const forUser = (act: () => unknown) =>
  DataAppController.isLogin ? asking.run(act) : Navigator.push(LoginScreen, { isShowBack: true })
