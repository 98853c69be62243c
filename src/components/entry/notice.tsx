import { observer } from 'mobx-react-lite'
import { UserInfo } from '~/utils/user_info'

/** The operator's line at the foot of the login screens. */
export const Notice = observer(() => (
  <span>
    {import.meta.env.VITE_NOTICE} {UserInfo.isRelease !== null && '(DEV)'}
  </span>
))
