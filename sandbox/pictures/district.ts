/*
 * Composes a city view as SVG text from a number. An hour of the day is drawn first and sets the
 * sky and the tint of nearly everything else; then come towers, a paler row behind them and one of
 * three foregrounds. The dice is shared by all parts, including the clouds and trees from
 * street.ts, so the order of calls decides the picture as much as the seed does.
 */
import { bars, circle, dice, gradient, light, mix, outdoors, path, rect, repeat, skies, svg } from './paint.ts'
import { clouds, tree } from './street.ts'

const towers = ['#7fa7b8', '#e8a07c', '#d9c3a0', '#8fb3a6', '#b49bb8', '#6f93b0', '#e6c27d'] as const

/** The skyline of a district, 400 by 500; its lower part stays calm, for a name. */
export function districtPicture(seed: number): string {
  const random = dice(seed + 5000)
  const { pick, between } = random
  const hour = pick(['day', 'day', 'golden', 'night'] as const)
  const sky = skies[hour]
  // The height at which the towers stand; the foreground fills the 100 below it.
  const ground = 400

  const tower = (x: number, wide: number, high: number) => {
    const colour = outdoors(pick(towers), hour)
    // By day the windows are a lighter shade of the wall, at other hours they take the sky's `lit`
    // colour.
    const window = hour === 'day' ? light(colour, 0.45) : sky.lit
    const top = ground - high
    // The entries are functions, so only the chosen roof is built. The body is drawn after it and
    // hides the lower half of the dome.
    const crown = pick([
      () => rect(x + wide / 2 - 2, top - 34, 4, 34, colour),
      () => path(`M${x} ${top}l${wide / 2}-24 ${wide / 2} 24z`, colour),
      () => rect(x + wide * 0.2, top - 12, wide * 0.6, 12, colour),
      () => `<ellipse cx="${x + wide / 2}" cy="${top}" rx="${wide / 2}" ry="14" fill="${colour}"/>`,
    ])()
    return (
      crown +
      rect(x, top, wide, high, colour) +
      repeat((wide - 8) / 14, i =>
        bars(`M${x + 11 + i * 14} ${top + 12}V${ground}`, window, 7, pick(['8 9', '8 9', '8 26', '8 9 8 26'])),
      )
    )
  }
  // Every block has the full height `highest` and only its top varies, so its foot reaches the
  // ground or lies below it, where the foreground covers it. Nine blocks at steps of 46 span -6 to
  // 406.
  const row = (tint: string, lowest: number, highest: number) =>
    repeat(9, i => rect(i * 46 - 6, ground - between(lowest, highest), 44, highest, tint))

  // Only picked here; it is built, and draws its random numbers, when called at the end.
  const front = pick([
    // a river under a cable-stayed bridge
    () => {
      const steel = outdoors('#f4efe6', hour)
      // Far enough from both edges for most of the cables, which reach up to 150 to either side.
      const pylon = Math.round(between(130, 270))
      return (
        rect(0, ground, 400, 100, mix(sky.bottom, '#3d7ea6', 0.55)) +
        repeat(5, i => rect(between(0, 300), ground + 26 + i * 14, between(40, 90), 3, light(sky.bottom, 0.4), 1)) +
        rect(pylon - 5, ground - 130, 10, 150, steel) +
        `<path d="${repeat(7, i => `M${pylon} ${ground - 124 + i * 7}L${pylon - 150 + i * 19} ${ground - 4}M${pylon} ${ground - 124 + i * 7}L${pylon + 150 - i * 19} ${ground - 4}`)}" stroke="${steel}" stroke-width="1.5"/>` +
        rect(0, ground - 6, 400, 10, steel)
      )
    },
    // a park
    () =>
      rect(0, ground, 400, 100, outdoors('#8fbf73', hour)) +
      repeat(3, i => tree(random, hour, 50 + i * 145 + between(-25, 25), ground + 20, between(0.6, 0.85))),
    // tiled roofs
    () =>
      repeat(6, i => {
        // Six houses at steps of 72 cover the full width. Walls 140 high reach past the lower edge
        // of 500 even from the highest start, 366.
        const [x, y] = [i * 72 - 20, ground - between(0, 34)]
        const wall = outdoors(pick(['#f6e7d0', '#f2d4a4', '#e9c9c4', '#dfe6e4']), hour)
        return (
          rect(x, y, 74, 140, wall) +
          path(`M${x - 6} ${y}l43-32 43 32z`, outdoors(pick(['#c9674a', '#b65a44', '#d98a5f']), hour)) +
          rect(x + 16, y + 16, 14, 20, sky.lit) +
          rect(x + 44, y + 16, 14, 20, sky.near)
        )
      }),
  ])

  let skyline = ''
  // Starts near the left edge and leaves a gap of 4 to 34 after each tower: from x = -10, a width
  // of 52 and a gap of 20 lead to 62. The last tower may run over the right edge.
  for (let x = between(-20, 10); x < 390; ) {
    const wide = pick([38, 52, 66])
    skyline += tower(Math.round(x), wide, Math.round(between(110, 290)))
    x += wide + between(4, 34)
  }
  // Sun or moon come before the buildings, which may therefore hide them.
  return svg(
    400,
    500,
    `<defs>${gradient('sky', sky.top, sky.bottom)}</defs>${rect(0, 0, 400, 500, 'url(#sky)')}${
      hour === 'day'
        ? clouds(random, 400, 500)
        : circle(between(60, 340), between(50, 120), hour === 'night' ? 18 : 42, '#fff3cf')
    }${row(sky.far, 120, 220)}${skyline}${front()}`,
  )
}
