import { observer } from 'mobx-react-lite'
import { useRef } from 'react'
import { TextButton } from '~/components/button/lumo_button'
import { Notice } from '~/components/entry/notice'
import { Navigator } from '~/components/navigator/navigator'
import { DataAppController } from '~/screen/data_app_controller/data_app_controller'
import { NetworkLogScreen } from '~/screen/screens'
import { UserInfo } from '~/utils/user_info'
import { askToDelete } from './account_actions'
import styles from './footer.module.css'

export const Footer = observer(() => {
  const { version, buildNumber } = DataAppController.packageInfo
  return (
    <footer className={styles.footer}>
      <TextButton text="Yêu cầu xoá tài khoản" color="var(--text-soft)" onPressed={askToDelete} />
      <p>
        <Notice />
      </p>
      <p>
        version {version} - Build {buildNumber}
      </p>
      {UserInfo.isRelease !== null && <NetworkLogger />}
    </footer>
  )
})

/** Opens on a long press, so that nobody gets there by chance. */
function NetworkLogger() {
  const held = useRef<ReturnType<typeof setTimeout>>(undefined)
  const leave = () => clearTimeout(held.current)
  return (
    <button
      type="button"
      className={styles.log}
      onPointerDown={() => {
        held.current = setTimeout(() => Navigator.push(NetworkLogScreen), 500)
      }}
      onPointerUp={leave}
      onPointerCancel={leave}
      onPointerLeave={leave}
      onContextMenu={event => event.preventDefault()}
    >
      Network logger
    </button>
  )
}
