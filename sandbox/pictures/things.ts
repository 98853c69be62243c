/*
 * Returns household things as SVG markup drawn round the origin, so that a picture can put them in
 * place with a transform. What stands reaches up into negative y, while what hangs from a ceiling
 * or wall grows down from 0. Things that vary take the Dice or a colour; the others are plain
 * strings built once on loading and shared by whoever uses them. windowOf is the largest: it lays
 * frame, view, bars and curtain over each other and gets the view from outlook.
 */
import { circle, type Dice, dark, type Hour, light, line, path, rect, repeat, skies, tidy } from './paint.ts'

// Things that face the viewer, in centimetres; their foot stands on y 0, their middle on x 0.

const greens = ['#5f9e6e', '#7cb16a', '#4a8a6b', '#8fbf73', '#6aa886'] as const
export const fabrics = [
  '#e07a5f',
  '#3d7ea6',
  '#f2b56b',
  '#81a88d',
  '#c96f8a',
  '#6d6ba8',
  '#d9d2c5',
  '#4f8f8b',
  '#e9a08a',
  '#8a9bb5',
] as const

export function plant({ pick, between, chance }: Dice, size = 1) {
  const green = pick(greens)
  const pot = pick(['#d98a5f', '#f3efe7', '#8fa3ad', '#e8c39a', '#b56b52'])
  const height = 26 * size
  // Both kinds of leaves start at the rim, height above the floor, and are painted before the pot,
  // which hides their lower ends.
  const leaves = chance(0.3)
    ? repeat(7, i => {
        // Seven blades fan out evenly: at size 1 lean runs from -21 to 21, and the tips, at 1.6
        // times that, from -33.6 to 33.6.
        const lean = (i - 3) * 7 * size
        const top = -height - between(38, 70) * size
        return path(
          `M${tidy(lean / 2 - 4)} ${-height}Q${tidy(lean)} ${tidy(top / 2 - height)} ${tidy(lean * 1.6)} ${tidy(top)}Q${tidy(lean + 9)} ${tidy(top / 2)} ${tidy(lean / 2 + 5)} ${-height}z`,
          i % 2 ? green : light(green, 0.2),
        )
      })
    : repeat(9, i => {
        // Nine leaves 21 degrees apart span -84 to 84; with the jitter of 6 none turns past the
        // horizontal.
        const turn = (i - 4) * 21 + between(-6, 6)
        const reach = between(30, 52) * size
        // Transforms apply from right to left: the leaf turns about the origin first and is then
        // lifted to the rim. The other way round it would swing about the floor.
        return `<ellipse cy="${tidy(-reach)}" rx="${tidy(10 * size)}" ry="${tidy(reach / 2.1)}" fill="${i % 3 ? green : light(green, 0.22)}" transform="translate(0 ${tidy(-height)}) rotate(${tidy(turn)})"/>`
      })
  return (
    leaves +
    path(`M${-14 * size} ${-height}h${28 * size}l${-4 * size} ${height}h${-20 * size}z`, pot) +
    rect(-15 * size, -height, 30 * size, 5 * size, dark(pot, 0.12))
  )
}

export function poster({ pick, between, chance }: Dice) {
  const [wide, high] = pick([
    [40, 54],
    [56, 40],
    [34, 34],
    [50, 70],
  ] as const)
  const [ground, first, second] = pick([
    ['#fbf1e3', '#e07a5f', '#f2b56b'],
    ['#e7eff2', '#3d7ea6', '#f2b56b'],
    ['#f6e7e4', '#c96f8a', '#6d6ba8'],
    ['#eef2e6', '#5f9e6e', '#e0a458'],
    ['#2f3b52', '#f2b56b', '#e07a5f'],
  ] as const)
  // The origin is the middle of the sheet, so half the width and half the height are its edges.
  const [w, h] = [wide / 2, high / 2]
  // Nothing clips the art, so a new design has to stay within -w to w and -h to h by its own
  // measures. Only the picked function runs.
  const art = pick([
    () =>
      circle(between(-8, 8), -h * 0.2, w * 0.42, second) +
      path(`M${-w} ${h}v${-h * 0.7}q${w / 2} ${-h * 0.6} ${w} 0t${w} 0v${h * 0.7}z`, first),
    () =>
      repeat(4, i =>
        rect(-w + 6 + i * ((wide - 12) / 4), -h + 8 + ((i * 7) % 12), (wide - 12) / 4 - 3, high - 24, i % 2 ? first : second, 3),
      ),
    () =>
      circle(-w * 0.25, -h * 0.15, w * 0.45, first) +
      `<circle cx="${w * 0.25}" cy="${h * 0.2}" r="${w * 0.4}" fill="${second}" opacity=".85"/>`,
    () =>
      line(`M0 ${h - 8}V${-h + 12}`, first, 3) +
      repeat(
        3,
        i =>
          `<ellipse cx="-9" cy="${tidy(-h + high * (0.38 + i * 0.2))}" rx="9" ry="4" fill="${first}"/><ellipse cx="9" cy="${tidy(-h + high * (0.3 + i * 0.2))}" rx="9" ry="4" fill="${second}"/>`,
      ),
  ])()
  const frame = chance(0.5) ? '#5b4636' : '#ffffff'
  // The first rectangle is a translucent shadow. Its right edge lies at w + 4 and its lower edge
  // at h + 5, against w + 3 and h + 3 for the frame, so a thin rim shows on those two sides.
  return (
    rect(-w - 2, -h, wide + 6, high + 5, '#2a1d3322') +
    rect(-w - 3, -h - 3, wide + 6, high + 6, frame) +
    rect(-w, -h, wide, high, ground) +
    art
  )
}

/** What one sees through a window of this size, whose upper left corner lies on 0 0. */
function outlook({ pick, between }: Dice, hour: Hour, wide: number, high: number) {
  const sky = skies[hour]
  // Five blocks fill the width; the extra 0.5 lets neighbours overlap so that no seam of sky
  // shows. If lit, each block gets two windows, and those where i + j is 0 or 3 stay dark: three
  // of the ten.
  const houses = (tint: string, lowest: number, highest: number, lit: boolean) => {
    const step = wide / 5
    return repeat(5, i => {
      const height = high * between(lowest, highest)
      const x = i * step
      return (
        rect(x, high - height, step + 0.5, height, tint) +
        (lit
          ? repeat(2, j => rect(x + 4 + (i % 2) * 5, high - height + 6 + j * 13, 6, 7, (i + j) % 3 ? sky.lit : light(tint, 0.2)))
          : '')
      )
    })
  }
  // The smallest of three limits sets the radius. With a centre at most 10 above the lower edge
  // and a radius of at most high - 14, a crown ends 4 or more below the top. The window must be
  // higher than 14 for that radius to be positive.
  const trees = () =>
    repeat(6, i =>
      circle(
        wide * (0.1 + i * 0.16),
        high - between(0, 10),
        Math.min(high - 14, wide * 0.13, 26),
        hour === 'night' ? '#24423f' : (greens[i % 5] ?? ''),
      ),
    )
  // The inner picture cuts off what reaches over its edge.
  return `<svg width="${wide}" height="${high}">${
    rect(0, 0, wide, high, 'url(#sky)') +
    (hour === 'night' ? circle(wide * 0.75, high * 0.2, 6, '#fff3cf') : '') +
    houses(sky.far, 0.3, 0.65, false) +
    pick([() => houses(sky.near, 0.15, 0.45, true), trees, () => houses(sky.near, 0.1, 0.3, true) + trees()])()
  }</svg>`
}

/** A window with its upper left corner on 0 0. */
export function windowOf(random: Dice, hour: Hour, wide: number, high: number, curtain?: string) {
  const frame = random.pick(['#ffffff', '#ffffff', '#7a5a44', '#6f7f8a'])
  // About one pane for every 70, yet never fewer than two: a width of 100 would round to one and
  // still gets two, 210 gets three.
  const panes = Math.max(2, Math.round(wide / 70))
  // A turn of -1 mirrors the same drape for the right side. It is called only when there is a
  // curtain, so the fallback colours are never painted.
  const drape = (x: number, turn: number) =>
    `<g transform="translate(${x} -10) scale(${turn} 1)">${path(`M0 0h${tidy(wide * 0.24)}q2 ${tidy(high * 0.7)} -8 ${high + 34}H-6z`, curtain ?? '')}${line(`M8 2v${high + 30}M${tidy(wide * 0.13)} 2v${high + 30}`, dark(curtain ?? '#ffffff', 0.15), 2.5)}</g>`
  // The frame is a full rectangle 6 larger on each side, and the view laid over it leaves just the
  // border. Without a curtain, or with an empty string for one, a sill takes the place of rod and
  // drapes.
  return (
    rect(-6, -6, wide + 12, high + 12, frame) +
    outlook(random, hour, wide, high) +
    line(`${repeat(panes - 1, i => `M${tidy((wide / panes) * (i + 1))} 0v${high}`)}M0 ${tidy(high * 0.28)}h${wide}`, frame, 4) +
    path(
      `M${tidy(wide * 0.1)} ${high}L${tidy(wide * 0.45)} 0h${tidy(wide * 0.14)}L${tidy(wide * 0.24)} ${high}z`,
      '#ffffff',
      ' opacity=".18"',
    ) +
    (curtain
      ? line(`M-20 -11h${wide + 40}`, '#6b4f3f', 4) + drape(-12, 1) + drape(wide + 12, -1)
      : rect(-11, high + 4, wide + 22, 6, light(frame, 0.3)))
  )
}

export const books = ({ between, pick }: Dice, count: number) => {
  // Shared by the callbacks, which must run in order. Each moves x to the right edge of its book:
  // thicknesses of 5 and 4 give books at 0.6 to 5.6 and 6.2 to 10.2. The row grows right from 0,
  // and its length depends on the draws.
  let x = 0
  return repeat(count, () => {
    const [thick, high] = [between(3, 6.5), between(17, 26)]
    x += thick + 0.6
    return rect(x - thick, -high, thick, high, pick(fabrics))
  })
}

export const tableLamp = (shade: string) =>
  rect(-1.5, -30, 3, 30, '#5b4636') + rect(-8, -3, 16, 3, '#5b4636', 1) + path('M-9-46H9l6 18h-30z', shade)
export const floorLamp = (shade: string) =>
  line('M0 0v-140', '#4c4a52', 3) + rect(-13, -3, 26, 3, '#4c4a52', 1) + path('M-13-165h26l8 30h-42z', shade)

export const laptop = (glow: string) =>
  rect(-17, -24, 34, 22, '#4c5563', 2) + rect(-15, -22, 30, 18, glow) + path('M-17-2h34l4 3h-42z', '#aab3bf')

/** Every rented room has one. */
export const standingFan = (tint: string) =>
  line('M0 0v-85', '#8a8f98', 4) +
  rect(-16, -4, 32, 4, tint, 2) +
  circle(0, -98, 22, '#ffffff') +
  repeat(3, i => `<ellipse cy="-9" rx="6" ry="10" fill="${tint}" transform="translate(0 -98) rotate(${i * 120})"/>`) +
  `<circle cy="-98" r="22" fill="none" stroke="${tint}" stroke-width="2"/>` +
  line('M-22-98h44M0-120v44M-15-113l30 30M15-113l-30 30', '#8a8f9866', 1)

export const airConditioner =
  rect(-42, 0, 84, 27, '#fbfbfb', 5) + rect(-36, 19, 72, 4, '#d5dadf', 2) + circle(34, 8, 1.5, '#65b96f')

export const clock = circle(0, 0, 15, '#4c4a52') + circle(0, 0, 12.5, '#ffffff') + line('M0-8V0l6 3', '#4c4a52', 1.8)

/**
 * The turn is about the origin, where the body rests, so the guitar leans without leaving its
 * place.
 */
export const guitar = (wood: string) =>
  `<g transform="rotate(8)">${rect(-2, -100, 4, 55, '#5b4636')}${rect(-4, -108, 8, 12, '#3b2c25', 2)}${circle(0, -42, 13, wood)}${circle(0, -20, 18, wood)}${circle(0, -34, 5, '#3b2c25')}</g>`

/** Clothes on a rail, for rooms without a wardrobe. */
export const clothesRail = ({ pick, between }: Dice) =>
  line('M-38 0v-150h76v150M-44 0h12M32 0h12', '#5f5750', 3) +
  repeat(6, i => {
    // Garments are 18 wide but hang 11 apart, so each covers part of the one before. The longest
    // ends 65 above the floor.
    const [x, long] = [-28 + i * 11, between(45, 75)]
    return path(`M${x}-149l9 9v${tidy(long)}h-18v${tidy(-long)}z`, pick(fabrics))
  })

export const ladder = (wood: string) =>
  line('M-17 0v-215M17 0v-215', wood, 5) +
  line(
    repeat(7, i => `M-17 ${-25 - i * 28}h34`),
    wood,
    4,
  )

export const ceilingFan = (tint: string) =>
  line('M0 0v28', '#8a8f98', 3) +
  `<ellipse cx="-32" cy="32" rx="30" ry="4" fill="${tint}"/><ellipse cx="32" cy="32" rx="30" ry="4" fill="${tint}"/><ellipse cy="37" rx="9" ry="4" fill="${dark(tint, 0.1)}"/>` +
  rect(-8, 26, 16, 10, dark(tint, 0.2), 4)
/**
 * The bulb is painted before the shade, which hides its upper half and lets the lower half look
 * out.
 */
export const pendant = (tint: string) =>
  line('M0 0v45', '#4c4a52', 1.5) + circle(0, 66, 8, '#fff3cf') + path('M-22 66q0-22 22-22t22 22z', tint)
export const tube = rect(-55, 0, 110, 5, '#ffffff', 2) + rect(-58, -1, 5, 7, '#c5ccd2') + rect(53, -1, 5, 7, '#c5ccd2')

/**
 * The bowl comes last and covers the lower part of the fruit, so that it seems to lie inside.
 */
export const fruit =
  circle(-9, -12, 7, '#e07a5f') +
  circle(3, -14, 7, '#f2b56b') +
  circle(12, -11, 6, '#8fbf73') +
  path('M-22-10h44q-4 12-14 12H-8q-10 0-14-12z', '#f3efe7')
