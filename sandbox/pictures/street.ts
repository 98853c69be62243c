/*
 * Builds a street of town houses as a string of SVG markup. streetScene settles the measures that
 * hold for the whole picture, sets house after house from left to right and then joins the layers
 * from back to front, because later markup covers earlier. Random choices come from the Dice
 * handed in, outdoors fits colours to the hour, and nothing is kept between calls. y grows
 * downwards, so whatever stands on a foot line is drawn by subtracting from it.
 */
import { bars, circle, type Dice, dark, type Hour, light, line, outdoors, path, rect, repeat, skies, tidy } from './paint.ts'

const fronts = [
  '#f2d4a4',
  '#f6e7d0',
  '#bcd6d4',
  '#f1b99b',
  '#dfe6e4',
  '#e9c9c4',
  '#c9d8a9',
  '#f7c873',
  '#b9c8dc',
  '#f4f0e8',
  '#e3a587',
] as const
const signs = ['#e07a5f', '#3d7ea6', '#f2a93b', '#4f8f6b', '#c9566b'] as const
const leaves = ['#5f9e6e', '#7cb16a', '#4a8a6b'] as const

/**
 * Circles 0.8 of size apart with a radius of 0.7 overlap into one bush. x is the middle of the
 * first circle, so the bush grows to the right: at size 10 it covers x - 7 to x + 23.
 */
const bush = ({ pick, between }: Dice, hour: Hour, x: number, y: number, size: number) =>
  `<g fill="${outdoors(pick(leaves), hour)}">${repeat(3, i => `<circle cx="${Math.round(x + i * size * 0.8)}" cy="${Math.round(y - size * between(0.2, 0.7))}" r="${Math.round(size * 0.7)}"/>`)}</g>`

/** A narrow town house whose lower left corner stands on x, y. */
function townHouse(random: Dice, hour: Hour, x: number, y: number, wide: number, floors: number, storey: number) {
  const { pick, between, chance } = random
  const tone = (colour: string) => outdoors(colour, hour)
  const front = tone(pick(fronts))
  const trim = pick([light(front, 0.5), dark(front, 0.35), tone('#ffffff')])
  // A function rather than a value, so that each window draws its own light and lit and dark panes
  // mix within one house.
  const glass = () =>
    hour === 'day'
      ? pick(['#86b3c9', '#9cc4d6', '#739fb6'])
      : chance(hour === 'night' ? 0.6 : 0.4)
        ? '#ffdc8c'
        : hour === 'night'
          ? '#3c4668'
          : '#a87f7a'
  const top = y - floors * storey
  const rail = tone(pick(['#4c4a52', '#ffffff', '#9a6b4b']))
  const solid = chance(0.3)
  const windows = wide > 150 && chance(0.6) ? 3 : 2
  const step = wide / windows
  const arched = chance(0.25) ? Math.round(Math.min(step * 0.3, 22)) : 0

  // One thick dashed line makes the whole grille: it runs along half the height and is as wide as
  // the railing is high, so each dash of 2.5 becomes an upright bar.
  const railing = (left: number, foot: number, long: number, high: number) =>
    bars(`M${tidy(left)} ${tidy(foot - high / 2)}h${tidy(long)}`, rail, high, '2.5 8') + rect(left, foot - high, long, 3, rail)

  const floor = (level: number) => {
    const foot = y - level * storey
    const balcony = chance(0.7)
    // With a storey of 100, a balcony door reaches from 4 to 72 above the floor and a plain window
    // from 24 to 74, so their heads nearly line up across the front.
    const high = storey * (balcony ? 0.68 : 0.5)
    const sill = foot - (balcony ? 4 : storey * 0.24)
    return (
      `<g stroke="${trim}" stroke-width="4">${repeat(windows, i => rect(x + Math.round((i + 0.17) * step), Math.round(sill - high), Math.round(step * 0.66), Math.round(high), glass(), arched))}<path d="${repeat(windows, i => `M${x + Math.round((i + 0.5) * step)} ${Math.round(sill - high)}v${Math.round(high)}`)}"/></g>` +
      (balcony
        ? rect(x - 3, foot - 5, wide + 6, 8, dark(front, 0.18)) +
          (solid
            ? rect(x, foot - storey * 0.3, wide, storey * 0.3 - 4, light(front, 0.3))
            : railing(x, foot - 4, wide, storey * 0.3)) +
          (chance(0.55) ? bush(random, hour, x + between(10, wide * 0.55), foot - storey * 0.28, between(9, 15)) : '')
        : chance(0.5)
          ? rect(x + wide * 0.62, foot - 26, 30, 20, '#e9ecee', 2) + circle(x + wide * 0.62 + 11, foot - 16, 7, '#b4bcc3')
          : '')
    )
  }

  const sign = tone(pick(signs))
  const door = storey - 14
  // The list holds functions and the call at its end runs just the picked one, so the other fronts
  // neither draw from the dice nor build markup.
  const ground = pick([
    // a shop under a striped awning
    () =>
      rect(x + 10, y - door + 16, wide - 20, door - 16, hour === 'day' ? '#6f5a52' : '#ffd68a') +
      repeat(3, i => rect(x + 18 + (i * (wide - 30)) / 3, y - 34, (wide - 50) / 3, 34, tone(pick(signs)), 2)) +
      path(`M${x + 6} ${y - door}h${wide - 12}l8 24H${x - 2}z`, sign) +
      bars(`M${x + 10} ${y - door + 12}h${wide - 20}`, tone('#ffffff'), 24, '14 14'),
    // a rolling shutter
    () =>
      rect(x + 12, y - door, wide - 24, door, tone('#c3cad0')) +
      bars(`M${x + wide / 2} ${y}v${-door}`, tone('#a3acb4'), wide - 24, '1.5 7'),
    // a gate with a door behind
    () =>
      rect(x + wide * 0.3, y - door, wide * 0.4, door, tone('#8a5a41'), 3) +
      rect(x + wide * 0.36, y - door + 8, wide * 0.28, door * 0.4, glass()) +
      railing(x + 4, y, wide - 8, door * 0.6),
  ])()

  const roof = pick([
    () =>
      path(`M${x - 8} ${top}l${wide / 2 + 8}-44 ${wide / 2 + 8} 44z`, tone('#c9674a')) +
      rect(x - 8, top - 3, wide + 16, 6, tone('#a34e38')),
    () =>
      rect(x - 4, top - 10, wide + 8, 12, trim) +
      rect(x + wide * 0.55, top - 44, 44, 22, tone('#d7dde2'), 10) +
      line(`M${x + wide * 0.55 + 8} ${top - 10}v-14m28 14v-14`, '#8a949c', 3),
    () =>
      rect(x - 4, top - 6, wide + 8, 8, trim) + railing(x, top - 4, wide, 26) + bush(random, hour, x + wide * 0.2, top - 20, 15),
  ])()
  // The roof comes first so that the wall hides the part of it that reaches below top; balconies
  // and the ground floor must follow the wall or it would cover them.
  return (
    roof +
    rect(x, top, wide, floors * storey, front) +
    rect(x, top, 7, floors * storey, dark(front, 0.1)) +
    repeat(floors - 1, i => floor(i + 1)) +
    ground
  )
}

const motorbike = (x: number, y: number, tint: string) =>
  `<g transform="translate(${x} ${y})">${circle(-27, -13, 13, '#33343c')}${circle(27, -13, 13, '#33343c')}${circle(-27, -13, 6, '#c5ccd2')}${circle(27, -13, 6, '#c5ccd2')}${path('M-38-24q4-16 20-16h16l8 16h8l6-26h8l6 30-8-2-8 12h-30l-12-14z', tint)}${path('M-36-42h34l4 7h-34z', '#33343c')}${line('M12-50l8-10h8', '#33343c', 4)}</g>`

/**
 * At size 1 the trunk is 90 high and the lowest crowns, centred at 95 with a radius of 26 or more,
 * hide its upper end. That works only because the trunk is painted first.
 */
export const tree = ({ pick, between }: Dice, hour: Hour, x: number, y: number, size: number) => {
  const green = outdoors(pick(leaves), hour)
  return (
    rect(x - 5, y - 90 * size, 10, 90 * size, outdoors('#8a6248', hour)) +
    repeat(6, i =>
      circle(
        x + (i - 2.5) * 19 * size,
        y - (95 + (i % 3) * 22) * size,
        between(26, 36) * size,
        i % 2 ? green : light(green, 0.15),
      ),
    )
  )
}

export const clouds = ({ between }: Dice, wide: number, high: number) =>
  repeat(3, i => {
    const [x, y] = [between(0.05, 0.3) * wide + (i * wide) / 3, between(0.06, 0.24) * high]
    return `<path d="M${Math.round(x)} ${Math.round(y)}h110a16 16 0 0 0-14-26 30 30 0 0 0-56-8 22 22 0 0 0-34 14 10 10 0 0 0-6 20z" fill="#fff" opacity=".55"/>`
  })

/**
 * The wires enter left of the picture and leave right of it, so no end shows. T mirrors the
 * control point of the Q before it, which carries each wire past the pole without a kink. They
 * hang 9 apart at the edges and 7 at the pole.
 */
const wires = ({ between }: Dice, x: number, y: number, wide: number) =>
  rect(x - 5, y - 400, 10, 400, '#8d8a86') +
  rect(x - 34, y - 385, 68, 6, '#6f6c69') +
  rect(x + 6, y - 340, 20, 30, '#7c8288', 2) +
  line(
    repeat(
      5,
      i =>
        `M-10 ${y - 375 + i * 9}Q${x / 2} ${Math.round(y - 340 + i * 9 + between(0, 30))} ${x} ${y - 383 + i * 7}T${wide + 10} ${y - 370 + i * 9}`,
    ),
    '#3a3942',
    1.6,
  )

/** A row of houses across a picture; the road lies at its foot. */
export function streetScene(random: Dice, hour: Hour, wide: number, high: number) {
  const { between, pick, chance } = random
  const foot = high * 0.84
  // Drawn once, so floors line up from house to house. Four floors take at most 0.76 of the
  // height, less than the 0.84 that lies above the foot.
  const storey = high * between(0.15, 0.19)
  const sky = skies[hour]
  const bikes = pick([1, 2, 2, 3])
  let houses = ''
  // The first house starts left of the edge and is cut by it. The loop has no step of its own: the
  // body moves x on by width and gap, as from -40 with a house of 180 and a gap of 2 to 142. The
  // last house may reach past the right edge.
  for (let x = -between(10, 60); x < wide; ) {
    const size = Math.round(between(130, 220))
    houses += townHouse(random, hour, Math.round(x), Math.round(foot), size, pick([2, 3, 3, 4, 4]), Math.round(storey))
    x += size + pick([0, 2, 2, 14])
  }
  // The surrounding SVG must define the fill with the id sky. The distant blocks reach down to the
  // foot or below it, whatever is drawn, and the pavement and road painted later cover the excess.
  // Each motorbike keeps to its own share of the width: with three on 900, the second stands
  // between 360 and 540, so they do not overlap.
  return (
    rect(0, 0, wide, high, 'url(#sky)') +
    (hour === 'night' ? circle(wide * 0.8, high * 0.12, 22, '#fff3cf') : clouds(random, wide, high)) +
    repeat(wide / 90, i => rect(i * 90, foot - high * between(0.5, 0.72), 80, high * 0.72, sky.far)) +
    houses +
    rect(0, foot, wide, 16, outdoors('#d8d2c8', hour)) +
    rect(0, foot + 16, wide, high, outdoors('#8f9099', hour)) +
    bars(`M0 ${foot + high * 0.1}h${wide}`, outdoors('#f2efe6', hour), 5, '60 45') +
    (chance(0.6) ? tree(random, hour, between(0.1, 0.9) * wide, foot + 8, between(0.9, 1.3)) : '') +
    (chance(0.75) ? wires(random, Math.round(between(0.2, 0.8) * wide), foot + 10, wide) : '') +
    repeat(bikes, i =>
      motorbike(Math.round(((i + between(0.2, 0.8)) * wide) / bikes), Math.round(foot + between(10, 20)), pick(signs)),
    )
  )
}
