import styles from './image_row.module.css'
import { NetworkImage } from './network_image'
import { ShowImage } from './show_image'

interface ImageRowProps {
  images: string[] | null
  /** A tap opens one picture, not the row to leaf through. */
  areSingle?: boolean
}

/** Small copies of pictures that were stored; a tap opens the large ones. */
export const ImageRow = ({ images, areSingle }: ImageRowProps) =>
  !!images?.length && (
    <div className={styles.row}>
      {[...new Set(images)].map(image => (
        <button
          type="button"
          key={image}
          aria-label="Xem ảnh"
          onClick={() => (areSingle ? ShowImage.seeImage(0, [image]) : ShowImage.seeImage(images.indexOf(image), images))}
        >
          <NetworkImage src={image} width={100} height={100} radius="var(--radius-small)" reduce />
        </button>
      ))}
    </div>
  )
