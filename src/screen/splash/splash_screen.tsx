import { observer } from 'mobx-react-lite'
import { type CSSProperties, useState } from 'react'
import { useRoute } from '~/kit/navigator/navigator_view'
import { SplashController } from './splash_controller'
import styles from './splash_screen.module.css'

/** What index.html shows until the app is here; this screen goes on with it. */
const picture = document.querySelector('.splash')
const takePicture = (place: HTMLElement | null) => {
  if (place && picture) place.append(picture)
}

export default observer(function SplashScreen() {
  const route = useRoute()
  const [controller] = useState(() => new SplashController(route))
  const [since] = useState(() => `-${Math.round(performance.now())}ms`) // what moves goes on from where it is
  return (
    <div className={styles.splash} style={{ '--since': since } as CSSProperties}>
      {!controller.isLoading && <img src="/assets/intro.jpg" alt="" />}
      <div ref={takePicture} />
    </div>
  )
})
