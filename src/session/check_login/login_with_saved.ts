import { FCMMess } from '~/data/firebase/fcm_mess'
import { RecordAction } from '~/kit/record_action/record_action'
import type { UserLogin } from '~/model/user_login'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { enterApp } from '~/session/enter_app'

/** Logs in with a saved account: its own token opens the app, no new code is needed. */
export const loginWithSaved = new RecordAction({
  send: async (account: UserLogin) => {
    await FCMMess.deleteToken(DataAppController.user.id) // this phone gets no more pushes for who is here now
    await enterApp(account.token!)
  },
})
