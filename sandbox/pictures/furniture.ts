/*
 * Builds pieces of a room's furniture as SVG strings, taking places and sizes in metres and
 * turning them into screen shapes through the scene's room. Callers join the strings, and a later
 * one covers an earlier one, so parts farther from the viewer come first. Random choices draw on
 * the dice shared through the scene, so the order of calls also settles how later pieces look.
 */
import { bars, dark, light, line, path, rect, repeat } from './paint.ts'
import type { Scene } from './scene.ts'
import { books, ceilingFan, clock, ladder, pendant, plant, poster, tube, windowOf } from './things.ts'

/**
 * Empty at night; otherwise the patch starts half a metre before the back wall and slants 0.5 to
 * the right as it nears the viewer.
 */
const sunlight = ({ room, hour }: Scene, x: number, wide: number) =>
  hour === 'night'
    ? ''
    : path(
        room.outline([x, 0, room.depth - 0.5], [x + wide, 0, room.depth - 0.5], [x + wide + 0.5, 0, 0.9], [x + 0.5, 0, 0.9]),
        hour === 'day' ? '#fffbe8' : '#ffc27a',
        ' opacity=".35"',
      )

export const rug = ({ room, second }: Scene, x: number, z: number, wide: number, deep: number) =>
  room.face(light(second, 0.35), [x, 0, z], [x + wide, 0, z], [x + wide, 0, z + deep], [x, 0, z + deep]) +
  room.face(
    light(second, 0.55),
    [x + 0.12, 0, z + 0.1],
    [x + wide - 0.12, 0, z + 0.1],
    [x + wide - 0.12, 0, z + deep - 0.1],
    [x + 0.12, 0, z + deep - 0.1],
  )

export function bed(
  { room, random, wood, cloth, second }: Scene,
  x: number,
  z: number,
  wide: number,
  deep: number,
  headAtBack: boolean,
) {
  const { box, flat, shadow } = room
  // The art reaches 2 cm below its anchor at 0.5, so the pillow's lower edge rests at 0.48, where
  // the sheet box ends (0.28 + 0.2).
  const pillow = (at: number, back: number) =>
    flat(at, 0.5, back, rect(-28, -24, 56, 26, '#f7f3ee', 11) + rect(-28, -4, 56, 6, '#2a1d3318', 3))
  const sheet = random.pick(['#fbf8f3', '#f1ece4', '#e8eef2'])
  // With the head at the back, a second pillow needs a bed wider than 1.2 m: at 1.5 the centres
  // are 0.42 and 1.08, which keeps two 56 cm pillows apart.
  return (
    shadow(x, z, wide, deep) +
    (headAtBack ? box(x, 0, z + deep - 0.06, wide, 0.95, 0.06, wood) : box(x - 0.06, 0, z, 0.06, 0.9, deep, wood)) +
    box(x, 0.08, z, wide, 0.2, deep, wood) +
    box(x + 0.02, 0.28, z + 0.02, wide - 0.04, 0.2, deep - 0.06, sheet) +
    (headAtBack
      ? pillow(x + wide * 0.28, z + deep - 0.3) +
        (wide > 1.2 ? pillow(x + wide * 0.72, z + deep - 0.3) : '') +
        box(x - 0.02, 0.22, z - 0.02, wide + 0.04, 0.29, deep * 0.62, cloth) +
        box(x - 0.02, 0.5, z + deep * 0.5, wide + 0.04, 0.02, deep * 0.13, second)
      : pillow(x + 0.36, z + deep * 0.6) +
        box(x + wide * 0.36, 0.2, z - 0.02, wide * 0.64, 0.31, deep - 0.04, cloth) +
        box(x + wide * 0.36, 0.5, z - 0.02, 0.22, 0.02, deep - 0.04, second))
  )
}

export function cupboard({ room, wood }: Scene, x: number, z: number, wide: number, high: number, deep: number, doors: number) {
  // Centimetres per door, since the front is flat art: 0.8 m with two doors gives 40 each. Even
  // doors have the handle at the right and odd ones at the left, so a pair's handles meet, here at
  // 30 and 47.
  const size = (wide * 100) / doors
  const front = repeat(
    doors,
    i =>
      line(`M${i * size + 3} -4h${size - 6}v${-high * 100 + 8}h${-size + 6}z`, dark(wood, 0.18), 1.5) +
      rect(i * size + (i % 2 ? 7 : size - 10), -high * 50, 3, 12, dark(wood, 0.45)),
  )
  return room.shadow(x, z, wide, deep) + room.box(x, 0, z, wide, high, deep, wood) + room.flat(x, 0, z, front)
}

/**
 * The top lies on the legs, so things put on the table belong at high + 0.05, which is 0.79 by
 * default.
 */
export function table({ room, wood }: Scene, x: number, z: number, wide: number, deep: number, high = 0.74) {
  const leg = (lx: number, lz: number) => room.box(lx, 0, lz, 0.05, high, 0.05, dark(wood, 0.12))
  return (
    room.shadow(x, z, wide, deep) +
    leg(x, z + deep - 0.05) +
    leg(x + wide - 0.05, z + deep - 0.05) +
    leg(x, z) +
    leg(x + wide - 0.05, z) +
    room.box(x, high, z, wide, 0.05, deep, wood)
  )
}

/**
 * The back rest is on the viewer's side, so it is drawn last.
 */
export function chair({ room, cloth }: Scene, x: number, z: number) {
  const frame = '#5f5750'
  const leg = (lx: number, lz: number) => room.box(lx, 0, lz, 0.04, 0.45, 0.04, frame)
  return (
    room.shadow(x, z, 0.44, 0.44) +
    leg(x, z + 0.4) +
    leg(x + 0.4, z + 0.4) +
    room.box(x, 0.43, z, 0.44, 0.06, 0.44, cloth) +
    leg(x, z) +
    leg(x + 0.4, z) +
    room.box(x, 0.55, z, 0.44, 0.36, 0.04, cloth)
  )
}

/** Posters, a clock or a shelf on the free wall between two places. */
export function onWall({ room, random, wood }: Scene, from: number, to: number, y: number) {
  // A stretch of 1.45 m holds two things; one under 0.68 m, or a negative one, gives an empty
  // string.
  const count = Math.floor((to - from) / 0.68)
  return repeat(count, i => {
    const x = from + ((i + 0.5) * (to - from)) / count
    // Functions are picked rather than finished art, so only the chosen one uses the dice.
    return room.flat(
      x,
      y + random.between(-0.08, 0.1),
      room.depth,
      random.pick([
        () => poster(random),
        () => poster(random),
        () => clock,
        () =>
          rect(-30, 0, 60, 4, wood) +
          `<g transform="translate(-26)">${books(random, 6)}</g><g transform="translate(18)">${plant(random, 0.3)}</g>`,
      ])(),
    )
  })
}

/** What hangs from the ceiling, or a floor drawn in half way up with a place to sleep. */
export function above({ room, random, wood, cloth, second }: Scene) {
  const { width: w, depth: d, height: h, box, flat } = room
  // In the last choice the railing stops nearly 0.6 m short of the right wall, which leaves room
  // for the ladder.
  return random.pick([
    () => flat(w / 2, h, d - 1.3, ceilingFan('#f1ece4')),
    () => flat(w / 2, h, d - 1.2, pendant(second)),
    () => flat(w * 0.7, h - 0.2, d, tube),
    () =>
      box(0.02, 2, d - 1.3, w - 0.04, 0.1, 1.3, wood) +
      flat(w * 0.35, 2.1, d - 1.1, rect(-75, -16, 150, 16, cloth, 4) + rect(-72, -28, 40, 15, '#f7f3ee', 6)) +
      flat(
        0,
        2.1,
        d - 1.3,
        bars(`M2 -16h${Math.round(w * 100 - 60)}`, dark(wood, 0.25), 32, '2.5 16') +
          rect(2, -33, w * 100 - 60, 3, dark(wood, 0.25)),
      ) +
      flat(w - 0.32, 0, d - 1.36, ladder(dark(wood, 0.2))),
  ])()
}

/**
 * Art runs downwards from its anchor, so the window is placed by its top edge, y + high.
 */
export const glass = (scene: Scene, x: number, y: number, wide: number, high: number) =>
  sunlight(scene, x, wide) +
  scene.room.flat(
    x,
    y + high,
    scene.room.depth,
    windowOf(
      scene.random,
      scene.hour,
      Math.round(wide * 100),
      Math.round(high * 100),
      scene.random.chance(0.6) ? light(scene.second, 0.25) : undefined,
    ),
  )
