/*
 * Shows the profile hub to an account that passes CheckLoginWidget, with the header on top, one
 * menu in the body and the footer below. The flags in DataAppController.account choose the menu,
 * and the observer redraws the page when they change.
 */
import { observer } from 'mobx-react-lite'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { CheckLoginWidget } from '~/session/check_login/check_login_widget'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { AdminMenu } from './admin_menu'
import { Footer } from './footer'
import { Header } from './header'
import { HostMenu } from './host_menu'
import styles from './profile_screen.module.css'
import { UserMenu } from './user_menu'

/** The hub of every account: who is here, and the ways to what is theirs. */
export default observer(function ProfileScreen() {
  // isAdmin is tested first, so an account with both flags gets AdminMenu and a header without
  // hasWallet.
  const { isAdmin, isHost } = DataAppController.account
  return (
    <CheckLoginWidget>
      <Scaffold bar={null}>
        {isAdmin ? (
          <>
            <Header />
            <div className={styles.body}>
              <AdminMenu />
            </div>
          </>
        ) : (
          <>
            <Header hasWallet isHost={!!isHost} />
            <div className={styles.body}>{isHost ? <HostMenu /> : <UserMenu />}</div>
          </>
        )}
        <Footer />
      </Scaffold>
    </CheckLoginWidget>
  )
})
