import styles from './loading.module.css'

/** The shape of something on its way. Without sizes it fills its box. */
export const LumoLoadingContainer = (size: { height?: number | string; width?: number | string }) => (
  <span className={styles.sweep} style={size} />
)
