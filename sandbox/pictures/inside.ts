/*
 * Fills a room with what belongs to its kind and returns it all as one SVG string, to be laid over
 * the shell. Each method reads the room's width and depth, makes its choices with the scene's
 * dice, and joins the pieces broadly from the back wall towards the viewer, because later ones
 * cover earlier ones. Places against the back wall are measured from the depth, so they follow the
 * room's size. The dice are shared, so adding, removing or moving a random call changes what
 * follows it for the same seed.
 */
import { above, bed, chair, cupboard, glass, onWall, rug, table } from './furniture.ts'
import { circle, dark, light, line, path, rect, repeat } from './paint.ts'
import type { RoomKind } from './room_picture.ts'
import { type Scene, woods } from './scene.ts'
import {
  airConditioner,
  books,
  clothesRail,
  fabrics,
  floorLamp,
  fruit,
  guitar,
  laptop,
  plant,
  standingFan,
  tableLamp,
  windowOf,
} from './things.ts'

/** What stands in each kind of room. */
export const inside: Record<Exclude<RoomKind, 'street'>, (scene: Scene) => string> = {
  // The bed call at the end reaches the imported function, not this method, as a method's name is
  // not a variable inside it.
  bed(scene) {
    const { room, random, second } = scene
    const { width: w, depth: d, flat } = room
    // Lengthwise means the head is at the back wall and the bed points at the viewer; otherwise it
    // lies along that wall and takes 1.95 m of it.
    const lengthwise = random.chance(0.55)
    const wide = lengthwise ? random.pick([1.2, 1.5, 1.6]) : 1.95
    // The 0.55 leaves space for the bedside piece, which ends at wide + 0.54. In a room 3.6 m wide
    // with a 1.5 m bed, the wall is free from 2.05, and the window runs from 2.1 to 3.3.
    const free = wide + 0.55
    const wallFree = w - free
    // The bed comes last so that it covers what stands behind it. Its x of 0.08 leaves space for
    // the 6 cm headboard that sticks out to the left when it lies along the wall, and both layouts
    // end 5 cm before the back wall.
    return (
      glass(scene, free + 0.05, 1, Math.min(wallFree - 0.35, 1.3), 1.15) +
      onWall(scene, 0.15, wide + 0.1, 1.65) +
      (random.chance(0.5) ? flat(wide / 2 + 0.2, 2.45, d, airConditioner) : '') +
      (random.chance(0.5) ? rug(scene, wide + 0.1, 0.9, 1.3, 1) : '') +
      (random.chance(0.6)
        ? cupboard(scene, wide + 0.12, d - 0.4, 0.42, 0.5, 0.38, 1) +
          flat(wide + 0.33, 0.5, d - 0.2, tableLamp(light(second, 0.4)))
        : flat(wide + 0.3, 0, d - 0.25, plant(random, 0.9))) +
      (random.chance(0.45)
        ? cupboard(scene, w - 0.62, d - 1.5, 0.6, 1.95, 1, 1)
        : flat(
            w - 0.5,
            0,
            d - 0.5,
            random.pick([() => standingFan(second), () => plant(random, 1.2), () => clothesRail(random)])(),
          )) +
      above(scene) +
      bed(scene, 0.08, lengthwise ? d - 2.05 : d - 1.25, wide, lengthwise ? 2 : 1.2, lengthwise)
    )
  },

  desk(scene) {
    const { room, random, hour, cloth, second } = scene
    const { width: w, depth: d, flat } = room
    const x = random.between(0.3, 0.6)
    const wide = random.between(1.2, 1.6)
    // The window takes the wall the desk leaves free, up to 1.4 m: with a width of 3.5, x at 0.4
    // and a 1.4 m desk, it runs from 2.05 to 3.25. Things on the desk stand at 0.79, the table's
    // default height plus its top, and the chair follows because it is nearest to the viewer.
    return (
      glass(scene, x + wide + 0.25, 0.95, Math.min(w - x - wide - 0.5, 1.4), 1.2) +
      onWall(scene, x - 0.1, x + wide + 0.1, 1.7) +
      (random.chance(0.4) ? flat(x + wide / 2, 2.55, d, airConditioner) : '') +
      (random.chance(0.6) ? rug(scene, x, 0.8, 1.7, 1.1) : '') +
      (random.chance(0.5)
        ? cupboard(scene, w - 0.85, d - 0.42, 0.8, random.between(0.7, 0.9), 0.4, 2) +
          flat(w - 0.45, 0.8, d - 0.2, plant(random, 0.6))
        : flat(
            w - 0.45,
            0,
            d - 0.4,
            random.pick([() => plant(random, 1.4), () => floorLamp(light(second, 0.4)), () => guitar('#c98b52')])(),
          )) +
      above(scene) +
      table(scene, x, d - 0.68, wide, 0.62) +
      flat(x + wide * 0.5, 0.79, d - 0.35, laptop(hour === 'night' ? '#bfe0ff' : '#8fb8d8')) +
      flat(x + 0.2, 0.79, d - 0.3, random.chance(0.5) ? tableLamp(cloth) : plant(random, 0.45)) +
      flat(x + wide - 0.38, 0.79, d - 0.25, books(random, 5)) +
      chair(scene, x + wide * 0.5 - 0.2, d - 1.25)
    )
  },

  window(scene) {
    const { room, random, cloth, second } = scene
    const { width: w, depth: d, flat } = room
    const door = random.chance(0.5)
    const wide = random.between(1.7, 2.3)
    // Centred with up to 0.2 of play. Even the widest glass, 2.3 m in a room of 3.3, starts no
    // nearer than 0.3 to the left wall.
    const x = (w - wide) / 2 + random.between(-0.2, 0.2)
    // A function, so the armchair is built only when picked. The arms overlap the seat by a few
    // centimetres and come last to hide its ends.
    const seat = () =>
      room.shadow(0.3, d - 1.5, 0.85, 0.8) +
      room.box(0.3, 0.08, d - 1.5, 0.85, 0.34, 0.8, cloth) +
      room.box(0.3, 0.42, d - 0.85, 0.85, 0.45, 0.15, cloth) +
      room.box(0.22, 0.08, d - 1.5, 0.12, 0.52, 0.8, dark(cloth, 0.08)) +
      room.box(1.1, 0.08, d - 1.5, 0.12, 0.52, 0.8, dark(cloth, 0.08))
    // A door reaches almost to the floor and ends at 2.12, a window spans 0.85 to 2.2. The low
    // table is 0.36 high, so its plant stands at 0.41.
    return (
      glass(scene, x, door ? 0.02 : 0.85, wide, door ? 2.1 : 1.35) +
      rug(scene, w / 2 - 0.9, 0.9, 1.8, 1.2) +
      flat(w - 0.4, 0, d - 0.35, plant(random, random.between(0.9, 1.2))) +
      random.pick([
        seat,
        () => bed(scene, 0.08, d - 1.15, 1.95, 1.1, false),
        () => flat(0.45, 0, d - 0.4, floorLamp(light(second, 0.4))),
      ])() +
      random.pick([
        () => table(scene, w / 2 - 0.4, 1.2, 0.8, 0.5, 0.36) + flat(w / 2, 0.41, 1.4, plant(random, 0.35)),
        () => flat(w - 0.9, 0, d - 0.9, standingFan(second)),
        () => flat(w - 0.85, 0, d - 0.25, plant(random, 0.7)),
      ])()
    )
  },

  kitchen(scene) {
    const { room, random, wood, cloth } = scene
    const { width: w, depth: d, box, flat, shadow } = room
    const fridge = 0.68
    // The fridge stands from 0.05 to 0.73, so the counter begins 5 cm after it.
    const from = fridge + 0.1
    const top = random.pick(['#4c4a52', '#f4f1ec', '#c9b9a4'])
    // Doors are about half a metre wide and fill the counter exactly: with w at 3.1, 2.32 / 0.5
    // rounds to 5 doors of 46.4 cm.
    const doors = Math.round((w - from) / 0.5)
    const size = ((w - from) * 100) / doors
    // Shared by the lower and the hanging cupboards; high is in centimetres and must suit the box
    // the panels are laid on.
    const panels = (high: number) =>
      repeat(
        doors,
        i =>
          rect(i * size + 2, -high + 2, size - 4, high - 4, light(wood, 0.12), 1) +
          rect(i * size + size / 2 - 7, -high + 8, 14, 2.5, dark(wood, 0.5), 1),
      )
    const splash = light(cloth, 0.5)
    const tint = random.pick(['#dfe4e8', '#f4f4f2', '#b9c4cb', '#e59a7f', '#9fc1bd'])
    const hasWindow = random.chance(0.5)
    // The window hangs from 2.35 down to 1.6, clear of the tiles that end at 1.5, and its right
    // edge at 2.78 still fits a room of 2.8. The worktop's surface is at 0.91, and the flat shapes
    // on it lie at 0.915 to show just above it. The fridge comes after the counter because its
    // front is 6 cm nearer to the viewer.
    return (
      room.face(splash, [from, 0.9, d], [w, 0.9, d], [w, 1.5, d], [from, 1.5, d]) +
      line(
        repeat(4, i => room.stroke([from, 0.9 + i * 0.15, d], [w, 0.9 + i * 0.15, d])) +
          repeat((w - from) / 0.2, i => room.stroke([from + i * 0.2, 0.9, d], [from + i * 0.2, 1.5, d])),
        '#ffffff',
        1.4,
      ) +
      (hasWindow
        ? flat(from + 0.9, 2.35, d, windowOf(random, scene.hour, 110, 75))
        : box(from, 1.55, d - 0.32, w - from, 0.62, 0.32, wood) + flat(from, 1.55, d - 0.32, panels(62))) +
      shadow(from, d - 0.6, w - from, 0.6) +
      box(from, 0.06, d - 0.58, w - from, 0.8, 0.58, wood) +
      flat(from, 0.06, d - 0.58, panels(78)) +
      box(from, 0.86, d - 0.62, w - from, 0.05, 0.62, top) +
      room.face(
        '#aeb8c0',
        [w - 1, 0.915, d - 0.5],
        [w - 0.45, 0.915, d - 0.5],
        [w - 0.45, 0.915, d - 0.15],
        [w - 1, 0.915, d - 0.15],
      ) +
      flat(w - 0.72, 0.91, d - 0.1, line('M0 0v-26q0-9 9-9t9 9v5', '#8a949c', 3.5)) +
      room.face(
        '#2f3338',
        [from + 0.5, 0.915, d - 0.52],
        [from + 1.15, 0.915, d - 0.52],
        [from + 1.15, 0.915, d - 0.12],
        [from + 0.5, 0.915, d - 0.12],
      ) +
      flat(
        from + 0.7,
        0.92,
        d - 0.28,
        rect(-15, -19, 30, 19, random.pick(fabrics), 4) + rect(-17, -20, 34, 3, '#5f5750', 1) + rect(-3, -24, 6, 4, '#5f5750', 2),
      ) +
      flat(
        from + 0.22,
        0.91,
        d - 0.25,
        random.chance(0.5) ? plant(random, 0.4) : rect(-8, -22, 7, 22, '#9fbf8f', 2) + rect(1, -17, 7, 17, '#e0b070', 2),
      ) +
      shadow(0.05, d - 0.68, fridge, 0.66) +
      box(0.05, 0.03, d - 0.68, fridge, 1.66, 0.66, tint) +
      flat(
        0.05,
        0.03,
        d - 0.68,
        line('M0-108h68', dark(tint, 0.3), 2) +
          rect(58, -104, 3, 34, dark(tint, 0.4)) +
          rect(58, -140, 3, 24, dark(tint, 0.4)) +
          rect(14, -138, 9, 9, '#e07a5f') +
          rect(28, -132, 8, 10, '#f2b56b'),
      ) +
      (random.chance(0.35)
        ? table({ ...scene, wood: random.pick(woods) }, w / 2 - 0.7, 0.7, 1.1, 0.6) + flat(w / 2 - 0.1, 0.79, 1, fruit)
        : rug(scene, w / 2 - 0.7, d - 1.5, 1.4, 0.6))
    )
  },

  bathroom(scene) {
    const { room, random, cloth, second } = scene
    const { width: w, depth: d, flat, shadow, face } = room
    const white = '#fbfbfa'
    // Fixtures are drawn in centimetres around the middle of their foot, with up as negative y, so
    // one string can stand at either place.
    const toilet =
      rect(-22, -82, 44, 38, white, 6) +
      rect(-4, -79, 8, 4, '#b8c2c8', 2) +
      path('M-22-44h44q2 22-12 28v16h-20v-16q-14-6-12-28z', '#eceff0') +
      `<ellipse cy="-44" rx="24" ry="8" fill="${white}"/><ellipse cy="-44" rx="16" ry="4.5" fill="#cdd8dd"/>`
    const basin = rect(-28, -86, 56, 15, white, 7) + path('M-10-72h20l-4 72H-6z', '#eceff0') + line('M0-86v-12h8v5', '#9aa5ac', 4)
    const mirror = random.chance(0.5)
      ? '<ellipse cy="-150" rx="27" ry="35" fill="#7a5a44"/><ellipse cy="-150" rx="24" ry="32" fill="#d3e6ee"/>'
      : rect(-29, -185, 58, 72, '#8a949c', 4) + rect(-26, -182, 52, 66, '#d3e6ee', 2)
    // Hangs down from its origin, unlike the fixtures, and is therefore placed at the height of
    // its rail.
    const towel = line('M-24 0h48', '#9aa5ac', 3) + rect(-18, 0, 34, 46, cloth, 2) + rect(-18, 34, 34, 5, light(cloth, 0.4))
    const shower =
      line('M0 0v-175q0-9 9-9h15', '#9aa5ac', 3.5) + rect(14, -188, 24, 6, '#9aa5ac', 3) + rect(-7, -80, 14, 20, '#dfe5e8', 3)
    const heater = `${rect(-25, -30, 50, 34, white, 8)}<circle cy="-12" r="5" fill="${second}"/>`
    const bucket = path('M-17-30h34l-4 30h-26z', second) + rect(-19, -33, 38, 5, dark(second, 0.15), 2)
    // The screen stands 0.85 to 1 m from the right wall, with the shower and bucket beyond it.
    const partition = w - random.between(0.85, 1)
    const washer =
      rect(-29, -84, 58, 84, '#f4f5f5', 4) +
      rect(-29, -72, 58, 1.5, '#c5ccd2') +
      circle(0, -38, 21, '#c5ccd2') +
      circle(0, -38, 16, '#8fb3c4') +
      rect(-22, -80, 14, 4, '#aab3bf', 1)
    // These are finished strings, so the plant uses the dice whichever layout wins. A toilet is in
    // each layout, at the left or in the middle; the 84 lifts the plant onto the washer's top.
    const [left, middle] = random.pick([
      [mirror + basin, toilet],
      [toilet, mirror + basin],
      [`${washer}<g transform="translate(0 -84)">${plant(random, 0.5)}</g>`, toilet],
    ] as const)
    // Comparing left with the toilet's string tells where it stands, so the window and towel go
    // above it and not over a mirror. The see-through screen follows the fixtures because it has
    // to tint what is behind it.
    return (
      flat(w - 0.5, 0.3, d, shower) +
      (random.chance(0.6) ? flat(w - 0.35, 2.3, d, heater) : '') +
      (random.chance(0.5) ? flat(left === toilet ? 0.15 : w / 2 - 0.25, 2.4, d, windowOf(random, scene.hour, 60, 42)) : '') +
      flat(left === toilet ? 0.42 : w / 2 - 0.05, random.between(1.35, 1.5), d, towel) +
      shadow(0.25, d - 0.5, 0.4, 0.45) +
      shadow(w / 2 - 0.25, d - 0.5, 0.4, 0.45) +
      flat(0.45, 0, d - 0.25, left) +
      flat(w / 2 - 0.05, 0, d - 0.25, middle) +
      flat(w - 0.22, 0, d - 0.35, bucket) +
      (random.chance(0.65)
        ? `<g opacity=".45">${face('#b5dbe6', [partition, 0, d - 1], [partition, 2, d - 1], [partition, 2, d], [partition, 0, d])}</g>${line(room.outline([partition, 0, d - 1], [partition, 2, d - 1], [partition, 2, d], [partition, 0, d]), '#8a949c', 3)}`
        : '') +
      (random.chance(0.6) ? rug(scene, 0.5, d - 1.1, 0.75, 0.4) : '') +
      (random.chance(0.3) ? flat(0.12, 0, d - 0.8, plant(random, 0.7)) : '')
    )
  },
}
