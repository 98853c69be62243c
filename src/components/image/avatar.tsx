import { NetworkImage } from './network_image'
import styles from './network_image.module.css'

/** A person's round picture, or the grey figure where there is none. */
export function Avatar({ src, size = 40, alt }: { src?: string | null; size?: number; alt?: string }) {
  return (
    <NetworkImage
      src={src}
      alt={alt}
      width={size}
      height={size}
      empty="/assets/images/default_avatar.png"
      className={styles.avatar}
    />
  )
}
