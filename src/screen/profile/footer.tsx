import { observer } from 'mobx-react-lite'
import { TextButton } from '~/components/button/lumo_button'
import { useLongPress } from '~/components/button/use_long_press'
import { AppVersion, Notice } from '~/components/entry/notice'
import { Navigator } from '~/components/navigator/navigator'
import { NetworkLogScreen } from '~/screen/screens'
import { UserInfo } from '~/utils/user_info'
import { askToDelete } from './account_actions'
import styles from './footer.module.css'

export const Footer = observer(() => (
  <footer className={styles.footer}>
    <TextButton text="Yêu cầu xoá tài khoản" color="var(--text-soft)" onPressed={askToDelete} />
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
