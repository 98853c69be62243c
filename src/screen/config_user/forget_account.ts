import { askToDelete } from '~/kit/dialog/questions'
import type { UserLogin } from '~/model/user_login'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { SavedAccounts } from '~/session/saved_accounts'

/** On this phone only; whoever is logged in stays so. */
export async function forgetAccount({ id }: UserLogin) {
  if (!(await askToDelete('Bạn có chắc chắn muốn xoá tài khoản đăng nhập này chứ ?'))) return
  const position = (await SavedAccounts.list()).findIndex(account => account.id === id)
  if (position >= 0) await SavedAccounts.deleteAt(position)
  await DataAppController.getUserLogin()
}
