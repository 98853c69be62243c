import { LumoAlert } from '~/kit/alert/lumo_alert'
import { copyText } from '~/platform/clipboard'
import { download } from '~/platform/download'
import { fetchPicture } from '~/platform/picture'
import { share } from '~/platform/share'

async function copy(text: string) {
  await copyText(text)
  LumoAlert.showSuccess('Sao chép thành công')
}

async function shareFiles(files: File[]) {
  if (!(await share({ files }))) for (const file of files) download(file, file.name)
}

/** Sharing one post. Where a browser has no share sheet, texts are copied and pictures downloaded. */
export class SharePost {
  private readonly pictures: Promise<File[]>

  /** Made when the choice of what to share opens: browsers allow sharing only right after a tap, with the pictures at hand. */
  constructor(imageUrls: string[] = []) {
    this.pictures = Promise.allSettled(imageUrls.map(fetchPicture)).then(replies => {
      const files = replies.flatMap(reply => (reply.status === 'fulfilled' ? reply.value : []))
      if (!files.length && imageUrls.length) throw new Error('Có lỗi xảy ra, vui lòng thử lại sau')
      return files // without those that are gone
    })
    this.pictures.catch(() => {}) // told to whoever shares them
  }

  async shareLink(text: string) {
    if (!(await share({ text }))) await copy(text)
  }
  /** The text is copied, to be pasted into the app that gets the pictures. */
  async sharePostImage(text: string) {
    await copy(text)
    const files = await this.pictures
    if (files.length) await shareFiles(files)
  }
  async shareQrCode(text: string) {
    const { drawQrCode } = await import('./qr_code_picture')
    await shareFiles([await drawQrCode(text)])
  }
}
