/*
 * Lists the saved accounts as cards and logs in with the one that is tapped. Accounts and the
 * current user come from the session store, unread counts from a controller that belongs to this
 * view, and the running state from the shared loginWithSaved action, which also covers the list
 * with a loading layer. An observer redraws it when one of these changes. Without accounts, only a
 * single login button is left.
 */
import { observer } from 'mobx-react-lite'
import { useEffect } from 'react'
import { MdDelete } from 'react-icons/md'
import { LumoButtonFullParent } from '~/kit/button/lumo_button'
import { Avatar } from '~/kit/image/avatar'
import { LumoLoadingFullScreen } from '~/kit/loading/loading_full_screen'
import { Navigator } from '~/kit/navigator/navigator'
import { useBack, useController, useRoute } from '~/kit/navigator/navigator_view'
import { CountBadge } from '~/kit/scaffold/chip'
import { Row } from '~/kit/scaffold/row'
import { Card } from '~/kit/scaffold/section'
import type { UserLogin } from '~/model/user_login'
import { LoginScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import styles from './check_login.module.css'
import { loginWithSaved } from './login_with_saved'
import { UnreadCounts } from './unread_counts'

/**
 * Admin is tested first: an account that is both administrator and host is shown as Admin.
 */
const role = ({ isAdmin, isHost }: UserLogin) => (isAdmin ? 'Admin' : isHost ? 'Chủ nhà' : 'Khách thuê')

/** The accounts that have signed in on this phone, and the way in for another one. `onDeleted` adds a bin to each row. */
export const SavedAccountList = observer(({ onDeleted }: { onDeleted?: (account: UserLogin) => void }) => {
  const { listUserLogin, user } = DataAppController
  const route = useRoute()
  // While a login runs, the left side is already true and the route is not closed under it;
  // otherwise going back closes the route.
  useBack(() => loginWithSaved.isRunning || route.close())
  const unread = useController(() => new UnreadCounts())
  // Joined into text because effects compare by identity: a new array with the same accounts still
  // gives "3,7" and asks for nothing again, while another account gives "3,7,9" and does.
  const ids = listUserLogin.map(({ id }) => id).join()
  // Asked for whenever the list comes into view: pages that wait behind others ask for nothing.
  useEffect(() => {
    // With no accounts the text is empty, and no request goes out.
    if (ids) unread.getAllNotiUser(ids)
  }, [ids, unread])

  const openLogin = () => Navigator.push(LoginScreen, { isShowBack: true })
  return (
    <>
      {listUserLogin.map(account => (
        <div key={account.id} className={account.id === user.id ? styles.current : undefined}>
          <Card onPressed={() => loginWithSaved.run(account)}>
            <Row
              icon={<Avatar src={account.avatarImage} size={48} />}
              title={`${account.name ?? ''} (${role(account)})`}
              subtitle={account.phoneNumber}
              end={
                <>
                  <CountBadge count={unread.of(account.id)} />
                  {onDeleted && (
                    <button type="button" className={styles.bin} aria-label="Xoá" onClick={() => onDeleted(account)}>
                      <MdDelete />
                    </button>
                  )}
                </>
              }
            />
          </Card>
        </div>
      ))}
      {listUserLogin.length ? (
        <LumoButtonFullParent
          text="Đăng nhập bằng tài khoản khác"
          color="var(--surface)"
          textColor="var(--brand-deep)"
          borderColor="var(--brand)"
          onPressed={openLogin}
        />
      ) : (
        <div className={styles.alone}>
          <LumoButtonFullParent text="Đăng nhập ngay" onPressed={openLogin} />
        </div>
      )}
      {loginWithSaved.isRunning && (
        <div className={styles.wait}>
          <LumoLoadingFullScreen />
        </div>
      )}
    </>
  )
})
