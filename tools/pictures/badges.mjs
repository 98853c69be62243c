// Marks of trust and rank, money, and the states of a payment.
import { amber, colour, drawing, icon, open, svg, white } from './shapes.mjs'

/**
 * Both squares run from 9.5 to 38.5, so their middle is 24 24 and the turn of 45 degrees about it
 * makes an even star of eight points.
 */
const seal = `<g fill="${colour.green}" stroke="${colour.green}"><rect x="9.5" y="9.5" width="29" height="29" rx="4"/><rect x="9.5" y="9.5" width="29" height="29" rx="4" transform="rotate(45 24 24)"/></g><path d="m15.5 24.5 6 6L33 18.5" stroke="#fff" stroke-width="4.5" ${open}/>`
/**
 * The rim colour sits on the group, so the edge and the little house both inherit it.
 */
const coin = (face, rim) =>
  icon(
    `<g stroke="${rim}"><circle cx="24" cy="24" r="19.5" fill="${face}"/><path d="M14 24.5 24 15.5l10 9M17.5 24v8.5h13V24" ${open}/></g>`,
  )

/**
 * Bare shapes, not yet wrapped by `icon`, so that a badge can be joined on behind them.
 */
const wallet = `<rect x="5" y="13" width="35" height="28" rx="4"/><path d="M5 20h35" ${open}/><path d="M9 13 28 5l4 8" ${amber}/>`
/**
 * Must follow the wallet, as later shapes paint over earlier ones. The arrow is path data on the
 * same 48 grid, around the circle's middle at 36 34.
 */
const badge = arrow =>
  `<circle cx="36" cy="34" r="10" fill="${colour.line}" stroke="#fff"/><path d="${arrow}" fill="none" stroke="#fff"/>`

/**
 * The group hands its stroke down, so a sign needs nothing but its path.
 */
const state = (tint, sign) =>
  svg(
    240,
    240,
    `<circle cx="24" cy="24" r="24" fill="${tint}" opacity=".18"/><circle cx="24" cy="24" r="18.5" fill="${tint}"/><g fill="none" stroke="#fff" stroke-width="4" stroke-linecap="round" stroke-linejoin="round">${sign}</g>`,
    '0 0 48 48',
  )

/**
 * The letter is path data, not text, so drawing it needs no font: `M20.5 31V14h9M20.5 22.5h7` is a
 * stem with two arms, an F.
 */
const letterBubble = letter =>
  icon(
    `<path d="M24 5c11 0 19.5 7.5 19.5 17S35 39 24 39c-2 0-4-.3-6-.8L8.5 43l1.5-9C6.5 31 4.5 26.5 4.5 22 4.5 12.5 13 5 24 5z" fill="${colour.line}"/><path d="${letter}" stroke="#fff" stroke-width="4" ${open}/>`,
  )

const shield = `<path d="M24 4 41 9.5V22c0 11-7 18-17 22C14 40 7 33 7 22V9.5z" fill="${colour.green}" stroke="#fff"/><path d="m16.5 23.5 5.5 5.5L32 19" stroke="#fff" stroke-width="4" ${open}/>`
/**
 * The ribbons come first, as the disc has to cover their upper ends. The star switches the stroke
 * off to keep its points sharp.
 */
const medal = `<path d="m14 26-5 17 8.5-2.5L23 46l3-14M34 26l5 17-8.5-2.5L25 46l-3-14" fill="${colour.line}" stroke="#fff" stroke-width="2"/><circle cx="24" cy="18.5" r="15.5" fill="${colour.amber}" stroke="#fff"/><path d="m24 10 2.6 5.4 5.9.8-4.3 4.1 1 5.9-5.2-2.8-5.2 2.8 1-5.9-4.3-4.1 5.9-.8z" fill="#fff" stroke="none"/>`

/**
 * The ending of each key picks the encoder in render.mjs, and the key is the path written to.
 */
export const badges = {
  'icon_images/xac-thuc.png': icon(seal),
  // The next three lie on photos: a white edge keeps them clear of what is behind.
  'icon_service/shield.svg': icon(shield, 48),
  'reward.svg': icon(medal, 48),
  'vip.png': icon(
    `<circle cx="24" cy="24" r="21.5" fill="${colour.line}" stroke="#fff"/><path d="m11 17 6.5 5L24 12l6.5 10 6.5-5-2.5 17h-21z" fill="#FFD54F" stroke="#FFD54F"/><path d="M15 29.5h18" ${open}/>`,
  ),

  'images/gold_coin.png': coin('#FFCA28', '#F08C00'),
  'images/silver_coin.png': coin('#DDE3E8', '#8A99A6'),
  'images/dovrik.png': svg(
    144,
    144,
    `<rect width="48" height="48" rx="12" fill="#FFF1E6"/><g transform="translate(6 5) scale(.75)">${drawing(`<path d="M8 15 32 5l4 10" ${amber}/><rect x="5" y="15" width="38" height="28" rx="4" ${white}/><path d="M43 24H33a5 5 0 0 0 0 10h10z" ${amber}/>`)}</g>`,
    '0 0 48 48',
  ),
  'images/deposit.png': icon(wallet + badge('M36 29v9.5m-4-4 4 4 4-4')),
  'images/withdraw.png': icon(wallet + badge('M36 39v-9.5m-4 4 4-4 4 4')),
  'cash-withdrawal.svg': icon(
    `<rect x="4.5" y="5" width="39" height="13" rx="3"/><path d="M12 12h24v30.5H12z" ${amber}/><circle cx="24" cy="28" r="5" ${white}/><path d="M10 12h28M18 37h.1M30 37h.1" ${open}/>`,
    50,
  ),
  'images/tick_circle.png': state(colour.green, '<path d="m16 24.5 5.5 5.5L32.5 18.5"/>'),
  'images/processing.png': state(colour.blue, '<path d="M24 14v10.5l7 4.5"/>'),

  'icon/facebook.png': letterBubble('M20.5 31V14h9M20.5 22.5h7'),
  'icon/zalo.png': letterBubble('M17.5 14.5h13L17.5 29.5h13'),
}
