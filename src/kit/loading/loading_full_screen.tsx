/*
 * Wraps the loading wave, at its default size, in the `full` style.
 */
import styles from './loading.module.css'
import { LumoLoadingWidget } from './loading_widget'

export const LumoLoadingFullScreen = () => (
  <div className={styles.full}>
    <LumoLoadingWidget />
  </div>
)
