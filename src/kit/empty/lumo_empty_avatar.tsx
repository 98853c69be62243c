/*
 * Draws the default avatar image; the sizes given become its inline style.
 */
import styles from './empty.module.css'

export const LumoEmptyAvata = (size: { height?: number | string; width?: number | string }) => (
  <img data-beside className={styles.avatar} style={size} src="/assets/images/default_avatar.png" alt="" />
)
