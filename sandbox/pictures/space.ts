import { type Dice, dark, light, path, tidy } from './paint.ts'

type Point = [x: number, y: number, z: number]

/**
 * An empty room of 800 by 600 seen in perspective, measured in metres: x to the right, y up, z away from the viewer.
 * What faces the viewer is drawn flat, in centimetres with y down.
 */
export function space({ between }: Dice, size: 'small' | 'middle' | 'large') {
  const width = { small: between(2.3, 2.7), middle: between(2.8, 3.4), large: between(3.3, 4.2) }[size]
  const depth = { small: between(1.7, 2.2), middle: between(2.4, 3), large: between(3, 3.8) }[size]
  const height = between(2.6, 2.9)
  const eye = { x: width * between(0.36, 0.64), y: between(1.35, 1.6), z: -2.3 }
  const shift = (eye.x - width / 2) * 90

  const scale = (z: number) => 910 / (z - eye.z)
  const at = ([x, y, z]: Point) =>
    `${Math.round(400 + shift + (x - eye.x) * scale(z))} ${Math.round(278 - (y - eye.y) * scale(z))}`
  const outline = (...points: Point[]) => `M${points.map(at).join(' ')}z`

  return {
    width,
    depth,
    height,
    outline,
    stroke: (from: Point, to: Point) => `M${at(from)} ${at(to)}`,
    face: (fill: string, ...points: Point[]) => path(outline(...points), fill),

    flat: (x: number, y: number, z: number, art: string) =>
      `<g transform="translate(${at([x, y, z])}) scale(${tidy(scale(z) * 10) / 1000})">${art}</g>`,

    /** A box standing at its left, lower, near corner, lit from above. */
    box(x: number, y: number, z: number, wide: number, high: number, deep: number, colour: string) {
      const [right, top, back] = [x + wide, y + high, z + deep]
      const side = x > eye.x ? x : right < eye.x ? right : undefined
      const level = top < eye.y ? top : y > eye.y ? y : undefined
      return [
        side !== undefined && path(outline([side, y, z], [side, top, z], [side, top, back], [side, y, back]), dark(colour, 0.22)),
        level !== undefined &&
          path(
            outline([x, level, z], [right, level, z], [right, level, back], [x, level, back]),
            level === top ? light(colour, 0.22) : dark(colour, 0.35),
          ),
        path(outline([x, y, z], [right, y, z], [right, top, z], [x, top, z]), colour),
      ]
        .filter(Boolean)
        .join('')
    },

    /** Two layers make the edge soft. */
    shadow: (x: number, z: number, wide: number, deep: number) =>
      [0.16, 0.05]
        .map(edge =>
          path(
            outline(
              [x - edge, 0, z - edge],
              [x + wide + edge, 0, z - edge],
              [x + wide + edge, 0, z + deep],
              [x - edge, 0, z + deep],
            ),
            '#2a1d33',
            ' opacity=".13"',
          ),
        )
        .join(''),
  }
}
export type Space = ReturnType<typeof space>
