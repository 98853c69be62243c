/*
 * Provides the account actions of the profile: logging out, asking for deletion, editing the
 * profile and activating the wallet. The first two come from one helper that asks a question and
 * then logs out; they differ only in dialog and wording. Wallet activation ends in the profile
 * editor with the KYC flag set.
 */
import { LumoDialogApp } from '~/components/dialog/lumo_dialog_app'
import { askToDelete, showDialogYesNo } from '~/kit/dialog/questions'
import { Navigator } from '~/kit/navigator/navigator'
import { EditProfileUser } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { UnsentMessages } from '~/session/unsent_messages'
import { UserInfo } from '~/utils/user_info'

/**
 * Returns a function, so the unsent messages are counted at the press and not when the module
 * loads. With 3 unsent the question opens with a warning that names 3; with 0 it stands alone. A
 * falsy answer leaves the user logged in.
 */
const logoutAfter = (ask: (question: string) => Promise<unknown>, question: string) => async () => {
  const unsent = UnsentMessages.count()
  const loss = unsent ? `Bạn còn ${unsent} tin nhắn chưa gửi, đăng xuất là mất. ` : ''
  if (await ask(loss + question)) UserInfo.logout()
}
export const askToLogOut = logoutAfter(showDialogYesNo, 'Bạn chắc chắn muốn đăng xuất chứ ?')
/** The back-end removes an account that stays logged out. */
export const requestDeletion = logoutAfter(
  askToDelete,
  'Tài khoản của bạn sẽ được xoá sau khoảng thời gian 1 ngày, trong thời gian này bạn có thể huỷ kích hoạt xoá tài khoản bằng cách đăng nhập lại!',
)

/**
 * The user is looked up first, and the editor receives that result; if none is found, nothing
 * opens.
 */
export async function editProfile(isKyc?: boolean) {
  const profileUser = await DataAppController.findUser()
  if (profileUser) Navigator.push(EditProfileUser, { profileUser, isKyc })
}
export async function activateWallet() {
  if (await LumoDialogApp.showDialogKyc()) editProfile(true)
}
