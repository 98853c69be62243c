// Each part of a long form is headed by one of these.
import { amber, icon, open, sky } from './shapes.mjs'

/**
 * The torn foot goes in steps of 5 to the left, between 43 and 39.5. Its right edge stops at 35,
 * so the circle laid over it can stand out to 44.
 */
const receipt = `<path d="M8 5h24a3 3 0 0 1 3 3v35l-5-3.5-5 3.5-5-3.5-5 3.5-5-3.5L5 43V8a3 3 0 0 1 3-3z"/>`

/**
 * The bolt and drop are the same paths as `services` in menu.mjs: change both together.
 */
export const forms = {
  'icon_bill/thong-tin.png': icon(
    `<rect x="5" y="8" width="38" height="35" rx="4"/><path d="M5 18h38M15 4.5v7M33 4.5v7" ${open}/><path d="M24 24.5v.1M24 30v7" stroke-width="4.5" ${open}/>`,
  ),
  'icon_bill/phi-dich-vu.png': icon(
    `<path d="M18 5 6 24h9l-2 15 15-20h-9z" ${amber}/><path d="M34 20c6 7 9 11 9 15a8.5 8.5 0 0 1-17 0c0-4 2-8 8-15z" ${sky}/>`,
  ),
  'icon_bill/hoa-don-tong.png': icon(
    `${receipt}<path d="M12 14h16M12 21h9" ${open}/><circle cx="34" cy="31" r="10" ${amber}/><path d="M30 28.5h8M30 33.5h8" ${open}/>`,
  ),
}
