interface ImageReduction {
  /** Of the JPEG, from 0 to 1. */
  quality: number
  /** The shorter side is scaled down to this many pixels; a smaller picture stays as it is. */
  shortSide?: number
  /** So is a wider picture, to this width. */
  width?: number
}

/** Safari draws nothing on a canvas of more pixels. */
const LARGEST_CANVAS = 2 ** 24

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

const none = Number.POSITIVE_INFINITY
async function encode(file: File, { quality, shortSide = none, width: widest = none }: ImageReduction) {
  const address = URL.createObjectURL(file)
  try {
    const picture = await openImage(address)
    const { naturalWidth: width, naturalHeight: height } = picture
    const scale = Math.min(1, shortSide / Math.min(width, height), widest / width, Math.sqrt(LARGEST_CANVAS / (width * height)))
    const canvas = new OffscreenCanvas(Math.round(width * scale), Math.round(height * scale))
    const context = canvas.getContext('2d')!
    context.imageSmoothingQuality = 'high'
    context.fillStyle = '#fff' // JPEG knows no transparency
    context.fillRect(0, 0, canvas.width, canvas.height)
    context.drawImage(picture, 0, 0, canvas.width, canvas.height)
    const blob = await canvas.convertToBlob({ type: 'image/jpeg', quality })
    canvas.width = 0 // gives the memory back at once
    return new File([blob], `${file.name}.jpg`, { type: blob.type })
  } finally {
    URL.revokeObjectURL(address)
  }
}

const LONGEST_VIDEO = 60
const VIDEO_SHORT_SIDE = 640

/**
 * A video of at most a minute as H.264 in MP4 with 30 frames a second. A browser without an encoder gives the file
 * back as it is. Throws where it is no video, or too long a one.
 */
export async function compressVideo(file: File, onProgress: (percent: number) => void): Promise<File> {
  const { Input, BlobSource, MP4, QTFF, WEBM, MATROSKA, Output, Mp4OutputFormat, BufferTarget, Conversion, Quality } =
    await import('mediabunny')
  const input = new Input({ source: new BlobSource(file), formats: [MP4, QTFF, WEBM, MATROSKA] })
  const picture = await input.getPrimaryVideoTrack().catch(() => null)
  if (!picture) throw new Error('Không đọc được video')
  // Recorders round up to the next frame.
  if ((await picture.computeDuration()) > LONGEST_VIDEO + 1) throw new Error('Video dài tối đa 60 giây')
  if (!('VideoEncoder' in globalThis)) return file
  if (!(await picture.canDecode())) throw new Error('Không đọc được video')

  const [width, height] = [await picture.getDisplayWidth(), await picture.getDisplayHeight()]
  const scale = Math.min(1, VIDEO_SHORT_SIDE / Math.min(width, height))
  const even = (side: number) => Math.round((side * scale) / 2) * 2
  const target = new BufferTarget()
  const conversion = await Conversion.init({
    input,
    output: new Output({ format: new Mp4OutputFormat({ fastStart: 'in-memory' }), target }),
    tracks: 'primary',
    video: { codec: 'avc', width: even(width), height: even(height), fit: 'fill', frameRate: 30, quality: new Quality('medium') },
    tags: {},
    showWarnings: false,
  })
  if (conversion.discardedTracks.length) return file // no encoder for the picture, or none for the sound
  conversion.onProgress = done => onProgress(done * 100)
  await conversion.execute().catch(cause => {
    throw new Error('Không đọc được video', { cause })
  })
  return new File([target.buffer!], `${file.name.replace(/\.\w+$/, '')}.mp4`, { type: 'video/mp4' })
}
