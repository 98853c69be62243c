import { useState } from 'react'
import { useRoute } from '~/kit/navigator/navigator_view'
import { SplashController } from './splash_controller'

/** Its picture lies over the whole app, so that the first screen can be drawn meanwhile. */
export default function SplashScreen() {
  const route = useRoute()
  useState(() => new SplashController(route))
  return null
}
