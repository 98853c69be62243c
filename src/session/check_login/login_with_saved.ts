import { FCMMess } from '~/data/firebase/fcm_mess'
import { Navigator } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import type { UserLogin } from '~/model/user_login'
import { LoginScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { enterApp } from '~/session/enter_app'

/** Logs in with a saved account: its own token opens the app, no new code is needed until the back-end refuses it. */
export const loginWithSaved = new RecordAction({
  send: async (account: UserLogin) => {
    const { token, id, phoneNumber } = account
    if (!token) {
      Navigator.push(LoginScreen, { isShowBack: true, phone: phoneNumber ?? '' })
      return
    }
    await FCMMess.deleteToken(DataAppController.user.id) // this phone gets no more pushes for who is here now
    await enterApp({ token, id })
  },
  failed: () => FCMMess.register(), // whoever stays here gets his pushes again
})
