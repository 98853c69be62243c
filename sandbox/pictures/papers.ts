/*
 * Draws an identity card and a bank receipt as whole SVG pictures. Each function makes its own
 * dice from the seed plus a fixed offset, so the same seed repeats a picture while the two kinds
 * draw different numbers. Text is shown as rounded bars, and shapes are joined from the background
 * upwards.
 */
import { avatarPicture } from './avatar.ts'
import { circle, dice, path, rect, repeat, svg } from './paint.ts'

/** Lines that stand for words: drawings hold none that could be read or missing a font. */
const words = (x: number, y: number, widths: number[], fill: string, high = 9, step = 24) =>
  repeat(widths.length, row => rect(x, y + row * step, widths[row]!, high, fill, high / 2))

const star = path('M0-17 5-5.5 17-5.5 7.5 2 11 14 0 7-11 14-7.5 2-17-5.5-5-5.5z', '#ffd54a')

/** An identity card, 640 by 404. */
export function cardPicture(seed: number, side: string): string {
  const { between } = dice(seed + 12_000)
  const ground = rect(0, 0, 640, 404, '#dfeee9') + path('M0 300Q160 210 330 290T640 250V404H0z', '#c9e2dc')
  // The back uses no dice, so it looks the same for every seed; any side other than 'back' gives
  // the front.
  if (side === 'back') {
    const chip = rect(48, 60, 92, 72, '#e0b957', 10) + path('M48 96h92M94 60v72', 'none', ' stroke="#a8823a" stroke-width="4"')
    const prints = repeat(
      5,
      ring => `<circle cx="540" cy="110" r="${10 + ring * 9}" fill="none" stroke="#8b5f68" stroke-width="3"/>`,
    )
    const code = words(48, 290, [540, 540, 500], '#4c5563', 14, 32)
    return svg(640, 404, ground + chip + prints + words(180, 70, [200, 240, 160], '#7f9c95') + code)
  }
  // Placing the portrait relies on this exact size text in its markup; if that changes, replace
  // finds nothing and the portrait keeps its own size and place.
  const face = avatarPicture(seed).replace('width="200" height="200"', 'x="40" y="130" width="170" height="220"')
  const head = `${circle(76, 66, 34, '#d0342c')}<g transform="translate(76 66)">${star}</g>`
  const title = words(150, 46, [420, 300], '#b23b35', 14, 30)
  const lines = Array.from({ length: 7 }, () => between(170, 350))
  return svg(640, 404, ground + head + title + face + words(250, 150, lines, '#4c5563', 11, 30))
}

/** A bank's page about a transfer that went through, 420 by 720. */
export function receiptPicture(seed: number): string {
  const { between, pick } = dice(seed + 15_000)
  const colour = pick(['#1b7a3d', '#0b6a6b', '#1a3f9c'])
  const done = circle(210, 210, 46, '#2fa84f') + path('M188 210l16 17 30-34', 'none', ' stroke="#fff" stroke-width="9"')
  // The right-hand bar is aligned to 366: a width of 120 starts at 246.
  const row = (at: number) => {
    const [y, width] = [410 + at * 44, between(90, 170)]
    return rect(54, y, 84, 10, '#b6bcc4', 5) + rect(366 - width, y, width, 10, '#4c5563', 5)
  }
  return svg(
    420,
    720,
    rect(0, 0, 420, 720, colour) +
      rect(24, 120, 372, 560, '#ffffff', 20) +
      done +
      rect(110, 290, 200, 24, colour, 12) +
      rect(150, 334, 120, 10, '#b6bcc4', 5) +
      repeat(6, row),
  )
}
