/*
 * Two small lines of text: one from the build's environment, the other from the shared
 * controller's package info, drawn again when the observable values they read change.
 */
import { observer } from 'mobx-react-lite'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { UserInfo } from '~/utils/user_info'

/** The operator's line at the foot of the login screens. */
export const Notice = observer(() => (
  <span>
    {import.meta.env.VITE_NOTICE} {UserInfo.isRelease !== null && '(DEV)'}
  </span>
))

export const AppVersion = observer(() => {
  const { version, buildNumber } = DataAppController.packageInfo
  return (
    <span>
      version {version} - Build {buildNumber}
    </span>
  )
})
