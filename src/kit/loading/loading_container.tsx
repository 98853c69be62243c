import { useEffect, useState } from 'react'
import styles from './loading.module.css'

/** The shape of something on its way. Without sizes it fills its box. */
export function LumoLoadingContainer(size: { height?: number | string; width?: number | string }) {
  // Its light is a layer of its own, which would cost a quick reply or picture as much as itself.
  const [isSlow, setSlow] = useState(false)
  useEffect(() => {
    const wait = setTimeout(() => setSlow(true), 300)
    return () => clearTimeout(wait)
  }, [])
  return <span className={styles.sweep} data-slow={isSlow || undefined} style={size} />
}
