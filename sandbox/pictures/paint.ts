/** From 0 to 1, as by chance; but the same start always leads to the same ones. */
export function numbers(start: number) {
  let state = start
  return () => {
    // The bitwise or wraps the sum to 32 bits, so the state never grows past what the steps below
    // work on.
    state = (state + 0x6d2b79f5) | 0
    // Math.imul keeps the low 32 bits of a product, which plain multiplication would lose to
    // rounding.
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state)
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed
    // The unsigned shift removes the sign, so the result is from 0 up to but not including 1.
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32
  }
}
/** A picture keeps its look between starts. */
export function dice(seed: number) {
  // Adding 1 keeps seed 0 from giving a start of 0, and the multiplication sets neighbouring seeds
  // far apart.
  const next = numbers(Math.imul(seed + 1, 0x9e3779b1))
  next()
  // Each call takes exactly one number, so the order of calls is part of the picture. An empty
  // list makes pick return undefined in spite of its type.
  return {
    between: (low: number, high: number) => low + next() * (high - low),
    pick: <T>(list: readonly T[]) => list[Math.floor(next() * list.length)] as T,
    chance: (share: number) => next() < share,
  }
}
export type Dice = ReturnType<typeof dice>

export const svg = (width: number, height: number, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}">${body}</svg>`

/**
 * Needs the six-digit form: '#fff' would give NaN for the last channel.
 */
const channels = (colour: string) => [1, 3, 5].map(i => Number.parseInt(colour.slice(i, i + 2), 16))

/**
 * A share of 0 keeps the first colour and 1 gives the second; black to white at 0.5 is 127.5,
 * rounded to 128, so '#808080'. Padding keeps small values at two digits.
 */
export function mix(from: string, to: string, share: number) {
  const target = channels(to)
  return `#${channels(from)
    .map((value, i) =>
      Math.round(value + ((target[i] ?? 0) - value) * share)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`
}
export const light = (colour: string, share: number) => mix(colour, '#ffffff', share)
export const dark = (colour: string, share: number) => mix(colour, '#2a1d33', share)

/**
 * Without rounding a short path does the same as a rect element.
 */
export const rect = (x: number, y: number, width: number, height: number, fill: string, round = 0) => {
  const [left, top, wide, high] = [tidy(x), tidy(y), tidy(width), tidy(height)]
  return round
    ? `<rect x="${left}" y="${top}" width="${wide}" height="${high}" rx="${round}" fill="${fill}"/>`
    : path(`M${left} ${top}h${wide}v${high}h${-wide}z`, fill)
}
export const circle = (x: number, y: number, r: number, fill: string) =>
  `<circle cx="${tidy(x)}" cy="${tidy(y)}" r="${tidy(r)}" fill="${fill}"/>`
/**
 * The extra attributes must begin with a space, as they follow the fill directly.
 */
export const path = (d: string, fill: string, more = '') => `<path d="${d}" fill="${fill}"${more}/>`
export const line = (d: string, stroke: string, width = 1) =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${tidy(width)}"/>`
/** Bars, slats or stripes: one thick dashed stroke draws them all. */
export const bars = (d: string, stroke: string, width: number, dash: string) =>
  `<path d="${d}" stroke="${stroke}" stroke-width="${tidy(width)}" stroke-dasharray="${dash}"/>`
export const tidy = (value: number) => Math.round(value * 10) / 10

/**
 * A fractional count is rounded, 4.64 to 5, and a negative one draws nothing, so callers may pass
 * a plain division.
 */
export const repeat = (count: number, draw: (i: number) => string) =>
  Array.from({ length: Math.round(count) }, (_, i) => draw(i)).join('')

export const gradient = (id: string, top: string, bottom: string) =>
  `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>`

export const skies = {
  day: { top: '#8ecbf2', bottom: '#e4f4fc', far: '#b9d6e6', near: '#93b8cc', lit: '#f4fbff' },
  golden: { top: '#f7a072', bottom: '#ffe3b0', far: '#e3a88a', near: '#b97f6d', lit: '#ffe9b5' },
  night: { top: '#1f2a52', bottom: '#54548a', far: '#2c355f', near: '#1d2547', lit: '#ffd479' },
} as const
export type Hour = keyof typeof skies

/** How a colour looks out of doors at this hour. */
export const outdoors = (colour: string, hour: Hour) =>
  hour === 'night' ? mix(colour, '#1b2150', 0.58) : hour === 'golden' ? mix(colour, '#f0865a', 0.2) : colour
