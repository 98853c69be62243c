import { type CSSProperties, useState } from 'react'
import { NetworkImage } from '~/kit/image/network_image'
import type { ImageContent } from './chat_message'
import { FileFacts } from './file_message'
import styles from './message.module.css'

/**
 * A picture in its own shape. That of a picture from elsewhere is known only once it is here: its height is fixed before,
 * so that nothing above or below it moves.
 */
export function ImageMessage({ uri, name, size, width, height }: ImageContent) {
  const [learned, learn] = useState<number>()
  const known = width && height ? width / height : undefined
  const isLocal = uri.startsWith('blob:')

  if (known && (known < 0.1 || known > 10))
    return (
      <span className={styles.file}>
        <NetworkImage src={uri} width={64} height={64} radius="var(--radius-small)" />
        <FileFacts name={name} size={size} />
      </span>
    )
  return (
    <span className={styles.image} data-known={!!known} style={{ '--ratio': known ?? learned ?? 4 / 3 } as CSSProperties}>
      <NetworkImage
        src={uri}
        fit="contain"
        reduce={!isLocal}
        onLoaded={({ naturalWidth, naturalHeight }) => learn(naturalWidth / naturalHeight)}
      />
    </span>
  )
}
