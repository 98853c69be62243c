import { runInAction } from 'mobx'
import { Navigator } from '~/components/navigator/navigator'
import { FCMMess } from '~/data/firebase/fcm_mess'
import { Badge } from '~/model/badge'
import { User } from '~/model/user'
import { DataAppController } from '~/screen/data_app_controller/data_app_controller'
import { NavigatorApp } from '~/screen/screens'
import { UserInfo } from '~/utils/user_info'

/**
 * Whoever owns this token is logged in from now on; nothing of the one before stays, even when the new counters do not
 * arrive. False when the back-end refuses the token: the user is being told so, and nothing may cover that.
 */
export async function startSession(token: string) {
  await UserInfo.setToken(token)
  FCMMess.initToken()
  runInAction(() => {
    DataAppController.badge = Badge()
    DataAppController.user = User()
  })
  await DataAppController.getBadge()
  return UserInfo.token === token
}

export const openApp = () =>
  runInAction(() => {
    DataAppController.isLogin = true
    Navigator.replaceAll(NavigatorApp)
  })

/** The one way into the app, after a login and at every change of the account. */
export async function enterApp(token: string) {
  if (await startSession(token)) openApp()
}
