// What a room has: amenities, furniture and the services of a building.
import { amber, colour, flat, icon, leaf, open, sky, solid, white } from './shapes.mjs'

/**
 * Each value holds only the inner shapes, on a grid of 48, and the key becomes the file name.
 * Order is depth. The feet of `tu-lanh` and `tu-quan-ao` come first so that the box covers their
 * upper ends. In `may-giat` the white drum is followed by the water, and the same circle is then
 * drawn once more, so that the rim lies over the water's edge. Shapes with no fill or stroke of
 * their own take what is set around them, and `dieu-hoa` sets blue itself for the streams of air.
 */
const drawings = {
  'ban-cong': `<path d="M12 27V8a3 3 0 0 1 3-3h18a3 3 0 0 1 3 3v19" ${sky}/><path d="M24 5v22"/><path d="M5 27h38M8 27v15.5h32V27M16 27v15M24 27v15M32 27v15" ${amber}/>`,
  'ban-ghe': `<path d="M6 7v35M18 30v12" ${open}/><path d="M26 24v18M39 24v18" ${open}/><rect x="6" y="25" width="13" height="5" rx="1.5"/><rect x="21.5" y="17" width="21.5" height="6.5" rx="2" ${amber}/>`,
  'bao-ve': `<path d="M6.5 42.5c0-7 6-10.5 17.5-10.5s17.5 3.5 17.5 10.5z"/><path d="M15 17v6a9 9 0 0 0 18 0v-6" ${white}/><path d="M12 18c0-3 1-5 1-7 3-4 7-5.5 11-5.5S32 7 35 11c0 2 1 4 1 7-7-3-17-3-24 0z" ${amber}/>`,
  'cay-coi-trang-tri': `<path d="M24 31V17" ${open}/><path d="M24 27C13 27 8 21 7 12c10 0 16 5 17 15zM24 20c0-9 5-14 15-14.5 0 9-5 14.5-15 14.5z" ${leaf}/><path d="M13 31h22l-2.5 11.5h-17z" ${amber}/>`,
  'chan-ga-goi': `<path d="M9 7c9 3 21 3 30 0 3 0 4 3 3 5-1 3-1 5 0 7 1 3-1 5-3 4-9-2-21-2-30 0-2 1-4-1-3-4 1-2 1-4 0-7-1-2 0-5 3-5z" ${white}/><path d="M9 29h30a3 3 0 0 1 0 7H9"/><path d="M39 36a3 3 0 0 1 0 6.5H9a6.7 6.7 0 0 1 0-13.5h30" ${amber}/><path d="M9 36h30" ${open}/>`,
  'den-trang-tri': `<path d="M24 4v9" ${open}/><path d="M18 27a6 6 0 0 0 12 0" ${amber}/><path d="M8 27c1-9 7-14 16-14s15 5 16 14z"/><path d="M24 39v4M13 36l-3 4M35 36l3 4" ${open}/>`,
  dien: `<path d="M27 4.5 9 27h13l-2 16.5L39 20H26z" ${amber}/>`,
  'dieu-hoa': `<rect x="4.5" y="7" width="39" height="18" rx="4"/><path d="M11 18.5h26" ${open}/><path d="M14 32c0 4-2 6-5 8M24 32v10M34 32c0 4 2 6 5 8" stroke="${colour.blue}" ${open}/>`,
  'do-dung-bep': `<path d="M12 18c0-6 5-9 12-9s12 3 12 9z" ${amber}/><path d="M24 9V5.5M9 18h30v17a6 6 0 0 1-6 6H15a6 6 0 0 1-6-6z"/><path d="M9 25H4.5M39 25h4.5" ${open}/>`,
  'gac-xep': `<path d="M6 42.5V19L24 5.5 42 19v23.5z"/><path d="M22 25h20" ${open}/><path d="M12 42V24M22 42V24M12 30h10M12 36h10" ${open}/><path d="M29 25v-5h8v5z" ${amber}/>`,
  giuong: `<path d="M5 8v34M43 35v7" ${open}/><path d="M5 35V25h31a7 7 0 0 1 7 7v3z" ${amber}/><path d="M10 25v-4a3 3 0 0 1 3-3h7a3 3 0 0 1 3 3v4z" ${white}/>`,
  'gui-xe': `<path d="M28 8h6l5 22" ${open}/><path d="M6 33c0-8 5-12 12-12h7l3 8h9l2 4z"/><path d="M10 16h15v5H12z" ${amber}/><circle cx="12.5" cy="36" r="6" ${white}/><circle cx="37" cy="36" r="6" ${white}/>`,
  guong: `<path d="m15 39-4 4.5M33 39l4 4.5" ${open}/><rect x="12" y="4.5" width="24" height="36" rx="12" ${sky}/><path d="m19 21 6-7M20 30l9-10" stroke="#fff" ${open}/>`,
  'icon-mang': `<path d="M24 41 5 19c11-10 27-10 38 0z" ${flat}/><path d="M5 19c11-10 27-10 38 0M11.5 27c7-7 18-7 25 0" ${open}/><path d="M18 34.5c3-3.5 9-3.5 12 0" ${open}/><circle cx="24" cy="40.5" r="3" ${solid}/>`,
  'ke-bep': `<path d="M19 4.5h10V10l10 7.5H9L19 10z"/><path d="M17 24h14" ${open}/><rect x="5" y="28" width="38" height="14.5" rx="2" ${amber}/><path d="M24 28v14M18 33.5v3M30 33.5v3" ${open}/>`,
  'ke-giay-dep': `<path d="M6 23V9c4 3 8 3 11 0 3 6 9 8 18 9 5 .5 7 2 7 7H8a2 2 0 0 1-2-2z" ${amber}/><path d="m19 17 4-3M25 20l3-3M5 32h38M5 40h38M9 32v11.5M39 32v11.5" ${open}/>`,
  'khong-chung-chu': `<path d="m23 25 17 17M34 36l5-5M28 30l4-4" ${open}/><circle cx="16.5" cy="17.5" r="12" ${amber}/><circle cx="13.5" cy="14.5" r="3.5" ${white}/>`,
  'may-giat': `<rect x="7.5" y="4.5" width="33" height="38.5" rx="4"/><path d="M8 14h32M13.5 9.3h5" ${open}/><circle cx="24" cy="28.5" r="8.5" ${white}/><path d="M16 28c4-3 5 2 8.5 0s5-2 8 0c0 6-4 9-8.5 9S16 34 16 28z" ${sky} ${flat}/><circle cx="24" cy="28.5" r="8.5" ${open}/>`,
  nem: `<path d="M4.5 20v9L22 40.5l21.5-12v-9L22 31.5z" ${amber}/><path d="M4.5 20 26 8l17.5 11.5L22 31.5z" ${white}/><path d="M13 25.5 34.5 13.5M15 14l17.5 11.5" ${open}/>`,
  'nong-lanh': `<rect x="8" y="4.5" width="32" height="30" rx="7"/><path d="M24 10c5 5 7 8 7 11.5a7 7 0 0 1-14 0c0-2 1-4 2.5-5.5 1 1 1.5 1.5 2.5 2 .5-3 1-5 2-8z" ${amber}/><path d="M16 35v8M32 35v8" ${open}/>`,
  nuoc: `<path d="M24 4.5C32 14 37.5 21 37.5 29a13.5 13.5 0 0 1-27 0C10.5 21 16 14 24 4.5z" ${sky}/><path d="M17.5 29a6.5 6.5 0 0 0 6.5 6.5" ${open}/>`,
  'nuoi-pet': `<path d="M24 23c6 0 12 7 12 13 0 8-8 5-12 5s-12 3-12-5c0-6 6-13 12-13z" ${amber}/><ellipse cx="17" cy="11" rx="4" ry="5.5"/><ellipse cx="31" cy="11" rx="4" ry="5.5"/><ellipse cx="8.5" cy="21.5" rx="3.7" ry="5"/><ellipse cx="39.5" cy="21.5" rx="3.7" ry="5"/>`,
  'quat-tran': `<path d="M24 4v13" ${open}/><path d="M24 21C17 12 7 13 4.5 18c0 6 10 7 19.5 3zM24 21c7-9 17-8 19.5-3 0 6-10 7-19.5 3z"/><path d="M24 21c-6 6-7 14-2 20.5 7 0 8-12 2-20.5z"/><circle cx="24" cy="20.5" r="4.5" ${amber}/>`,
  'ra-vao-van-tay': `<circle cx="24" cy="24" r="20" ${flat}/><path d="M13 11a17 17 0 0 1 22 0M8.5 27v-3a15.5 15.5 0 0 1 31 0v5M15 38c1-5 .5-9 .5-14a8.5 8.5 0 0 1 17 0c0 6 0 10-1 15M24 24c0 7 0 12-2 18" ${open}/>`,
  rem: `<path d="M9 7h14c0 14-4 20-11 22l3 14H8z"/><path d="M39 7H25c0 14 4 20 11 22l-3 14h7z"/><path d="M4.5 7h39" ${open}/><path d="M8 29h6M34 29h6" ${open}/>`,
  sofa: `<path d="M12 38v4M36 38v4" ${open}/><path d="M10 28V14a6 6 0 0 1 6-6h16a6 6 0 0 1 6 6v14z"/><path d="M4.5 24a4.5 4.5 0 0 1 9 0v5h21v-5a4.5 4.5 0 0 1 9 0v11a3 3 0 0 1-3 3h-33a3 3 0 0 1-3-3z" ${amber}/>`,
  'thang-may': `<rect x="6" y="4.5" width="36" height="39" rx="4"/><path d="M24 5v38" ${open}/><path d="m12 28 3-7 3 7zM30 21l3 7 3-7z" fill="${colour.line}"/>`,
  'tranh-trang-tri': `<path d="m14 14 10-9 10 9" ${open}/><rect x="5" y="14" width="38" height="28.5" rx="3" ${white}/><path d="m9 38 9-11 6 6 5-5 10 10z"/><circle cx="32.5" cy="22" r="3" ${amber}/>`,
  'tu-lanh': `<path d="M16 43v1M32 43v1" ${open}/><rect x="10" y="4.5" width="28" height="38" rx="4"/><path d="M10 18h28" ${open}/><path d="M16.5 10.5v2.5M16.5 23.5v6" ${open}/>`,
  'tu-quan-ao': `<path d="M12 43v1M36 43v1" ${open}/><rect x="6" y="4.5" width="36" height="38" rx="3"/><path d="M6 32.5h36v7a3 3 0 0 1-3 3H9a3 3 0 0 1-3-3z" ${amber}/><path d="M24 5v27M19 16v5M29 16v5M21 37.5h6" ${open}/>`,
  've-sinh': `<path d="M42 5 29 19" ${open}/><path d="M20 17c4-2 9 0 11 3s2 6 1 9c-3 8-9 13-14 14.5L4.5 33c6-2 12-7 15.5-16z" ${amber}/><path d="m20 17 12 12M11 38l5-6" ${open}/>`,
  'wc-khep-kin': `<path d="M14 34l-1 9h18l-1.5-9"/><path d="M9 22V8a3 3 0 0 1 3-3h4a3 3 0 0 1 3 3v14"/><path d="M7 22h34c0 8-6 13-14 13h-8C12 35 7 30 7 22z" ${amber}/>`,
}

/**
 * Turns each name into a path and each body into a whole picture: `giuong` becomes
 * `icon_images/giuong.png`. So a new amenity needs just one more entry above. badges.mjs writes
 * into the same folder, and render.mjs spreads it after this one, so a name used in both would end
 * up with the badge.
 */
export const room = Object.fromEntries(Object.entries(drawings).map(([name, body]) => [`icon_images/${name}.png`, icon(body)]))
