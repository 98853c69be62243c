import type { ReactNode } from 'react'
import { NetworkImage } from '~/kit/image/network_image'
import styles from './picture_entry.module.css'

/** A picture with a few lines beside it, each cut to one. */
export const PictureEntry = ({
  src,
  title,
  children,
}: {
  src: string | null | undefined
  title: ReactNode
  children: ReactNode
}) => (
  <div className={styles.entry}>
    <NetworkImage src={src} width={100} height={100} radius="var(--radius-small)" />
    <div>
      <b>{title}</b>
      {children}
    </div>
  </div>
)
