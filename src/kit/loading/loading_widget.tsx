/*
 * Draws five bars whose animations are staggered by 100 ms; the negative delays, -1200 to -800 ms,
 * start them already under way.
 */
import styles from './loading.module.css'

export const LumoLoadingWidget = ({ size = 30 }: { size?: number }) => (
  <span className={styles.wave} style={{ width: size, height: size }} role="status" aria-label="Đang tải">
    {[0, 1, 2, 3, 4].map(bar => (
      <i key={bar} style={{ animationDelay: `${bar * 100 - 1200}ms` }} />
    ))}
  </span>
)
