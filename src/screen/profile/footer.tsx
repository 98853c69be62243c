/*
 * Closes the profile page with the request to delete the account, a notice, the app's version and
 * an entry to the network log.
 */
import { observer } from 'mobx-react-lite'
import { TextButton } from '~/kit/button/lumo_button'
import { useLongPress } from '~/kit/button/use_long_press'
import { Navigator } from '~/kit/navigator/navigator'
import { NetworkLogScreen } from '~/screen/screens'
import { AppVersion, Notice } from '~/session/entry/notice'
import { UserInfo } from '~/utils/user_info'
import { requestDeletion } from './account_actions'
import styles from './footer.module.css'

/**
 * The log entry is left out only while isRelease is null. Both true and false show it, so the test
 * is for the value being known, not for what it is.
 */
export const Footer = observer(() => (
  <footer className={styles.footer}>
    <TextButton text="Yêu cầu xoá tài khoản" color="var(--text-soft)" onPressed={requestDeletion} />
    <p>
      <Notice />
    </p>
    <p>
      <AppVersion />
    </p>
    {UserInfo.isRelease !== null && <NetworkLogger />}
  </footer>
))

/** Opens on a long press, so that nobody gets there by chance. */
const NetworkLogger = () => (
  <button type="button" className={styles.log} {...useLongPress(() => Navigator.push(NetworkLogScreen))}>
    Network logger
  </button>
)
