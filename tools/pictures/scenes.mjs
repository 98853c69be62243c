// The logo and the larger pictures.
import { amber, colour, drawing, open, svg, white } from './shapes.mjs'

/** Our mark, 48 by 48: a roof over a lit doorway. */
const logo = `
  <path d="M10 21v18.5A3.5 3.5 0 0 0 13.5 43h21a3.5 3.5 0 0 0 3.5-3.5V21L24 9z" fill="#FF7A45"/>
  <path d="M5 23 24 7l19 16" fill="none" stroke="#F4511E" stroke-width="6" stroke-linecap="round" stroke-linejoin="round"/>
  <path d="M16.5 43V31a7.5 7.5 0 0 1 15 0v12z" fill="#FFD180"/>
  <path d="M20 43V32a4 4 0 0 1 8 0v11z" fill="#FFF8E1"/>`

/**
 * The body is scaled about its own origin first and then moved, so x and y are not scaled. The
 * logo in `intro`, 48 wide at scale 7, takes 336 and runs from 222 to 558, the middle of 780.
 */
const place = (x, y, scale, body) => `<g transform="translate(${x} ${y}) scale(${scale})">${body}</g>`
/**
 * Runs from top to bottom over whatever shape it fills, so one set of stops suits any height. A
 * stop is its place from 0 to 1, its colour and, if not solid, its opacity. Shapes refer to it as
 * `url(#id)`.
 */
const fade = (id, ...stops) =>
  `<linearGradient id="${id}" x2="0" y2="1">${stops.map(([at, tint, opacity = 1]) => `<stop offset="${at}" stop-color="${tint}" stop-opacity="${opacity}"/>`).join('')}</linearGradient>`

/**
 * Six colours for eight houses: the last two begin again with the first two.
 */
const walls = ['#FFCCBC', '#FFE0B2', '#FFAB91', '#FFF3E0', '#FFBFA3', '#FFD180']

/** A narrow town house, standing on y 0: its floors are 60 high. */
function townHouse(x, width, floors, wall) {
  // Each half holds one column of windows. At a width of 92 they run from 14 to 42 and from 50 to
  // 78, which leaves 14 at both sides and 8 between.
  const half = width / 2
  // One row fewer than there are floors, because the door takes the ground floor.
  const windows = Array.from({ length: floors - 1 }, (_, i) => {
    // The top edge of the row, counted upwards from the ground, so negative: -118, then -178. The
    // highest row ends up 14 below the top of the wall.
    const y = -118 - i * 60
    // Yellow where the sum divides by 3, else dark. With 3 floors the lowest row gives 3 and 4, so
    // only its left window is yellow, and the next gives 5 and 6, so only its right one. Nothing
    // is random: each run draws the same street.
    const glass = n => ((i * 2 + n + floors) % 3 ? '#D98A66' : '#FFE082')
    // The two lines of the railing cross the whole front, so they come after the glass.
    return `<rect x="${x + 14}" y="${y}" width="${half - 18}" height="34" rx="3" fill="${glass(0)}"/>
      <rect x="${x + half + 4}" y="${y}" width="${half - 18}" height="34" rx="3" fill="${glass(1)}"/>
      <path d="M${x + 6} ${y + 24}h${width - 12}M${x + 6} ${y + 40}h${width - 12}" stroke="#BF5A36" stroke-width="3"/>`
  }).join('')
  // Wall, ledge, windows, door, awning: each may cover the one before. The wall is 12 higher than
  // its floors, so 3 floors make 192, and the awning hides the top 4 of the door.
  return `<rect x="${x}" y="${-60 * floors - 12}" width="${width}" height="${60 * floors + 12}" rx="4" fill="${wall}"/>
    <rect x="${x - 4}" y="${-60 * floors - 18}" width="${width + 8}" height="10" rx="4" fill="#E0673F"/>${windows}
    <path d="M${x + 14} 0v-44h${width - 28}V0z" fill="#A9492A"/><path d="M${x + 8} -50h${width - 16}l5 10H${x + 3}z" fill="#FF7043"/>`
}

/**
 * Left edge, width and floors. Each house starts 4 after the one before ends, and the last ends at
 * 780, the width of the pictures that use the street. A changed width has to be made up for in the
 * places after it.
 */
const street = [
  [0, 92, 3],
  [96, 80, 5],
  [180, 110, 4],
  [294, 84, 6],
  [382, 100, 3],
  [486, 78, 5],
  [568, 108, 4],
  [680, 100, 5],
]
  .map(([x, width, floors], i) => townHouse(x, width, floors, walls[i % walls.length]))
  .join('')

/**
 * One outline of roofs, 780 wide. `y` is where the highest roof lies, and the shape goes 400 down
 * from there.
 */
const skyline = (y, tint) =>
  `<path transform="translate(0 ${y})" fill="${tint}" d="M0 400V60h70V10h60v90h50V40h80v70h60V0h50v130h60V50h90v60h50V20h70v80h50V60h90v340z"/>`

/**
 * Has to be part of every picture that fills with `url(#sky)`, as each is a file of its own.
 */
const evening = `<defs>${fade('sky', [0, '#F4511E'], [0.55, '#FF9800'], [1, '#FFE0B2'])}</defs>`

/**
 * The trunk ends at y 0, so x and y name the spot on the ground. At size 1 the crown reaches 82 up
 * and 32 to each side.
 */
const tree = (x, y, size) =>
  place(
    x,
    y,
    size,
    '<path d="M-3 0v-40h6V0z" fill="#A9492A"/><circle cy="-56" r="26" fill="#9CCC7A"/><circle cx="-15" cy="-44" r="17" fill="#8BC06B"/><circle cx="17" cy="-46" r="15" fill="#AED68C"/>',
  )

/**
 * From back to front. The houses stand at 500 and the ground starts at 496, so it covers their
 * feet. The first tree stands at 176, where the second house ends.
 */
const login = svg(
  780,
  520,
  `${evening}<rect width="780" height="520" fill="url(#sky)"/><circle cx="560" cy="210" r="120" fill="#FFF3D6" opacity=".35"/><circle cx="560" cy="210" r="80" fill="#FFF3D6"/>
  ${skyline(190, '#FFB27A')}<g transform="translate(0 500)">${street}</g>${tree(176, 502, 1.2)}${tree(478, 502, 1)}<rect y="496" width="780" height="24" fill="#C8623E"/>`,
)

/**
 * As wide as `login`, so the street and the roofs fit unscaled. The last dash on the road begins
 * at 740 and is cut off by the edge.
 */
const intro = svg(
  780,
  1690,
  `${evening}<rect width="780" height="1690" fill="url(#sky)"/><circle cx="390" cy="640" r="330" fill="#FFF3D6" opacity=".18"/><circle cx="390" cy="640" r="245" fill="#FFF8EE"/>
  ${place(222, 460, 7, logo)}${skyline(1150, '#FFC48F')}<g transform="translate(0 1600)">${street}</g>${tree(176, 1602, 1.3)}${tree(478, 1602, 1.1)}<rect y="1596" width="780" height="94" fill="#C8623E"/><path d="M20 1645h110m70 0h110m70 0h110m70 0h110m70 0h110" stroke="#FFE0B2" stroke-width="6"/>`,
)

const towerScene = () => {
  // `i` picks one of four colours and must stay within 0 to 3. The balcony is 5 wider than the
  // glass on each side and covers its lowest 8.
  const flat = (x, y, i) =>
    `<g transform="translate(${x} ${y})"><rect width="54" height="36" rx="3" fill="${['#FFF3D6', '#8FC1DE', '#FFCC80', '#A9D3EA'][i]}"/><path d="M27 0v36" stroke="#fff" stroke-width="3"/><path d="M-5 28h64v14H-5z" fill="#E0673F"/></g>`
  // Windows repeat every 78 across and 62 down, and the extra 14 makes the margin 19 on both
  // sides. The remainder by 4 keeps the colour within its list: with 3 columns the first row takes
  // 3, 2, 1 and the next starts at 0.
  const block = (x, y, columns, rows, wall) =>
    `<rect x="${x}" y="${y}" width="${columns * 78 + 14}" height="420" rx="6" fill="${wall}"/>${Array.from(
      { length: columns * rows },
      (_, i) => flat(x + 19 + (i % columns) * 78, y + 24 + Math.floor(i / columns) * 62, (i * 7 + columns) % 4),
    ).join('')}`
  // The blocks are 420 high and run out below the picture, so no foot shows. The third, from 640
  // to 810, is also cut at the right.
  return svg(
    780,
    400,
    `<rect width="780" height="400" fill="#BFE3F8"/><circle cx="120" cy="90" r="42" fill="#FFF3D6"/>${skyline(130, '#A5D3EC')}
    ${block(40, 150, 3, 4, '#FFD9C2')}${block(310, 50, 4, 6, '#FFF3E0')}${block(640, 180, 2, 4, '#FFBFA3')}${tree(300, 400, 1.3)}${tree(25, 402, 1.5)}${tree(640, 402, 1.1)}`,
  )
}

/**
 * The floor starts at 310, but the bed, desk, chair and pot all reach down to 350: that puts them
 * in front of the wall. Curtains come after the window, and their rod after them.
 */
const roomScene = svg(
  780,
  400,
  `<rect width="780" height="400" fill="#FFE3D3"/><rect y="310" width="780" height="90" fill="#E3A076"/><path d="M0 310h780" stroke="#fff" stroke-width="8"/>
  <rect x="300" y="40" width="190" height="160" rx="6" fill="#BFE3F8" stroke="#fff" stroke-width="12"/><path d="M395 40v160" stroke="#fff" stroke-width="8"/><path d="M270 30h56c0 90-14 140-56 180zM520 30h-56c0 90 14 140 56 180z" fill="#FF8A65"/><path d="M250 30h290" stroke="#A9492A" stroke-width="8" stroke-linecap="round"/>
  <path d="M40 180a14 14 0 0 1 28 0v170H40z" fill="#A9492A"/><rect x="60" y="270" width="270" height="66" rx="14" fill="#FF7043"/><rect x="60" y="240" width="270" height="44" rx="14" fill="#fff"/><rect x="74" y="216" width="84" height="36" rx="14" fill="#FFCC80"/><path d="M180 240h136a14 14 0 0 1 14 14v46H180z" fill="#FFB74D"/>
  <path d="M560 236h170v14H560zM576 250h12v100h-12zM702 250h12v100h-12z" fill="#A9492A"/><path d="M600 236v-60h84v60z" fill="#5D6D7E"/><path d="M606 182h72v44h-72z" fill="#BFE3F8"/><path d="M640 270h8v80h-8z" fill="#C8623E"/><rect x="606" y="262" width="76" height="16" rx="8" fill="#FF7043"/>
  <rect x="590" y="60" width="64" height="80" rx="4" fill="#fff"/><path d="m598 128 18-30 12 16 8-8 12 22z" fill="#FFAB91"/><rect x="674" y="78" width="50" height="62" rx="4" fill="#fff"/><circle cx="699" cy="108" r="14" fill="#FFCC80"/>
  <path d="M430 350h44l-6-50h-32z" fill="#F4511E"/><path d="M452 300c-30-10-36-40-34-60 26 8 36 30 34 60zm0 0c-4-40 10-60 36-68 4 34-10 58-36 68z" fill="#8BC06B"/>`,
)

// White, with no line around: they stand on the wallet's orange band.
const robot = (body, arm, coin) =>
  svg(
    240,
    240,
    `<g stroke-linecap="round" stroke-linejoin="round"><path d="M24 12V6" stroke="#fff" stroke-width="2"/><circle cx="24" cy="5" r="2.5" fill="#FFD54F"/>
    <path d="${arm}" stroke="#fff" stroke-width="4" fill="none"/><circle cx="${coin[0]}" cy="${coin[1]}" r="5" fill="#FFD54F" stroke="#F08C00" stroke-width="1.2"/>
    <rect x="13.5" y="28" width="21" height="18" rx="7" fill="${body}"/><circle cx="24" cy="37.5" r="3" fill="#fff"/>
    <rect x="5.5" y="16" width="5" height="9" rx="2.5" fill="#FFD54F"/><rect x="37.5" y="16" width="5" height="9" rx="2.5" fill="#FFD54F"/>
    <rect x="8" y="10" width="32" height="21" rx="9" fill="#fff"/><rect x="12" y="14" width="24" height="13" rx="6.5" fill="#6D3B2A"/>
    <path d="M18.5 19.5v1.5M29.5 19.5v1.5M22 23.3c1.2 1 2.8 1 4 0" stroke="#FFE9A8" stroke-width="1.8" fill="none"/></g>`,
    '0 0 48 48',
  )

/**
 * `place` scales line widths too: 1.5 on the phone becomes about 14 at scale 9.3. The phone
 * follows the house because it stands partly before it. In the confetti, odd entries are dots and
 * even ones strips, turned 37 degrees more per step, so entry 2 lies at 74.
 */
const paid = svg(
  780,
  600,
  `<circle cx="390" cy="310" r="250" fill="#FFF1E6"/><path d="M90 540h600" stroke="#FFD0B5" stroke-width="8" stroke-linecap="round"/>
  ${place(470, 340, 4.3, drawing(`<path d="M9 20 24 8l15 12v26H9z"/><path d="M5 23.5 24 7.5l19 16" ${open}/><path d="M19 46V34a5 5 0 0 1 10 0v12z" ${amber}/>`))}
  ${place(250, 90, 9.3, drawing(`<rect x="4" y="2" width="25" height="45.5" rx="4" stroke-width="1.5" ${white}/><path d="M13 5h7" stroke-width="1.5" ${open}/><circle cx="16.5" cy="19" r="8" fill="${colour.green}" stroke="none"/><path d="m13 19.2 2.6 2.6 4.6-5" stroke="#fff" stroke-width="1.8" ${open}/><path d="M9 33h15M11.5 37.5h10" stroke-width="1.5" ${open}/>`))}
  ${place(130, 400, 3, drawing(`<path d="M24 31V17" ${open}/><path d="M24 27C13 27 8 21 7 12c10 0 16 5 17 15zM24 20c0-9 5-14 15-14.5 0 9-5 14.5-15 14.5z" fill="${'#C9E7B5'}"/><path d="M13 31h22l-2.5 14h-17z" ${amber}/>`))}
  ${[
    [150, 170, '#FF9800'],
    [200, 90, '#43A047'],
    [620, 110, '#F4511E'],
    [680, 210, '#FFB74D'],
    [580, 200, '#42A5F5'],
    [110, 290, '#F4511E'],
    [560, 60, '#FFB74D'],
    [240, 210, '#42A5F5'],
  ]
    .map(([x, y, tint], i) =>
      i % 2
        ? `<circle cx="${x}" cy="${y}" r="10" fill="${tint}"/>`
        : `<rect x="${x}" y="${y}" width="24" height="12" rx="4" fill="${tint}" transform="rotate(${i * 37} ${x} ${y})"/>`,
    )
    .join('')}`,
)

/**
 * An array and not one text, because the gif encoder takes one picture per frame. Fifteen frames
 * of 50 ms and a last one of 3000 make the round.
 */
const tickFrames = Array.from({ length: 16 }, (_, i) => {
  // The share of the ring that is drawn: half at frame 4, whole from frame 8 on.
  const ring = Math.min(1, i / 8)
  // Starts at frame 8 with 1/6, just as the ring closes, and is whole from frame 13. Without the
  // limits it would start below 0 and end at 8/6.
  const tick = Math.max(0, Math.min(1, (i - 7) / 6))
  // A short swell at the end: 1.5, 0.7, then back to 0. The list covers frames 13 to 15, so more
  // frames need more values.
  const grow = i < 13 ? 0 : [1.5, 0.7, 0][i - 13]
  // The dashes do the drawing. 126 is more than the ring's length even at radius 19.5, about 123,
  // and 24 just covers the tick's 23.7; the gaps are longer than either line, so no second dash
  // appears. The turn by -90 starts the ring at the top. At 0 the tick is left out, since an empty
  // dash with round ends would still leave a dot.
  return svg(
    160,
    160,
    `<rect width="48" height="48" fill="#fff"/><circle cx="24" cy="24" r="${18 + grow}" fill="${colour.green}" fill-opacity="${tick}"/>
    <circle cx="24" cy="24" r="${18 + grow}" fill="none" stroke="${colour.green}" stroke-width="3" stroke-dasharray="${ring * 126} 130" transform="rotate(-90 24 24)"/>
    ${tick ? `<path d="m16 24.5 5.5 5.5L32.5 18.5" fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" stroke-linejoin="round" stroke-dasharray="${tick * 24} 40"/>` : ''}`,
    '0 0 48 48',
  )
})

/**
 * A jpg holds no transparency, so both of them paint their whole area. The value must suit the
 * ending: a list of frames for gif, one text for the rest. For the robots, the arm and the coin
 * belong together: the first arm ends at 40 31, beside its coin at 42 29.
 */
export const scenes = {
  'logo_tran.png': svg(512, 512, `<rect width="48" height="48" fill="#fff"/>${place(6, 5.5, 0.75, logo)}`, '0 0 48 48'),
  // Lies under text, so it is only a breath of the logo.
  'images/logo_bee.png': svg(480, 480, `<g opacity=".13">${logo}</g>`, '0 0 48 48'),
  'intro.jpg': intro,
  'anh-nen-dang-nhap.jpg': login,
  'images/tower.png': towerScene(),
  'images/room.png': roomScene,
  'images/blur.png': svg(
    40,
    200,
    `<defs>${fade('shade', [0, '#000', 0.2], [0.5, '#000', 0.45], [1, '#000', 0.6])}</defs><rect width="40" height="200" fill="url(#shade)"/>`,
  ),
  'images/default_avatar.png': svg(
    192,
    192,
    '<rect width="48" height="48" fill="#EEE"/><g fill="#BDBDBD"><circle cx="24" cy="19" r="9"/><path d="M5 48c0-11 7-16.5 19-16.5S43 37 43 48z"/></g>',
    '0 0 48 48',
  ),
  'images/img_banner.png': svg(
    760,
    270,
    `<clipPath id="card"><rect width="760" height="270" rx="28"/></clipPath><g clip-path="url(#card)"><rect width="760" height="270" fill="#fff"/>
    <path d="M0 270V170c70-20 110 40 190 100zM760 0v110c-90 20-120-50-210-110z" fill="#FFF1E6"/><path d="M0 270v-56c50-8 70 24 110 56zM760 0v60c-50 8-76-26-120-60z" fill="#FFE0CC"/></g>`,
  ),
  'images/img_robot1.png': robot('#FFE0B2', 'M15 36 8 41M33 35l7-4', [42, 29]),
  'images/img_robot2.png': robot('#FFCCBC', 'M15 35l-7-4M33 36l7 5', [6, 29]),
  'images/payment_successful.png': paid,
  'gif/tick.gif': tickFrames,
}
