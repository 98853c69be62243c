import type { User } from '~/model/user'
import { ChooseTypeUserScreen, NavigatorApp, UpdatePhoneScreen } from '~/screen/screens'

/** What the app opens with. There is no user where nobody is logged in, or where the back-end could not be asked who it is. */
export function firstScreen(user: User | null) {
  if (user?.id && !user.phoneNumber) return { screen: UpdatePhoneScreen }
  if (user && user.isHost === null) return { screen: ChooseTypeUserScreen }
  return { screen: NavigatorApp, selectedIndex: user?.listMotelRented?.length ? 3 : 0 }
}
