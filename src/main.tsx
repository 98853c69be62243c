/*
 * Starts the app: it waits for the start-up work and the first screens, gives the navigator its
 * first page, then renders the view. The old phones' import stands first because modules run in
 * the order of their imports.
 */
import '~/platform/old_phones'
import './fonts'
import './theme.css'
import { createRoot } from 'react-dom/client'
import { MdErrorOutline } from 'react-icons/md'
import { FailedView } from '~/kit/empty/failed_view'
import { Navigator, screen } from '~/kit/navigator/navigator'
import { NavigatorView } from '~/kit/navigator/navigator_view'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { HomeScreen, NavigatorApp, SplashScreen } from '~/screen/screens'
import { endIntro } from '~/screen/splash/intro'
import { startAnew } from '~/session/start_anew'
import { startUp } from '~/start_up'
// Shown by every start: they come with the first script, not in files of their own.
import '~/screen/splash/splash_screen'
import '~/screen/navigator/navigator_app'
import '~/screen/home/home_screen'

const failed = (again: () => void) => (
  <Scaffold>
    <FailedView text="Có lỗi xảy ra" icon={<MdErrorOutline />} onRetry={again} />
  </Scaffold>
)

async function main() {
  // Waits for all of them but never rejects, so a failed start-up or screen load still lets the
  // app render.
  await Promise.allSettled([startUp(), ...[SplashScreen, NavigatorApp, HomeScreen].map(first => first.load())])
  Navigator.start()
  Navigator.startAnew = startAnew
  // Only a development build looks at the address: `?gallery` there opens the gallery in place of
  // the splash screen.
  if (import.meta.env.DEV && new URLSearchParams(location.search).has('gallery')) {
    endIntro()
    Navigator.replaceAll(screen(() => import('./screen/gallery/gallery_screen')))
  } else Navigator.replaceAll(SplashScreen)
  // Comes last, so that the navigator already has a page at the first render.
  createRoot(document.getElementById('app')!).render(<NavigatorView failed={failed} />)
}
main()
