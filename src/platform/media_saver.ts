import { Capacitor } from '@capacitor/core'
import { download } from './download'

const ALBUM = 'Stavira'

/** Puts a picture into the phone's gallery; in a browser, among the downloads. Throws when it could not be saved. */
export async function saveImage(address: string) {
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
    await Media.savePhoto({ path: address, albumIdentifier })
    return
  }
  const reply = await fetch(address)
  if (!reply.ok) throw new Error(reply.statusText)
  download(await reply.blob(), new URL(address, location.href).pathname.split('/').pop() || 'stavira.jpg')
}
