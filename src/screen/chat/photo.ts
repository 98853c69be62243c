/*
 * Prepares a photo for a chat message: photoOf describes the local file for its bubble, while the
 * function from photoLetter uploads a reduced copy and gives the letter its address.
 */
import type { ImageContent } from '~/components/chat/chat_message'
import { ImageRepository } from '~/data/repository/image_repository'
import { openImage, reduceImage } from '~/platform/compression'

async function store(file: File) {
  const image = await reduceImage(file, { quality: 0.7, width: 1440 })
  const { data } = await ImageRepository.uploadImage({ image, type: 'ANOTHER_FILES_FOLDER' })
  if (!data) throw new Error('Có lỗi xảy ra')
  return data
}

/** A photo of this phone as its bubble shows it. */
export async function photoOf(file: File): Promise<ImageContent> {
  const uri = URL.createObjectURL(file)
  const { naturalWidth: width, naturalHeight: height } = await openImage(uri)
  return { type: 'image', uri, name: file.name, size: file.size, width, height }
}

/** Stores it once, however often it is sent. */
export function photoLetter(file: Promise<File>) {
  let address: string | undefined
  return async () => {
    // The address is set only after a successful upload, so a failed one is tried again at the
    // next sending.
    address ??= await store(await file)
    return { images: [address] }
  }
}
