import styles from './empty.module.css'

/** Stands where a picture is missing. Without sizes it has the picture's own; "100%" fills its box. */
export const LumoEmptyImage = (size: { height?: number | string; width?: number | string }) => (
  <img data-beside className={styles.image} style={size} src="/assets/icon/photo.svg" alt="" />
)
