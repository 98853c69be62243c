import { observer } from 'mobx-react-lite'
import { lazy, type ReactNode, Suspense } from 'react'
import { LumoLoadingFullScreen } from '~/components/loading/loading_full_screen'
import { DataAppController } from '~/screen/data_app_controller/data_app_controller'

const LoginScreen = lazy(() => import('~/screen/login/login_screen'))

/** Shows its page to those who are logged in; the login screen stands in its place for everyone else. */
export const CheckLoginWidget = observer(({ children }: { children?: ReactNode }) =>
  DataAppController.isLogin ? (
    children
  ) : (
    <Suspense fallback={<LumoLoadingFullScreen />}>
      <LoginScreen />
    </Suspense>
  ),
)
