import { ImageRepository } from '~/data/repository/image_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { WaitDialog } from '~/kit/dialogs'
import { Navigator } from '~/kit/navigator/navigator'

/**
 * Stores a picked video under a folder type, before its record is saved; `text` says so meanwhile. A failure is told and
 * gives nothing: the record is saved without the new video.
 */
export async function storeVideo(video: File, type: string, text: string) {
  const stored = ImageRepository.uploadVideo({ video, type })
  Navigator.push(WaitDialog, { text, until: stored })
  try {
    return (await stored).data
  } catch (error) {
    LumoAlert.showError((error as Error).message)
    return null
  }
}
