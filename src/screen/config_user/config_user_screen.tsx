import { SavedAccountList } from '~/components/check_login/saved_account_list'
import { Scaffold } from '~/components/scaffold/scaffold'
import { forgetAccount } from './forget_account'

const ConfigUserScreen = () => (
  <Scaffold title="Tài khoản">
    <SavedAccountList onDeleted={forgetAccount} />
  </Scaffold>
)
export default ConfigUserScreen
