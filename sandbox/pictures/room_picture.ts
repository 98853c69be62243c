/*
 * Turns a seed and a kind of room into a complete SVG picture. The dice made from both choose the
 * hour, the room's size and the colours; these become the scene, which the shell and then the
 * furniture draw from, with a layer of light over everything. Streets leave this path early, and
 * the banner reuses either a street or a cropped room.
 */
import { inside } from './inside.ts'
import { dice, gradient, type Hour, rect, skies, svg } from './paint.ts'
import { type Scene, walls, woods } from './scene.ts'
import { shell } from './shell.ts'
import { space } from './space.ts'
import { streetScene } from './street.ts'
import { fabrics } from './things.ts'

export { avatarPicture } from './avatar.ts'
export { districtPicture } from './district.ts'
export { cardPicture, receiptPicture } from './papers.ts'

export type RoomKind = 'bed' | 'desk' | 'window' | 'kitchen' | 'bathroom' | 'street'

/** A drawn photo of a rented room, 800 by 600; the same seed gives the same room. */
export function roomPicture(seed: number, kind: RoomKind): string {
  // Six kinds give each pair its own number: seed 2 covers 12 to 17 and seed 3 starts at 18. A
  // seventh kind needs a larger factor.
  const random = dice(seed * 6 + kinds.indexOf(kind))
  const hour = random.pick(['day', 'day', 'day', 'golden', 'night'] as const)
  const sky = gradient('sky', skies[hour].top, skies[hour].bottom)
  if (kind === 'street') return svg(800, 600, `<defs>${sky}</defs>${streetScene(random, hour, 800, 600)}`)

  const cloth = random.pick(fabrics)
  // Fields are worked out from top to bottom and share the dice, so their order affects the
  // picture.
  const scene: Scene = {
    random,
    room: space(random, kind === 'bathroom' ? 'small' : kind === 'kitchen' ? 'middle' : 'large'),
    hour,
    wood: random.pick(kind === 'kitchen' ? [...woods, ...fabrics] : woods),
    wall: random.pick(walls),
    cloth,
    second: random.pick(fabrics.filter(other => other !== cloth)),
  }
  // Mirrors the room across its 800 width; the light layer stays outside the group.
  const turned = random.chance(0.5) ? ' transform="matrix(-1 0 0 1 800 0)"' : ''
  return svg(
    800,
    600,
    `<defs>${sky}${mood(hour)}</defs><g${turned}>${shell(scene, kind)}${inside[kind](scene)}</g>${rect(0, 0, 800, 600, 'url(#mood)')}`,
  )
}

/** A picture without words for the top of the home page, 1000 by 640: a street or a room. */
export function bannerPicture(seed: number): string {
  const random = dice(seed + 7000)
  const hour = random.pick(['day', 'golden'] as const)
  if (seed % 2) {
    const room = roomPicture(seed + 300, random.pick(['bed', 'desk', 'window']))
    // Depends on the exact text that svg writes. The cut to 800 by 512 has the same proportions as
    // 1000 by 640.
    return room.replace('width="800" height="600" viewBox="0 0 800 600"', 'width="1000" height="640" viewBox="0 60 800 512"')
  }
  return svg(
    1000,
    640,
    `<defs>${gradient('sky', skies[hour].top, skies[hour].bottom)}</defs>${streetScene(random, hour, 1000, 640)}`,
  )
}

/**
 * The position feeds the seed, so reordering changes existing pictures.
 */
const kinds: RoomKind[] = ['bed', 'desk', 'window', 'kitchen', 'bathroom', 'street']

const mood = (hour: Hour) => {
  const [middle, edge, depth] = {
    day: ['#fff', '#3a2a3c', 0.2],
    golden: ['#ffb25e', '#5a2533', 0.3],
    night: ['#ffc46b', '#161a3d', 0.55],
  }[hour]
  return `<radialGradient id="mood" cx=".5" cy=".4" r=".75"><stop stop-color="${middle}" stop-opacity="${hour === 'day' ? 0.06 : 0.12}"/><stop offset=".5" stop-color="${middle}" stop-opacity=".04"/><stop offset="1" stop-color="${edge}" stop-opacity="${depth}"/></radialGradient>`
}
