/*
 * Opens a sheet with the ways to share a post, waits for a choice and runs it. Link and QR code
 * need only kind and id; pictures are an extra way.
 */
import type { IconType } from 'react-icons'
import { MdClose, MdLink, MdOutlineImage, MdQrCode } from 'react-icons/md'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { ChoiceSheet } from '~/kit/dialogs'
import { dialog, Navigator } from '~/kit/navigator/navigator'
import { linkTo, type SharedLink } from '~/platform/links'
import { SharePost } from './share_post'

const ShareQrDialog = dialog(() => import('./share_qr_dialog'))

export interface Pictures {
  images: string[] | null
  title: string | null
}
interface Way {
  label: string
  Icon: IconType
  share?: () => unknown
}

/** Asks how to share a post, and does it. `pictures` is null before they are known, and missing where a post has none. */
export async function openShareSheet(kind: SharedLink['kind'], id: number, pictures?: Pictures | null) {
  // Made before the sheet opens, so the pictures are fetched while the user is still choosing.
  const post = new SharePost(pictures?.images ?? [])
  const link = linkTo(kind, id)
  const ways: Way[] = [
    { label: 'Chia sẻ link', Icon: MdLink, share: () => post.shareLink(link) },
    { label: 'Chia sẻ mã QR', Icon: MdQrCode, share: () => Navigator.push(ShareQrDialog, { link }) },
    { label: 'Đóng', Icon: MdClose },
  ]
  // Null passes this test. It must run before the codes are given, since it moves the link from 0
  // to 1.
  if (pictures !== undefined)
    ways.unshift({ label: 'Chia sẻ ảnh', Icon: MdOutlineImage, share: () => post.sharePostImage(pictures?.title ?? '') })
  // The code is the position in `ways`, by which the choice is found again.
  const choices = ways.map(({ label, Icon }, code) => ({ code, label, icon: <Icon /> }))
  const chosen = await Navigator.push(ChoiceSheet, { choices })
  try {
    // Compared with undefined because 0 is a valid choice. The closing entry has no `share`, so
    // nothing happens.
    if (chosen !== undefined) await ways[chosen]!.share?.()
  } catch (error) {
    LumoAlert.showError((error as Error).message)
  }
}
