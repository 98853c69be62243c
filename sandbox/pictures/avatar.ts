/*
 * Draws a portrait as SVG text from a number. One dice made from the seed settles colours, hair,
 * eyes, glasses and mouth, and the chosen pieces are then stacked from back to front. The pieces
 * share fixed coordinates around the middle line x = 100, so moving one means moving those that
 * touch it.
 */
import { circle, dark, dice, light, path, rect, svg } from './paint.ts'

const skins = ['#f6d3b3', '#eebf96', '#e2a97c', '#c98d63', '#f9dcc4'] as const
const hairs = ['#2b2226', '#3d2c2a', '#1f2230', '#5a3a2c', '#7a4a32'] as const
const grounds = ['#ffd9c2', '#cfe6f2', '#d7ead0', '#f3d9e2', '#ffe6ad', '#ddd8f0', '#c9e4df'] as const
const clothes = ['#e07a5f', '#3d7ea6', '#f2a93b', '#4f8f6b', '#6d6ba8', '#f4f0e8', '#c9566b', '#4c5563'] as const

/** A friendly face, 200 by 200. */
export function avatarPicture(seed: number): string {
  // The draws follow one another, so a new one in between changes what later ones yield for the
  // same seed.
  const { pick, chance, between } = dice(seed + 9000)
  const [skin, hair, shirt] = [pick(skins), pick(hairs), pick(clothes)]
  // A darker skin tone for neck and ears, which sets them off from the face.
  const shade = dark(skin, 0.14)
  const fringe = pick([
    'M58 92q-2-50 42-50t42 50q-10-22-26-28-24 12-44 6-10 6-14 22z',
    'M58 94q-4-54 42-54t42 54q-6-20-14-28-34 4-50-8-14 10-20 36z',
    'M58 90q0-46 42-46t42 46q-20-28-42-28T58 90z',
    'M57 88q-6-42 30-46 44-10 56 46-8-14-18-20-30 6-56-2-8 8-12 22z',
  ])
  // Hair behind the head. Two of the five entries are empty, so many faces have none; the last is
  // a bun.
  const long = pick([
    '',
    '',
    path('M52 96q-4-62 48-62t48 62q2 40 10 62H42q8-22 10-62z', hair),
    path('M54 94q-4-60 46-60t46 60q2 26-4 38H58q-6-12-4-38z', hair),
    circle(100, 30, 17, hair),
  ])
  // Closed, smiling eyes or dots, both centred on x = 82 and 118.
  const eyes = chance(0.25)
    ? `<path d="M76 98q6-8 12 0M112 98q6-8 12 0" stroke="#33272b" stroke-width="4" fill="none" stroke-linecap="round"/>`
    : circle(82, 97, 4.5, '#33272b') + circle(118, 97, 4.5, '#33272b')
  const glasses = chance(0.25)
    ? '<g fill="#ffffff33" stroke="#4c4a52" stroke-width="3.5"><circle cx="81" cy="97" r="13"/><circle cx="119" cy="97" r="13"/><path d="M94 95q6-4 12 0"/></g>'
    : ''
  const smile = chance(0.5)
    ? path('M85 114h30q-2 15-15 15t-15-15z', '#ffffff')
    : '<path d="M86 115q14 13 28 0" stroke="#33272b" stroke-width="4" fill="none" stroke-linecap="round"/>'
  // Later shapes cover earlier ones: long hair goes under the shirt and face, the fringe over
  // everything. The chin ends 38 to 42 below y = 102, so between 140 and 144.
  return svg(
    200,
    200,
    rect(0, 0, 200, 200, pick(grounds)) +
      long +
      path('M24 200q4-44 54-50h44q50 6 54 50z', shirt) +
      path('M84 126h32v24q-4 14-16 14t-16-14z', shade) +
      (chance(0.4) ? path('M78 150l22 20 22-20 8 4-30 32-30-32z', light(shirt, 0.4)) : '') +
      circle(59, 100, 8, shade) +
      circle(141, 100, 8, shade) +
      path(`M60 84q0-36 40-36t40 36v18q0 ${Math.round(between(36, 42))}-40 ${Math.round(between(38, 42))}-40-2-40-42z`, skin) +
      `<g opacity=".35">${circle(73, 112, 7, '#e8735a')}${circle(127, 112, 7, '#e8735a')}</g>` +
      eyes +
      glasses +
      smile +
      path(fringe, hair),
  )
}
