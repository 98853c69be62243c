/*
 * Lists the accounts saved on this phone and hands the deletion of one to forgetAccount.
 */
import { Scaffold } from '~/kit/scaffold/scaffold'
import { SavedAccountList } from '~/session/check_login/saved_account_list'
import { forgetAccount } from './forget_account'

const ConfigUserScreen = () => (
  <Scaffold title="Tài khoản">
    <SavedAccountList onDeleted={forgetAccount} />
  </Scaffold>
)
export default ConfigUserScreen
