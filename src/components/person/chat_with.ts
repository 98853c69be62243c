import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Navigator } from '~/kit/navigator/navigator'
import type { User } from '~/model/user'
import { ChatDetailScreen } from '~/screen/screens'

/** Whoever a host only wrote down may have no account yet. */
export const chatWith = (account: User | null | undefined, noAccount = 'Người thuê chưa tạo tài khoản') =>
  account ? Navigator.push(ChatDetailScreen, { user: account }) : LumoAlert.showError(noAccount)
