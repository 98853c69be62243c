/*
 * Shows the picture of a QR code with a button that saves it to the device.
 */
import { MdDownload } from 'react-icons/md'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { TextButton } from '~/kit/button/lumo_button'
import { NetworkImage } from '~/kit/image/network_image'
import { saveImage } from '~/platform/media_saver'
import styles from './dialog.module.css'
import { DialogFrame } from './dialog_frame'

/** A QR code, large enough to be scanned from another phone. */
export default function QrCodeDialog({ imageUrl }: { imageUrl: string }) {
  // Success and failure each get their own message, and neither closes the dialog. The failure
  // handler stands beside the success handler, so it answers only for `saveImage` itself.
  const save = () =>
    saveImage(imageUrl).then(
      () => LumoAlert.showSuccess('Đã lưu'),
      () => LumoAlert.showError('Không lưu được ảnh'),
    )
  return (
    <DialogFrame centred>
      <NetworkImage src={imageUrl} alt="Mã QR" ratio={1} width="100%" empty={<span />} />
      <TextButton
        text={
          <span className={styles.withIcon}>
            <MdDownload size={24} /> Tải mã QR về máy
          </span>
        }
        onPressed={save}
      />
    </DialogFrame>
  )
}
