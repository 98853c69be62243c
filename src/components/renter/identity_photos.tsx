/*
 * Puts two captioned pictures one after the other, the front and then the back. Both read the same
 * record and differ only in the field name passed as `at`.
 */
import { RecordImage } from '~/components/image_picker/record_image'
import styles from './renter.module.css'

interface IdentityPhotosProps {
  /**
   * Either address may be null, for a side without a picture.
   */
  of: { cmndFrontImageUrl: string | null; cmndBackImageUrl: string | null }
  /** What the card is called here. */
  card: string
}

/** Both sides of an identity card. */
export const IdentityPhotos = ({ of, card }: IdentityPhotosProps) => (
  <div className={styles.photos}>
    <figure>
      <figcaption>{card} mặt trước</figcaption>
      <RecordImage type="RENTER_FILES_FOLDER" width="100%" height="100%" of={of} at="cmndFrontImageUrl" />
    </figure>
    <figure>
      <figcaption>{card} mặt sau</figcaption>
      <RecordImage type="RENTER_FILES_FOLDER" width="100%" height="100%" of={of} at="cmndBackImageUrl" />
    </figure>
  </div>
)
