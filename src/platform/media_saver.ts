import { Capacitor } from '@capacitor/core'
import { dataAddressOf } from './data_address'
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
    await Media.savePhoto({ path: await dataAddressOf(picture), albumIdentifier })
    return
  }
  download(picture, picture.name)
}
