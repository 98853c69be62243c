/*
 * Lets an administrator search the accounts and pick one; the choice leads to the list of that
 * account's conversations.
 */
import { AccountChoice } from '~/components/person/account_summary'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { ChatListAdminScreen } from './screens'

/** The account whose conversations an administrator looks into. */
export default function ChooseHostScreen() {
  // The picked row travels whole as the next screen's user, whose id then selects which
  // conversations are loaded.
  return (
    <StatusTabList
      title="Chọn tài khoản xem tin"
      load={AdminManageRepository.getAllUsers}
      searchInBar
      card={user => <AccountChoice user={user} />}
      open={user => Navigator.push(ChatListAdminScreen, { user })}
      isKept
    />
  )
}
