// Shapes in one colour: the screen that shows one gives the colour.
import { colour, drawing, full, mark, open, svg } from './shapes.mjs'

/**
 * With evenodd, an area that a second outline encloses again becomes a hole. The colour is that of
 * the nearest `color` around the shape.
 */
const cut = 'fill="currentColor" fill-rule="evenodd" stroke="none"'
/**
 * A png has no page to inherit a colour from, so the group sets `color` itself and every
 * `currentColor` in the body resolves to the tint. Bodies are drawn on a grid of 24, not 48.
 */
const tinted = (body, tint = colour.line) => mark(`<g color="${tint}" stroke="currentColor">${body}</g>`, 96)

/**
 * The edit icon swaps the colour in the finished text, which reaches whatever `mark` adds as well
 * as the path. The photo's window starts at -24 and is 96 wide, so a drawing of 48 fills only its
 * middle half. In the seen mark the second tick starts at 12 16.5 with a short stub: a whole left
 * leg would cross the long stroke of the first.
 */
export const marks = {
  'icon/noti_fill.svg': mark(
    `<path ${cut} d="M12 1.8a1.2 1.2 0 0 1 1.2 1.2v.4a6.5 6.5 0 0 1 5.3 6.4c0 4 .8 5.3 2 6.7a1 1 0 0 1-.8 1.7H4.3a1 1 0 0 1-.8-1.7c1.2-1.4 2-2.7 2-6.7a6.5 6.5 0 0 1 5.3-6.4V3A1.2 1.2 0 0 1 12 1.8zM9 19.7h6a3 3 0 0 1-6 0z"/>`,
  ),
  'icon/refresh.svg': mark(`<path d="M4 11a8 8 0 0 1 14-4.5l2 2M20 4v4.5h-4.5M20 13a8 8 0 0 1-14 4.5l-2-2M4 20v-4.5h4.5"/>`),
  'icon/overbooked.svg': mark(
    `<g stroke-width="1.3"><path fill="currentColor" fill-opacity=".15" d="M12 21.5C7 16 4.5 12.6 4.5 9.2a7.5 7.5 0 0 1 15 0c0 3.4-2.5 6.8-7.5 12.3z"/><path d="M8.8 12.3V8.6L12 6l3.2 2.6v3.7z"/><path d="M3 21.5 21 3.5"/></g>`,
    100,
  ),
  'icons/levels.svg': mark(
    `<g ${full}><rect x="5" y="5" width="14" height="14" rx="2"/><rect x="5" y="5" width="14" height="14" rx="2" transform="rotate(45 12 12)"/></g>`,
    30,
  ),
  'icons/cart_icon.svg': mark(
    `<path d="M2.5 3.5h2.3l3 12h10.7L21 7H5.7"/><circle cx="9.3" cy="19.8" r="1.3" ${full}/><circle cx="17" cy="19.8" r="1.3" ${full}/>`,
  ),

  // Shown as they are, so they carry their colour.
  'images/edit_icon.svg': mark(
    `<path d="m4 20 1-4.5L16 4.5a1.5 1.5 0 0 1 2.1 0l1.4 1.4a1.5 1.5 0 0 1 0 2.1L8.5 19zM14 6.5l3.5 3.5"/>`,
  ).replaceAll('currentColor', colour.line),
  'icon/photo.svg': svg(
    96,
    96,
    drawing(
      `<rect x="3" y="6" width="42" height="36" rx="5" ${open}/><path d="m8 36 10-12 7 7 5-5 10 10z" fill="#D6D6D6"/><circle cx="33" cy="16" r="3.5" fill="#D6D6D6"/>`,
      'none',
      '#BDBDBD',
    ),
    '-24 -24 96 96',
  ),
  'images/curved_button.svg': svg(
    132,
    36,
    `<path d="M18 0h96c12 0 18 7 18 16 0 12-8 20-20 20H18C8 36 0 28 0 18S8 0 18 0z" fill="#FFF3E8"/>`,
  ),

  'icon/de-lai-thong-tin.png': tinted(
    `<path d="M19 11V5.5A2.5 2.5 0 0 0 16.5 3h-10A2.5 2.5 0 0 0 4 5.5v13A2.5 2.5 0 0 0 6.5 21H10M8 8h7M8 12.5h4"/><path ${full} d="m13.5 21 .7-3.2 6-6 2.5 2.5-6 6z"/>`,
  ),
  'chat/icon-delivered.png': tinted('<path stroke-width="3" d="m4 12.5 5.5 5.5L20 7"/>'),
  'chat/icon-seen.png': tinted('<path stroke-width="3" d="m1.5 12.5 5 5L16.5 7M12 16.5l1 1L22.5 7"/>'),
  'chat/icon-error.png': tinted(
    `<circle cx="12" cy="12" r="9.5" stroke-width="2.5"/><path stroke-width="3" d="M12 7v5.5M12 16.7v.1"/>`,
    colour.red,
  ),
  'chat/icon-send.png': tinted(
    `<path ${cut} d="M3.7 2.7 21.5 11a1.1 1.1 0 0 1 0 2L3.7 21.3a1.1 1.1 0 0 1-1.5-1.4L4.8 13.5 13 12 4.8 10.5 2.2 4.1a1.1 1.1 0 0 1 1.5-1.4z"/>`,
  ),
}
