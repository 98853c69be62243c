/*
 * Draws the empty room as one SVG string, from the floor through ceiling and walls to the tiles or
 * skirting, and ends with a faint shade under the ceiling. The kind decides whether the floor must
 * be tiled and how high wall tiles reach; the dice decide the rest. Furniture is laid over it, so
 * nothing here may come later.
 */
import { dark, light, line, mix, path, repeat } from './paint.ts'
import type { RoomKind } from './room_picture.ts'
import { type Scene, walls } from './scene.ts'

/** Floor, walls and ceiling. */
export function shell({ random, room, wall, wood }: Scene, kind: RoomKind) {
  const { width: w, depth: d, height: h, face, stroke, outline } = room
  // Floor and walls run on past z = 0 towards the viewer, but must stay beyond the eye at -2.3,
  // where the scale would divide by zero.
  const near = -1.2
  const wet = kind === 'bathroom' || kind === 'kitchen'
  const tiled = wet || random.chance(0.55)
  const floor = tiled
    ? random.pick(['#e8e2d8', '#d9dfe2', '#ead9c6', '#cfd6d2', '#f0ece6'])
    : random.pick(['#c79a6b', '#b5835a', '#dcb98f', '#9c6f50'])
  const step = tiled ? random.pick([0.4, 0.5, 0.6]) : 0.22
  const along = repeat(w / step, i => stroke([i * step, 0, near], [i * step, 0, d]))
  // Counted from the back wall, so a whole tile meets it.
  const across = tiled ? repeat((d - near) / step, i => stroke([0, 0, d - i * step], [w, 0, d - i * step])) : ''
  const accent = random.chance(0.3) ? random.pick(walls) : wall
  const side = (x: number, shade: number) => face(dark(wall, shade), [x, 0, near], [x, h, near], [x, h, d], [x, 0, d])
  // Height of the wall tiles: up to the ceiling in a bathroom, none in a kitchen, which draws its
  // own, and now and then 1.1 m elsewhere.
  const tiles = kind === 'bathroom' ? h : !wet && random.chance(0.15) ? 1.1 : 0
  const tile = random.pick(['#f4f7f7', '#cfe3e8', '#f3e0cf', '#b5cfca', '#dcd8ea', '#e9c3ae', '#a9c3d1', '#d3dcb9'])
  const grid = repeat(
    tiles / 0.3,
    i =>
      stroke([0, i * 0.3, d], [w, i * 0.3, d]) +
      stroke([0, i * 0.3, near], [0, i * 0.3, d]) +
      stroke([w, i * 0.3, near], [w, i * 0.3, d]),
  )
  const upright = tiles ? repeat(w / 0.3, i => stroke([i * 0.3, 0, d], [i * 0.3, tiles, d])) : ''
  return (
    face(floor, [0, 0, near], [w, 0, near], [w, 0, d], [0, 0, d]) +
    line(along + across, dark(floor, 0.16), 1.2) +
    face(light(wall, 0.65), [0, h, near], [w, h, near], [w, h, d], [0, h, d]) +
    side(0, 0.1) +
    side(w, 0.05) +
    face(accent, [0, 0, d], [w, 0, d], [w, h, d], [0, h, d]) +
    (tiles
      ? face(tile, [0, 0, d], [w, 0, d], [w, tiles, d], [0, tiles, d]) +
        face(dark(tile, 0.1), [0, 0, near], [0, tiles, near], [0, tiles, d], [0, 0, d]) +
        face(dark(tile, 0.05), [w, 0, near], [w, tiles, near], [w, tiles, d], [w, 0, d]) +
        line(grid + upright, dark(tile, 0.14), 1)
      : line(
          stroke([0, 0.05, d], [w, 0.05, d]) + stroke([0, 0.05, near], [0, 0.05, d]) + stroke([w, 0.05, near], [w, 0.05, d]),
          mix(wood, '#ffffff', 0.5),
          6,
        )) +
    path(outline([0, h, d], [w, h, d], [w, h - 0.12, d], [0, h - 0.12, d]), '#2a1d33', ' opacity=".05"')
  )
}
