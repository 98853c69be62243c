import { draw, type ImageReduction, sizeOf } from './photo_canvas'

/** A black pixel and a white one beside it that want to be turned upright: the white one then lies below. */
const lying =
  '/9j/4QAiRXhpZgAATU0AKgAAAAgAAQESAAMAAAABAAYAAAAAAAD/2wBDABALDA4MChAODQ4SERATGCgaGBYWGDEjJR0oOjM9PDkzODdASFxOQERXRTc4UG1RV19iZ2hnPk1xeXBkeFxlZ2P/wAALCAABAAIBAREA/8QAFAABAAAAAAAAAAAAAAAAAAAABv/EABsQAAAHAQAAAAAAAAAAAAAAAAABAwUGNnSy/9oACAEBAAA/AGEfrzZkS4If/9k='

/** Before version 17, Safari's bitmap has the size of the upright photo, but holds only a part of it, as the camera lay. */
async function turnsUpright() {
  const bytes = Uint8Array.from(atob(lying), sign => sign.charCodeAt(0))
  const context = new OffscreenCanvas(1, 2).getContext('2d')!
  context.drawImage(await createImageBitmap(new Blob([bytes], { type: 'image/jpeg' })), 0, 0)
  return context.getImageData(0, 1, 1, 1).data[0]! > 200
}

/** Tells null where it can't be done here. */
addEventListener('message', async ({ data }: MessageEvent<{ file: File; reduction: ImageReduction }>) => {
  try {
    if (!(await turnsUpright())) return postMessage(null)
    const picture = await createImageBitmap(data.file)
    const { width, height } = sizeOf(picture, data.reduction)
    const canvas = new OffscreenCanvas(width, height)
    draw(canvas, picture)
    postMessage(await canvas.convertToBlob({ type: 'image/jpeg', quality: data.reduction.quality }))
  } catch {
    postMessage(null)
  }
})
