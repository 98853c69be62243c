import { QRCodeSVG } from 'qrcode.react'
import { createElement } from 'react'
import { flushSync } from 'react-dom'
import { createRoot } from 'react-dom/client'

const SIZE = 200

/** A QR code as a picture file. Its ground is white: a chat in dark mode would make a clear one unreadable. */
export async function drawQrCode(value: string) {
  const frame = document.createElement('div')
  const root = createRoot(frame)
  flushSync(() => root.render(createElement(QRCodeSVG, { value, level: 'L', boostLevel: false, marginSize: 4 })))
  const code = frame.querySelector('svg')!
  const squares = new Path2D(code.querySelector('path:last-of-type')!.getAttribute('d')!)
  const canvas = document.createElement('canvas')
  canvas.width = canvas.height = SIZE
  const pen = canvas.getContext('2d')!
  pen.fillStyle = '#fff'
  pen.fillRect(0, 0, SIZE, SIZE)
  pen.fillStyle = '#000'
  pen.scale(SIZE / code.viewBox.baseVal.width, SIZE / code.viewBox.baseVal.height)
  pen.fill(squares)
  root.unmount()
  const picture = await new Promise<Blob | null>(resolve => canvas.toBlob(resolve))
  return new File([picture!], 'qr_code.png', { type: 'image/png' })
}
