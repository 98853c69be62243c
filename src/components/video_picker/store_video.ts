import { ImageRepository } from '~/data/repository/image_repository'
import { WaitDialog } from '~/kit/dialogs'
import { Navigator } from '~/kit/navigator/navigator'

/** Stores a picked video under a folder type, before its record is saved; `text` says so meanwhile. Gives its address. */
export async function storeVideo(video: File, type: string, text: string) {
  const stored = ImageRepository.uploadVideo({ video, type })
  Navigator.push(WaitDialog, { text, until: stored })
  const { data } = await stored
  if (!data) throw new Error('Có lỗi xảy ra')
  return data
}
