import '@fontsource/baloo-2/400.css'
import '@fontsource/baloo-2/600.css'
import './theme.css'
import { createRoot } from 'react-dom/client'
import { Navigator } from '~/components/navigator/navigator'
import { NavigatorView } from '~/components/navigator/navigator_view'
import { SplashScreen } from '~/screen/screens'

Navigator.start()
Navigator.replaceAll(SplashScreen)
createRoot(document.getElementById('app')!).render(<NavigatorView />)
