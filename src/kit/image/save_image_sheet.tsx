/*
 * Offers one row for the single picture and one for the whole list, both through the same `save`.
 * The sheet closes after full success and stays open after a failure, so that a row can be pressed
 * again.
 */
import { useState } from 'react'
import { MdDownload } from 'react-icons/md'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { useRoute } from '~/kit/navigator/navigator_view'
import { Row } from '~/kit/scaffold/row'
import { saveImage } from '~/platform/media_saver'

/** Saves the picture that was looked at, or all of them. */
export default function SaveImageSheet({ image, images }: { image: string; images: string[] }) {
  const route = useRoute()
  const [busy, setBusy] = useState(false)
  const save = async (addresses: string[]) => {
    if (busy) return
    setBusy(true)
    let missed = 0
    // One after the other, and a failure is counted instead of thrown: if the second of three
    // fails, the third is still tried, and one error is shown at the end.
    for (const address of addresses) await saveImage(address).catch(() => missed++)
    setBusy(false)
    if (missed) return LumoAlert.showError('Không lưu được ảnh')
    LumoAlert.showSuccess('Đã lưu')
    route.close()
  }
  const icon = <MdDownload color="var(--waiting)" />
  return (
    <>
      <Row icon={icon} title="Tải ảnh" end={null} onPressed={() => save([image])} />
      <Row icon={icon} title="Tải toàn bộ ảnh" end={null} onPressed={() => save(images)} />
    </>
  )
}
