import { UserLoginAdapter } from '~/model/user_login'
import { BoxStore } from '~/platform/box_store'

/** The accounts that have signed in on this phone, with their login tokens. */
export const SavedAccounts = new BoxStore('USER_LOGIN', UserLoginAdapter)
