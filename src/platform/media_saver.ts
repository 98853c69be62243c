import { Capacitor } from '@capacitor/core'
import { download } from './download'
import { fetchPicture } from './picture'

const ALBUM = 'Stavira'

/** Puts a picture into the phone's gallery; in a browser, among the downloads. Throws when it could not be saved. */
export async function saveImage(address: string) {
  const picture = await fetchPicture(address)
  if (Capacitor.isNativePlatform()) {
    const { Media } = await import('@capacitor-community/media')
    const findAlbum = async () => (await Media.getAlbums()).albums.find(album => album.name === ALBUM)?.identifier
    let albumIdentifier: string | undefined
    if (Capacitor.getPlatform() === 'android') {
      albumIdentifier = await findAlbum()
      if (!albumIdentifier) {
        await Media.createAlbum({ name: ALBUM })
        albumIdentifier = await findAlbum()
      }
    }
    await Media.savePhoto({ path: await asText(picture), albumIdentifier })
    return
  }
  download(picture, picture.name)
}

const asText = (file: File) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(reader.result as string)
    reader.onerror = () => reject(reader.error)
    reader.readAsDataURL(file)
  })
