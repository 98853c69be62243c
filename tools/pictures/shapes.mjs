// One style for every picture: round lines of equal weight on a grid of 48,
// a peach fill, amber where the eye should go first.
export const colour = {
  line: '#F4511E',
  peach: '#FFE3D3',
  amber: '#FFB74D',
  sky: '#BFE3F8',
  leaf: '#C9E7B5',
  green: '#43A047',
  red: '#E53935',
  blue: '#42A5F5',
}

export const open = 'fill="none"'
export const amber = `fill="${colour.amber}"`
export const sky = `fill="${colour.sky}"`
export const leaf = `fill="${colour.leaf}"`
export const white = 'fill="#fff"'
export const solid = `fill="${colour.line}" stroke="none"`
export const flat = 'stroke="none"'

export const svg = (width, height, body, box = `0 0 ${width} ${height}`) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${box}">${body}</svg>`

const pen = (fill, line = colour.line) =>
  `fill="${fill}" stroke="${line}" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"`

export const drawing = (body, fill = colour.peach, line) => `<g ${pen(fill, line)}>${body}</g>`

export const icon = (body, size = 144) => svg(size, size, drawing(body), '0 0 48 48')

/** The same drawing, smaller, on a round ground: for tiles that stand beside round photos. */
export const disc = body =>
  svg(
    156,
    156,
    `<circle cx="24" cy="24" r="24" fill="${colour.peach}"/><g transform="translate(6.7 6.7) scale(.72)">${drawing(body, '#fff')}</g>`,
    '0 0 48 48',
  )

/** A shape in one colour, which the screen gives. */
export const mark = (body, size = 24) =>
  svg(
    size,
    size,
    `<g fill="none" stroke="currentColor" stroke-width="2" stroke-linecap="round" stroke-linejoin="round">${body}</g>`,
    '0 0 24 24',
  )
export const full = 'fill="currentColor"'

export const withPlus = body =>
  `${body}<circle cx="36.5" cy="36.5" r="9" fill="${colour.line}" stroke="#fff"/><path d="M36.5 32.5v8m-4-4h8" stroke="#fff"/>`

export const house = `<path d="M9 20 24 8l15 12v20a2 2 0 0 1-2 2H11a2 2 0 0 1-2-2z"/><path d="M5 23.5 24 7.5l19 16" ${open}/>`
