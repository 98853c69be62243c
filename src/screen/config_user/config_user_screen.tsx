import { observer } from 'mobx-react-lite'
import { loginWithSaved } from '~/components/check_login/login_with_saved'
import { SavedAccountList } from '~/components/check_login/saved_account_list'
import { useBack, useRoute } from '~/components/navigator/navigator_view'
import { Scaffold } from '~/components/scaffold/scaffold'
import { forgetAccount } from './forget_account'

export default observer(function ConfigUserScreen() {
  const route = useRoute()
  useBack(() => loginWithSaved.isRunning || route.close())
  return (
    <Scaffold title="Tài khoản" loading={loginWithSaved.isRunning}>
      <SavedAccountList onDeleted={forgetAccount} />
    </Scaffold>
  )
})
