import { observer } from 'mobx-react-lite'
import { type ReactNode, useRef } from 'react'
import { LumoEmptyAvata } from '~/kit/empty/lumo_empty_avatar'
import { useRoute } from '~/kit/navigator/navigator_view'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { AppVersion, Notice } from '~/session/entry/notice'
import styles from './check_login.module.css'
import { SavedAccountList } from './saved_account_list'

/** Shows its page to those who are logged in, and everyone else the way in. */
export const CheckCustomerLogin = observer(({ children }: { children?: ReactNode }) => {
  const route = useRoute()
  const isIn = useRef(false)
  // A login and a logout replace the shell: the old one must not load what the new one is about to load.
  if (!route.closed) isIn.current = DataAppController.isLogin
  return isIn.current ? children : <SignInView />
})

const SignInView = () => (
  <Scaffold title="Đăng nhập">
    <div className={styles.figure}>
      <LumoEmptyAvata width={96} height={96} />
    </div>
    <SavedAccountList />
    <p className={styles.small}>
      <Notice />
      <br />
      <AppVersion />
    </p>
  </Scaffold>
)
