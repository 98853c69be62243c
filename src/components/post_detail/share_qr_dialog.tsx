/*
 * Shows a post's link as a QR code on the screen and shares the same link as a picture, which
 * SharePost draws separately. The share sheet loads this dialog through its default export.
 */
import { QRCodeSVG } from 'qrcode.react'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { TextButton } from '~/kit/button/lumo_button'
import { DialogFrame } from '~/kit/dialog/dialog_frame'
import { useRoute } from '~/kit/navigator/navigator_view'
import { SharePost } from './share_post'

/** A post's link, to be scanned from another phone or sent as a picture. */
export default function ShareQrDialog({ link }: { link: string }) {
  const route = useRoute()
  // No pictures are passed, so none are fetched. A failure ends in an alert, and the dialog stays
  // open.
  const share = () => new SharePost().shareQrCode(link).catch((error: Error) => LumoAlert.showError(error.message))
  return (
    <DialogFrame
      title="Mã QR"
      centred
      actions={
        <>
          <TextButton text="Huỷ" color="var(--text-soft)" onPressed={() => route.close()} />
          <TextButton text="Chia sẻ QR" onPressed={share} />
        </>
      }
    >
      <QRCodeSVG
        value={link}
        title={link}
        size={1}
        style={{ width: '67vw', maxWidth: '100%', height: 'auto', margin: '0 auto' }}
      />
    </DialogFrame>
  )
}
