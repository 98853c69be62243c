/*
 * Draws the QR code of a transfer and the sign of a bank as SVG text, which draw then turns into a
 * JPEG. The code's text must be padded just as fileDeposit pads payment_id, or the two differ.
 */
import { QRCodeSVG } from 'qrcode.react'
import { createElement } from 'react'
import { renderToStaticMarkup } from 'react-dom/server'

/** The code of a transfer, as a bank's app would scan it. */
export const qrPicture = (seed: number) =>
  renderToStaticMarkup(createElement(QRCodeSVG, { value: `NAP${String(seed).padStart(6, '0')}`, size: 600, marginSize: 2 }))

/**
 * The remainder of the seed picks the colour: 7 leaves 2, the third one.
 */
const colours = ['#1b7a3d', '#0b6a6b', '#c8202f', '#1a3f9c', '#8b1538']
export const bankPicture = (seed: number) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24" width="240" height="240"><rect width="24" height="24" fill="${colours[seed % colours.length]}"/><path d="M12 4 4 9v1.5h16V9zM6 12h2v5H6zm5 0h2v5h-2zm5 0h2v5h-2zM4 18.5h16V20H4z" fill="#fff"/></svg>`
