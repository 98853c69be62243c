/*
 * Tells the user that the network is gone and closes its own route once the shared connection
 * status is no longer 'none'.
 */
import { when } from 'mobx'
import { useEffect } from 'react'
import { MdWifiOff } from 'react-icons/md'
import { DialogFrame } from '~/kit/dialog/dialog_frame'
import { useRoute } from '~/kit/navigator/navigator_view'
import { DataAppController } from './data_app_controller'
import styles from './no_connection_dialog.module.css'

export default function NoConnectionDialog() {
  const route = useRoute()
  // The check runs at once, so a connection already back closes the dialog immediately; the
  // returned disposer drops the wait on unmount.
  useEffect(
    () =>
      when(
        () => DataAppController.connectionStatus !== 'none',
        () => route.close(),
      ),
    [route],
  )
  return (
    <DialogFrame
      title={
        <span className={styles.title}>
          <MdWifiOff /> Không có kết nối mạng
        </span>
      }
    />
  )
}
