import { Directory, Encoding, Filesystem } from '@capacitor/filesystem'

const PIECE = 2 ** 20

const asText = (piece: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve((reader.result as string).split(',')[1]!)
    reader.onerror = () => reject(reader.error)
    reader.readAsDataURL(piece)
  })

/** Keeps a file where the packed app's native side can reach it, until `remove`. The way there carries text: a film goes in pieces. */
export async function keepInCache(path: string, file: Blob) {
  const place = { path, directory: Directory.Cache }
  const { uri } = await Filesystem.writeFile({ ...place, data: '', encoding: Encoding.UTF8, recursive: true })
  for (let at = 0; at < file.size; at += PIECE)
    await Filesystem.appendFile({ ...place, data: await asText(file.slice(at, at + PIECE)) })
  return { uri, remove: () => Filesystem.deleteFile(place).catch(() => {}) }
}
