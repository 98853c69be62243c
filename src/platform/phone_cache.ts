import { Directory, Encoding, Filesystem } from '@capacitor/filesystem'
import { dataAddressOf } from './data_address'

const PIECE = 2 ** 20

const asText = async (piece: Blob) => (await dataAddressOf(piece)).split(',')[1]!

/** Keeps a file where the packed app's native side can reach it, until `remove`. A film goes in pieces. */
export async function keepInCache(path: string, file: Blob) {
  const place = { path, directory: Directory.Cache }
  const { uri } = await Filesystem.writeFile({ ...place, data: '', encoding: Encoding.UTF8, recursive: true })
  for (let at = 0; at < file.size; at += PIECE)
    await Filesystem.appendFile({ ...place, data: await asText(file.slice(at, at + PIECE)) })
  return { uri, remove: () => Filesystem.deleteFile(place).catch(() => {}) }
}
