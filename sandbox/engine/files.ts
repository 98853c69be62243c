/*
 * Keeps uploaded files in memory and serves them, together with pictures that are drawn on demand.
 * keepFile puts an upload into stored under a random name; serveFile looks there first and
 * otherwise has find read the address as an order for a drawing, whose result stays in made.
 * Neither map ever drops an entry, so both grow until the process ends.
 */
import { randomUUID } from 'node:crypto'
import { readFileSync } from 'node:fs'
import type { IncomingMessage, ServerResponse } from 'node:http'
import sharp from 'sharp'
import {
  avatarPicture,
  bannerPicture,
  cardPicture,
  districtPicture,
  type RoomKind,
  receiptPicture,
  roomPicture,
} from '../pictures/room_picture'
import { SentFile } from './body'
import { bankPicture, qrPicture } from './marks'
import { refuse } from './refusal'
import type { Values } from './store'

interface StoredFile {
  type: string
  bytes: Buffer
}

const FOLDER = '/sandbox/files/'
const stored = new Map<string, StoredFile>()

/** A walk through a drawn room, for the posts that show one. */
export const film = `${FOLDER}video/room.webm`
stored.set(film, { type: 'video/webm', bytes: readFileSync('sandbox/pictures/room.webm') })

/**
 * In latin1 each byte is one character, so escapes such as \xff compare byte by byte. A file that
 * is too short gives a shorter text and does not match.
 */
const starts = (bytes: Buffer, at: number, ...texts: string[]) =>
  texts.some(text => bytes.toString('latin1', at, at + text.length) === text)
/** What a file is, by its first bytes. */
const kinds = {
  image: [
    { end: 'jpg', type: 'image/jpeg', fits: (file: Buffer) => starts(file, 0, '\xff\xd8\xff') },
    { end: 'png', type: 'image/png', fits: (file: Buffer) => starts(file, 0, '\x89PNG\r\n\x1a\n') },
    { end: 'gif', type: 'image/gif', fits: (file: Buffer) => starts(file, 0, 'GIF87a', 'GIF89a') },
    { end: 'webp', type: 'image/webp', fits: (file: Buffer) => starts(file, 0, 'RIFF') && starts(file, 8, 'WEBP') },
  ],
  video: [
    { end: 'webm', type: 'video/webm', fits: (file: Buffer) => starts(file, 0, '\x1a\x45\xdf\xa3') },
    {
      end: 'mp4',
      type: 'video/mp4',
      // HEIC and AVIF pictures also carry "ftyp" at byte 4; the brand at byte 8 tells them from a
      // film.
      fits: (file: Buffer) => starts(file, 4, 'ftyp') && !starts(file, 8, 'heic', 'heix', 'mif1', 'avif'),
    },
  ],
}
const limits = { image: 10, video: 100 }

/** Keeps an uploaded file and gives its address. */
export function keepFile(form: Values, kind: 'image' | 'video') {
  const file = form[kind]
  const what = kind === 'image' ? 'Ảnh' : 'Video'
  if (!(file instanceof SentFile) || file.bytes.length === 0) refuse(`${what} chưa được gửi lên`)
  // The flag is needed beside the length: a video above 100 MB arrives cut to exactly 100 MB,
  // which the comparison alone would let through.
  if (file.isTooLarge || file.bytes.length > limits[kind] * 1024 * 1024) refuse(`${what} vượt quá ${limits[kind]} MB`)
  const found = kinds[kind].find(({ fits }) => fits(file.bytes)) ?? refuse(`${what} không đúng định dạng`)
  if (!/^[A-Z_]+_FILES_FOLDER$/.test(String(form.type))) refuse(`${what} chưa có thư mục`)
  const path = `${FOLDER}${kind}/${randomUUID()}.${found.end}`
  stored.set(path, { type: found.type, bytes: file.bytes })
  return path
}

const drawings = {
  qr: qrPicture,
  bank: bankPicture,
  room: roomPicture,
  avatar: avatarPicture,
  banner: bannerPicture,
  district: districtPicture,
  card: cardPicture,
  receipt: receiptPicture,
}
type Drawing = keyof typeof drawings
/**
 * The address holds all that is needed to draw the picture, and find takes it apart again, so its
 * form must change in both places. The seed 42 for "qr" ends in drawn/qr/any/42.jpg.
 */
export const drawn = (what: Drawing, seed: number, kind = 'any') => `${FOLDER}drawn/${what}/${kind}/${seed}.jpg`

async function draw(what: Drawing, kind: string, seed: number, width: number) {
  const picture = Buffer.from(drawings[what](seed, kind as RoomKind))
  return sharp(picture).resize({ width }).jpeg({ quality: 80, mozjpeg: true }).toBuffer()
}

const made = new Map<string, Promise<Buffer | null>>()
/** Pictures of the demo data are drawn when they are first asked for. */
function find(path: string, width: number) {
  const [, what = '', kind = '', seed] = /^\/sandbox\/files\/drawn\/(\w+)\/([\w-]+)\/(\d+)\.jpg$/.exec(path) ?? []
  // Object.hasOwn keeps inherited names such as "constructor" from passing as drawings.
  if (!Object.hasOwn(drawings, what)) return null
  const key = `${path} ${width}`
  const drawing = made.get(key) ?? draw(what as Drawing, kind, Number(seed), width)
  const bytes = drawing.catch(error => {
    console.error(`Sandbox: ${path}`, error)
    return null
  })
  // Keeps the promise rather than the bytes, so requests that come while a picture is being drawn
  // share the work. A failed drawing is kept as null and answers 404 from then on, without another
  // try. Each width has its own entry.
  made.set(key, bytes)
  return bytes
}

export async function serveFile(request: IncomingMessage, response: ServerResponse, url: URL) {
  const isReduced = url.searchParams.get('reduce_file') === 'true'
  const kept = stored.get(url.pathname)
  // Only drawn pictures come in two widths; a kept file is sent as it is, whatever reduce_file
  // says.
  const bytes = kept?.bytes ?? (await find(url.pathname, isReduced ? 480 : 1080))
  if (!bytes) {
    response.writeHead(404).end()
    return
  }
  response.setHeader('Content-Type', kept?.type ?? 'image/jpeg')
  // Caching for a year suits uploads, since each gets a new random name and its address never
  // changes content.
  response.setHeader('Cache-Control', 'public, max-age=31536000, immutable')
  response.setHeader('Accept-Ranges', 'bytes')
  response.setHeader('X-Content-Type-Options', 'nosniff')
  // Players ask for parts of a video, and some play nothing without them.
  const range = /^bytes=(\d+)-(\d*)$/.exec(request.headers.range ?? '')
  if (!range) {
    response.setHeader('Content-Length', bytes.length)
    response.end(request.method === 'HEAD' ? undefined : bytes)
    return
  }
  const start = Number(range[1])
  // The last byte of a range is included, hence the minus 1 here and the plus 1 below. Of 1000
  // bytes, "bytes=900-" gives 900 to 999, which is 100 bytes, and "bytes=900-5000" is cut to the
  // same.
  const end = Math.min(range[2] ? Number(range[2]) : bytes.length - 1, bytes.length - 1)
  // Also catches a start beyond the file, such as 1000 of 1000 bytes, where the last is 999.
  if (start > end) {
    response.writeHead(416, { 'Content-Range': `bytes */${bytes.length}` }).end()
    return
  }
  response.writeHead(206, { 'Content-Range': `bytes ${start}-${end}/${bytes.length}`, 'Content-Length': end - start + 1 })
  response.end(request.method === 'HEAD' ? undefined : bytes.subarray(start, end + 1))
}
