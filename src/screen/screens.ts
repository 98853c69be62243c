import { screen } from '~/components/navigator/navigator'

export const SplashScreen = screen(() => import('./splash/splash_screen'))
