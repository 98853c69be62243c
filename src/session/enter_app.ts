import { runInAction } from 'mobx'
import { FCMMess } from '~/data/firebase/fcm_mess'
import { Navigator, type Screen } from '~/kit/navigator/navigator'
import { Badge } from '~/model/badge'
import { User } from '~/model/user'
import {
  NavigatorApp,
  PostFindRoomScreen,
  PostRoommateScreen,
  ProductUserDetailScreen,
  ProductUserScreen,
  RoomInformationScreen,
} from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { UserInfo } from '~/utils/user_info'
import { wait } from '~/utils/wait'

export interface Login {
  token: string
  /** Of its user. */
  id: number | null
}

/** Whoever owns this token is logged in from now on; nothing of the one before stays, even when the new counters do not arrive. */
export async function startSession({ token, id }: Login) {
  await UserInfo.setToken(token, id)
  FCMMess.initToken()
  runInAction(() => {
    DataAppController.badge = Badge()
    DataAppController.user = User({ id })
  })
  await getBadgeSoon()
}

/** The new counters mostly come at once, and the app opens with them. A line that hangs holds nobody up who is in already. */
export const getBadgeSoon = () => Promise.race([DataAppController.getBadge(), wait(2000)])

const offers: Screen<any>[] = [
  RoomInformationScreen,
  PostFindRoomScreen,
  PostRoommateScreen,
  ProductUserScreen,
  ProductUserDetailScreen,
]

export function openApp() {
  if (UserInfo.token === null) return // the back-end has just refused it: nothing may cover the notice that says so
  // A guest who logs in from a post wants to call its author, or to keep it; from a product, to buy it.
  const offer = DataAppController.isLogin ? undefined : Navigator.stack.findLast(({ target }) => offers.includes(target))
  runInAction(() => {
    DataAppController.isLogin = true
    Navigator.replaceAll(NavigatorApp)
    if (offer) Navigator.push(offer.target, offer.props)
  })
}

/** The one way into the app, after a login and at every change of the account. */
export async function enterApp(login: Login) {
  await startSession(login)
  openApp()
}
