import { useEffect, useRef, useState } from 'react'
import { NetworkImage } from '~/kit/image/network_image'
import { type PreviewData, readLinkPreview } from '~/platform/link_preview'
import styles from './message.module.css'

/** What the page behind a link says about itself: asked for once its message comes into view. */
export function LinkPreview({ link }: { link: string }) {
  const place = useRef<HTMLSpanElement>(null)
  const [preview, setPreview] = useState<PreviewData | null>(null)
  useEffect(() => {
    const watch = new IntersectionObserver(([seen]) => {
      if (!seen!.isIntersecting) return
      watch.disconnect()
      readLinkPreview(link).then(setPreview)
    })
    watch.observe(place.current!)
    return () => watch.disconnect()
  }, [link])

  if (!preview) return <span ref={place} className={styles.preview} />
  const { title, description, image } = preview
  return (
    <span className={styles.preview}>
      {title && <b>{title}</b>}
      {description && <small>{description}</small>}
      {image && <NetworkImage src={image.url} ratio={ratioOf(image)} radius="var(--radius-small)" />}
    </span>
  )
}
/** Tall pictures of pages would push the conversation out of view. */
const ratioOf = ({ width, height }: NonNullable<PreviewData['image']>) =>
  width && height ? Math.max(width / height, 4 / 3) : 16 / 9
