import type { BufferTarget, ConversionOptions, OutputFormat } from 'mediabunny'
import { draw, type ImageReduction, sizeOf } from './photo_canvas'
import PhotoWorker from './photo_worker?worker&inline' // nothing that a slow line could keep back

let turn: Promise<unknown> = Promise.resolve()

/**
 * Encodes a photo anew: lighter, upright, and without the place and time it was taken at.
 * One after the other: ten unpacked photos do not fit into the memory of a cheap phone.
 */
export function reduceImage(file: File, reduction: ImageReduction): Promise<File> {
  const reduced = turn.then(() => encode(file, reduction))
  turn = reduced.catch(() => {})
  return reduced
}

/** A picture of this phone, ready to be drawn. */
export async function openImage(address: string) {
  const picture = new Image()
  picture.src = address
  await picture.decode().catch(() => {
    throw new Error('Lỗi ảnh')
  })
  return picture
}

/** What is seen in a picture or a film just now. */
export function drawJpeg(view: HTMLImageElement | HTMLVideoElement, width: number, height: number, quality: number) {
  const canvas = Object.assign(document.createElement('canvas'), { width, height })
  draw(canvas, view)
  return new Promise<Blob>((resolve, reject) =>
    canvas.toBlob(
      blob => {
        canvas.width = 0 // gives the memory back at once
        if (blob) resolve(blob)
        else reject(new Error('Lỗi ảnh'))
      },
      'image/jpeg',
      quality,
    ),
  )
}

async function encode(file: File, reduction: ImageReduction) {
  const blob = (await encodeAside(file, reduction)) ?? (await encodeHere(file, reduction))
  return new File([blob], `${file.name}.jpg`, { type: blob.type })
}

/** The page goes on meanwhile: a photo of 12 megapixels would hold it up for seconds. Null where the browser can't. */
function encodeAside(file: File, reduction: ImageReduction) {
  if (!('OffscreenCanvas' in globalThis)) return null
  const worker = new PhotoWorker()
  return new Promise<Blob | null>(resolve => {
    worker.onmessage = ({ data }) => resolve(data)
    worker.onerror = () => resolve(null)
    worker.postMessage({ file, reduction })
  }).finally(() => worker.terminate()) // gives the memory back at once
}
async function encodeHere(file: File, reduction: ImageReduction) {
  const address = URL.createObjectURL(file)
  try {
    const picture = await openImage(address)
    const { width, height } = sizeOf({ width: picture.naturalWidth, height: picture.naturalHeight }, reduction)
    return await drawJpeg(picture, width, height, reduction.quality)
  } finally {
    URL.revokeObjectURL(address)
  }
}

const LONGEST_VIDEO = 60
const VIDEO_SHORT_SIDE = 640

/**
 * A video of at most a minute as H.264 in MP4 with 30 frames a second. A browser without an encoder copies it as it is, but
 * like any other without its tags, which name the place it was taken at. Throws where it is no video, or too long a one.
 */
export async function compressVideo(file: File, onProgress: (percent: number) => void): Promise<File> {
  const {
    Input,
    BlobSource,
    MP4,
    QTFF,
    WEBM,
    MATROSKA,
    Output,
    Mp4OutputFormat,
    WebMOutputFormat,
    BufferTarget,
    Conversion,
    Quality,
  } = await import('mediabunny')
  const input = new Input({ source: new BlobSource(file), formats: [MP4, QTFF, WEBM, MATROSKA] })
  const unreadable = (cause?: unknown) => new Error('Không đọc được video', { cause })
  const picture = await input.getPrimaryVideoTrack().catch(() => null)
  if (!picture) throw unreadable()
  // Recorders round up to the next frame.
  if ((await picture.computeDuration()) > LONGEST_VIDEO + 1) throw new Error('Video dài tối đa 60 giây')

  const mp4 = new Mp4OutputFormat({ fastStart: 'in-memory' })
  const convert = (format: OutputFormat, how: Partial<ConversionOptions>) =>
    Conversion.init({
      input,
      output: new Output({ format, target: new BufferTarget() }),
      tracks: 'primary',
      tags: {},
      showWarnings: false,
      ...how,
    })
  const shrink = async () => {
    if (!(await picture.canDecode())) throw unreadable()
    const [width, height] = [await picture.getDisplayWidth(), await picture.getDisplayHeight()]
    const scale = Math.min(1, VIDEO_SHORT_SIDE / Math.min(width, height))
    const even = (side: number) => Math.round((side * scale) / 2) * 2
    const size = { width: even(width), height: even(height), fit: 'fill' as const }
    return convert(mp4, { video: { codec: 'avc', ...size, frameRate: 30, quality: new Quality('medium') } })
  }
  let conversion = 'VideoEncoder' in globalThis ? await shrink() : undefined
  // No encoder for the picture, or none for the sound.
  if (!conversion || conversion.discardedTracks.length) {
    const format = (await input.getFormat()) === WEBM ? new WebMOutputFormat() : mp4
    conversion = await convert(format, { copy: { mode: 'forced', shiftTolerance: Number.POSITIVE_INFINITY } })
  }
  // A sound that can't be copied is one that no browser plays.
  if (conversion.discardedTracks.some(({ track }) => track === picture)) throw unreadable()

  conversion.onProgress = done => onProgress(done * 100)
  await conversion.execute().catch(cause => {
    throw unreadable(cause)
  })
  const { format, target } = conversion.output
  const name = file.name.replace(/\.\w+$/, '') + format.fileExtension
  return new File([(target as BufferTarget).buffer!], name, { type: format.mimeType })
}
