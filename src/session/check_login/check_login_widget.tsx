import { observer } from 'mobx-react-lite'
import { lazy, type ReactNode, Suspense } from 'react'
import { LumoLoadingFullScreen } from '~/kit/loading/loading_full_screen'
import { LoginScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

const LoginView = lazy(async () => ({ default: await LoginScreen.load() }))

/** Shows its page to those who are logged in; the login screen stands in its place for everyone else. */
export const CheckLoginWidget = observer(({ children }: { children?: ReactNode }) =>
  DataAppController.isLogin ? (
    children
  ) : (
    <Suspense fallback={<LumoLoadingFullScreen />}>
      <LoginView />
    </Suspense>
  ),
)
