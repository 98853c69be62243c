export interface ImageReduction {
  /** Of the JPEG, from 0 to 1. */
  quality: number
  /** The shorter side is scaled down to this many pixels; a smaller picture stays as it is. */
  shortSide?: number
  /** So is a wider picture, to this width. */
  width?: number
}

/** Safari draws nothing on a canvas of more pixels. */
const LARGEST_CANVAS = 2 ** 24

const none = Number.POSITIVE_INFINITY
export function sizeOf({ width, height }: { width: number; height: number }, reduction: ImageReduction) {
  const { shortSide = none, width: widest = none } = reduction
  const scale = Math.min(1, shortSide / Math.min(width, height), widest / width, Math.sqrt(LARGEST_CANVAS / (width * height)))
  return { width: Math.round(width * scale), height: Math.round(height * scale) }
}

/** As large as the canvas is. */
export function draw(canvas: HTMLCanvasElement | OffscreenCanvas, picture: CanvasImageSource) {
  const context = (canvas as HTMLCanvasElement).getContext('2d')!
  context.imageSmoothingQuality = 'high'
  context.fillStyle = '#fff' // JPEG knows no transparency
  context.fillRect(0, 0, canvas.width, canvas.height)
  context.drawImage(picture, 0, 0, canvas.width, canvas.height)
}
