import '@fontsource/baloo-2/400.css'
import '@fontsource/baloo-2/600.css'
import './theme.css'
import { createRoot } from 'react-dom/client'
import { Navigator, screen } from '~/kit/navigator/navigator'
import { NavigatorView } from '~/kit/navigator/navigator_view'
import { SplashScreen } from '~/screen/screens'
import { startAnew } from '~/session/start_anew'
import { startUp } from '~/start_up'
// Shown by every start: they come with the first script, not in files of their own.
import '~/screen/splash/splash_screen'
import '~/screen/navigator/navigator_app'
import '~/screen/home/home_screen'

async function main() {
  // The picture of index.html stays until the splash screen can go on with it.
  await Promise.allSettled([SplashScreen.load(), startUp()])
  Navigator.start()
  Navigator.startAnew = startAnew
  if (import.meta.env.DEV && new URLSearchParams(location.search).has('gallery'))
    Navigator.replaceAll(screen(() => import('./screen/gallery/gallery_screen')))
  else Navigator.replaceAll(SplashScreen)
  createRoot(document.getElementById('app')!).render(<NavigatorView />)
}
main()
