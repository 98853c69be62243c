import { askToDelete } from '~/kit/dialog/questions'
import type { UserLogin } from '~/model/user_login'
import { DraftStore } from '~/platform/draft_store'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { SavedAccounts } from '~/session/saved_accounts'

/** On this phone only, with what its user has typed; whoever is logged in stays so, and keeps that. */
export async function forgetAccount({ id }: UserLogin) {
  if (!(await askToDelete('Bạn có chắc chắn muốn xoá tài khoản đăng nhập này chứ ?'))) return
  const position = (await SavedAccounts.list()).findIndex(account => account.id === id)
  if (position >= 0) await SavedAccounts.deleteAt(position)
  await DataAppController.getUserLogin()
  if (id !== DataAppController.user.id) await DraftStore.clear(id)
}
