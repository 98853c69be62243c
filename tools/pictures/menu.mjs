// The rows and tiles of the profile menus, and small pictures of the lists behind them.
import { amber, colour, disc, house, icon, open, sky, solid, white, withPlus } from './shapes.mjs'

/**
 * The top edge ends at 30 and slopes to 39 14, which cuts the corner off. It carries no writing,
 * since `contract` and `seekRoom` each add their own.
 */
const sheet = `<path d="M10 5h20l9 9v26a3 3 0 0 1-3 3H10a3 3 0 0 1-3-3V8a3 3 0 0 1 3-3z"/>`
/**
 * From 39 43 the foot zigzags left in steps of 5 between 43 and 39.5, and closes at 9 43. Moving
 * one side means changing the number or the width of those steps.
 */
const bill = `<path d="M12 5h24a3 3 0 0 1 3 3v35l-5-3.5-5 3.5-5-3.5-5 3.5-5-3.5L9 43V8a3 3 0 0 1 3-3z"/><path d="M16 14h16M16 22h16" ${open}/><path d="M16 30h7" ${open}/>`
/**
 * The signature ends at x 24, which leaves the lower right of the sheet free for `pencil`, whose
 * tip is at 29 38. The sheet has to come first or it would hide the writing.
 */
const contract = `${sheet}<path d="M15 14h9M15 22h15" ${open}/><path d="M14 34c3-6 5-6 5-2s3 3 5 0" ${open}/>`
/**
 * Placed to be joined behind `contract`: it reaches from the signature out to x 45.5, past the
 * sheet's right edge at 39.
 */
const pencil = `<path d="m29 38 1.5-6L41 21.5l4.5 4.5L35 36.5z" ${amber}/>`
/**
 * The house fills the upper left of the frame, from 12 to 26, with two short lines beside it and
 * two long ones below.
 */
const post = `<rect x="5" y="5" width="38" height="38" rx="4"/><path d="M12 21v-5l7-5 7 5v5z" ${amber}/><path d="M33 13h3M33 20h3M12 28.5h24M12 35.5h16" ${open}/>`
/**
 * The tall outline is not closed at its foot: the ground line at 42.5 does that. The lower
 * building shares the wall at x 30 and is painted over it.
 */
const tower = `<path d="M9 42.5V9a3 3 0 0 1 3-3h15a3 3 0 0 1 3 3v33.5"/><path d="M30 20h7a3 3 0 0 1 3 3v19.5H30z" ${amber}/><path d="M5 42.5h30M16 14h7M16 22h7M16 30h7" ${open}/>`
/**
 * The leaf hangs on the frame's left side at x 12, and its far edge starts 4 lower, at 13 instead
 * of 9. That slant makes the door look ajar.
 */
const door = `<path d="M12 43V8a3 3 0 0 1 3-3h18a3 3 0 0 1 3 3v35z"/><path d="M12 43V9l14 4v30z" ${amber}/><path d="M5 43h30M21 27v3" ${open}/>`
/**
 * Centred on x 19, not 24, so that the right side stays free for what is joined on: the star
 * starts at 32.2 and the key at 32.5.
 */
const renter = `<path d="M4.5 43C4.5 32.5 9.5 28 19 28s14.5 4.5 14.5 15z"/><circle cx="19" cy="14" r="8.5"/>`
/**
 * The person behind comes first and is only half a head and one shoulder. The one in front is
 * painted afterwards and covers the overlap.
 */
const renters = `<path d="M29 37h14c0-8-3-12-9-12" ${amber}/><path d="M31 8a6 6 0 0 1 0 12" ${amber}/><path d="M5 40c0-9 4-13.5 12.5-13.5S30 31 30 40z"/><circle cx="17.5" cy="14.5" r="7.5"/>`
/**
 * Only path data, unlike its neighbours: each use puts it in its own `d` and chooses the fill,
 * white for one and the line colour for the other.
 */
const heart = `M24 41C12 33 5 26 5 17.5A9.5 9.5 0 0 1 24 14a9.5 9.5 0 0 1 19 3.5C43 26 36 33 24 41z`
/**
 * The dot under the bar is a line of .1, which shows as a dot only where line ends are round.
 */
const problem = `<path d="M21 7a3.5 3.5 0 0 1 6 0l16 30a3.5 3.5 0 0 1-3 5H8a3.5 3.5 0 0 1-3-5z" ${amber}/><path d="M24 19v9M24 35v.1" ${open}/>`
/**
 * The frame is left open on the right between y 14 and 34, and the arrow goes out through that gap
 * at y 24.
 */
const leave = `<path d="M30 14V8.5a3 3 0 0 0-3-3H9a3 3 0 0 0-3 3v31a3 3 0 0 0 3 3h18a3 3 0 0 0 3-3V34"/><path d="M18 24h25M36 16.5l7.5 7.5-7.5 7.5" ${open}/>`
/**
 * Made to stand beside `renter`, whose head ends at x 27.5. The shaft starts at 28, just under the
 * ring's lower edge at 27.5.
 */
const keyBadge = `<path d="M38 28v15M38 35h4.5M38 42h4.5" ${open}/><circle cx="38" cy="22" r="5.5" ${amber}/>`
/**
 * The handle starts at 32 33, where the rim of the lens lies on the diagonal: 26 + 8 × 0.71 is
 * about 31.7. A new radius moves that point.
 */
const seekRoom = `${sheet}<path d="M14 14h10" ${open}/><circle cx="26" cy="27" r="8" ${amber}/><path d="m32 33 10 10" ${open}/>`
/**
 * The two bodies overlap between x 23 and 25. The left person is drawn last and so stands in
 * front.
 */
const shareRoom = `<path d="M4.5 20 24 5l19.5 15" ${open}/><path d="M23 42.5c0-8 3-11.5 9.5-11.5S42 34.5 42 42.5z" ${amber}/><circle cx="32.5" cy="24.5" r="5" ${amber}/><path d="M6 42.5C6 34.5 9 31 15.5 31S25 34.5 25 42.5z"/><circle cx="15.5" cy="24.5" r="5"/>`
/**
 * The tail is part of the outline: the lower edge stops at 24, runs down to 14 42 and comes
 * straight back up. The middle stays empty for a sign.
 */
const bubble = `<path d="M9 6h30a4 4 0 0 1 4 4v19a4 4 0 0 1-4 4H24l-10 9v-9H9a4 4 0 0 1-4-4V10a4 4 0 0 1 4-4z"/>`
/**
 * Three keys below use this. forms.mjs holds a copy of the same paths, so a change here does not
 * reach the picture there.
 */
const services = `<path d="M18 5 6 24h9l-2 15 15-20h-9z" ${amber}/><path d="M34 20c6 7 9 11 9 15a8.5 8.5 0 0 1-17 0c0-4 2-8 8-15z" ${sky}/>`
/**
 * The back is open below, and the seat with its arms is painted over that end. room.mjs has a sofa
 * of its own with other measures.
 */
const sofa = `<path d="M10 22v-6a5 5 0 0 1 5-5h18a5 5 0 0 1 5 5v6"/><path d="M5 25a4.5 4.5 0 0 1 9 0v5h20v-5a4.5 4.5 0 0 1 9 0v13H5z" ${amber}/><path d="M11 38v4M37 38v4" ${open}/>`

/**
 * Several menus show the same drawing under different paths, and each path becomes a file of its
 * own, so a change to a shared shape such as `bill` redraws all of them. Shapes are joined before
 * `icon`, `disc` or `withPlus` takes them, and what comes later in the string lies on top.
 * render.mjs merges the families by key: a path used again in a later family would silently
 * replace the one here.
 */
export const menu = {
  'icon_host/loai-phong.png': icon(tower),
  'icon_host/phi-dich-vu.png': icon(services),
  'icon_host/tien-nghi.png': icon(
    `<path d="M4.5 20 24 5l19.5 15" ${open}/><path d="M9 18v21a4 4 0 0 0 4 4h22a4 4 0 0 0 4-4V18"/><path d="m24 18 2.8 5.9 6.4.8-4.7 4.4 1.2 6.4-5.7-3.1-5.7 3.1 1.2-6.4-4.7-4.4 6.4-.8z" ${amber}/>`,
  ),
  'icon_host/noi-that.png': icon(sofa),
  'icon_host/quan-ly-phong.png': icon(`${house}<path d="M19 42V31a5 5 0 0 1 10 0v11z" ${amber}/>`),
  'icon_host/quan-ly-bai-dang.png': icon(post),
  'icon_host/khach_tiem_nang.png': icon(
    `${renter}<path d="M38.5 4.4 40.3 8.6 44.8 9.0 41.4 11.9 42.4 16.3 38.5 14.0 34.6 16.3 35.6 11.9 32.2 9.0 36.7 8.6z" ${amber}/>`,
  ),
  'icon_host/quan-ly-khach-thue.png': icon(renters),
  'icon_host/quan-ly-hop-dong.png': icon(contract + pencil),
  'icon_host/quan-ly-hoa-don.png': icon(bill),
  'icon_host/bao-cao-thong-ke.png': icon(
    `<path d="M5 43h38" ${open}/><path d="M8 43V30h8v13M32 43V18h8v25"/><path d="M20 43V24h8v19" ${amber}/><path d="m7 19 10-8 8 5L38 5" ${open}/>`,
  ),
  'icon_host/giu-cho.png': icon(
    `<rect x="5" y="8" width="38" height="35" rx="4"/><path d="M5 18h38M15 4.5v7M33 4.5v7" ${open}/><path d="M16 37v-8l8-6 8 6v8z" ${amber}/>`,
  ),
  'icon_host/quan-ly-hoa-hong.png': icon(
    `<circle cx="24" cy="24" r="19"/><path d="M32 16 16 32" ${open}/><circle cx="17.5" cy="17.5" r="3.5" ${amber}/><circle cx="30.5" cy="30.5" r="3.5" ${amber}/>`,
  ),
  'icon_host/bao-cao-su-co.png': icon(problem),
  'icon_host/dich_vu_chung.png': icon(services),
  'icon_host/dang-xuat.png': icon(leave),
  'icon_host/tao_toa_nha.png': icon(withPlus(tower)),
  'icon_host/them-phong.png': icon(withPlus(door)),
  'icon_host/them-bai-dang.png': icon(withPlus(post)),
  'icon_host/them-khach-thue.png': icon(withPlus(renter)),
  'icon_host/tao-hop-dong.png': icon(withPlus(contract)),
  'icon_host/tao-hoa-don.png': icon(withPlus(bill)),
  'icon_host/luu-tin-chua-luu.png': icon(`<path d="${heart}" ${white}/>`),
  // Lies on a red button: the white inside shows there even where the line does not.
  'icon_host/xoa.png': icon(
    `<g fill="#fff" stroke="${colour.red}"><path d="M11 14h26l-2 26a3 3 0 0 1-3 3H16a3 3 0 0 1-3-3z"/><path d="M18 12V5.5h12V12"/><rect x="5.5" y="10" width="37" height="5" rx="1.5"/><path d="M20 22v13M28 22v13"/></g>`,
  ),

  'icon_contract/thong-tin.png': icon(contract),
  'icon_contract/nguoi-thue.png': icon(renters),
  'icon_contract/tien-phong.png': icon(
    `${house}<circle cx="36" cy="35" r="9.5" ${amber}/><path d="M38 30v9.5M35 32h5.5M38 37a2.5 2.5 0 1 1 0-1" stroke-width="2" ${open}/>`,
  ),
  'icon_contract/phi-dich-vu.png': icon(services),
  'icon_contract/noi-that.png': icon(sofa),

  'icon_user/bai-dang-da-luu.png': icon(
    `<path d="${heart}" fill="${colour.line}"/><path d="M12 18a4 4 0 0 1 4-4" stroke="#fff" ${open}/>`,
  ),
  'icon_user/bao-cao-su-co.png': icon(problem),
  'icon_user/dang-xuat.png': icon(leave),
  'icon_user/gio-hang.png': icon(
    `<path d="M12 14h31l-4 17H16z"/><path d="M4.5 6H10l6 25h23" ${open}/><circle cx="19" cy="40" r="3.5" ${amber}/><circle cx="35" cy="40" r="3.5" ${amber}/>`,
  ),
  'icon_user/hoa-don.png': icon(bill),
  'icon_user/hop-dong.png': icon(contract + pencil),
  'icon_user/vi-cong-tac-vien.png': icon(
    `<path d="M8 15 32 5l4 10" ${amber}/><rect x="5" y="15" width="38" height="28" rx="4"/><path d="M43 24H33a5 5 0 0 0 0 10h10z" ${white}/><path d="M33 29h.1" ${open}/>`,
  ),

  'icon_admin/lien-he-tu-van-phong.png': icon(`${bubble}<path d="M17 26v-8l7-6 7 6v8z" ${amber}/>`),
  'icon_admin/quan-ly-nguoi-dung.png': icon(
    `<rect x="5" y="7" width="38" height="34" rx="4"/><circle cx="17" cy="20" r="4.5" ${amber}/><path d="M10 33c0-5 2-7 7-7s7 2 7 7z" ${amber}/><path d="M30 18h7M30 25h7M30 32h4" ${open}/>`,
  ),
  'icon_admin/quan-ly-dich-vu.png': icon(
    `<path d="M8 22v18a3 3 0 0 0 3 3h26a3 3 0 0 0 3-3V22"/><path d="M9 5h30l4.5 12a5 5 0 0 1-9.8 2 5 5 0 0 1-9.7 0 5 5 0 0 1-9.7 0 5 5 0 0 1-9.8-2z" ${amber}/><path d="M19 43V31h10v12" ${white}/>`,
  ),
  'icon_admin/quan-ly-don-hang-dich-vu.png': icon(
    `<path d="M5 15 24 5l19 10v19L24 44 5 34z"/><path d="M5 15 24 25l19-10M24 25v19" ${open}/><path d="m14.5 10 19 10v7" ${open}/>`,
  ),
  'icon_admin/quan-ly-thong-bao.png': icon(
    `<path d="M19 40a5 5 0 0 0 10 0" ${amber}/><path d="M24 6a13 13 0 0 1 13 13c0 10 2 13 5 17H6c3-4 5-7 5-17A13 13 0 0 1 24 6z"/><path d="M24 6V4" ${open}/>`,
  ),
  'icon_admin/phan-quyen-admin.png': icon(
    `<path d="M24 4.5 41 10v13c0 11-7 17-17 20.5C14 40 7 34 7 23V10z"/><path d="M24 25v8" ${open}/><circle cx="24" cy="20" r="5" ${amber}/>`,
  ),
  'icon_admin/phan_quyen_quan_ly.png': icon(renter + keyBadge),
  'icon_admin/quan-ly-tin-nhan.png': icon(
    `<path d="M19 17h21a3.5 3.5 0 0 1 3.5 3.5v13A3.5 3.5 0 0 1 40 37h-2v6l-7-6H19z" ${amber}/><path d="M8 5h22a3.5 3.5 0 0 1 3.5 3.5v14A3.5 3.5 0 0 1 30 26H17l-7 6v-6H8a3.5 3.5 0 0 1-3.5-3.5v-14A3.5 3.5 0 0 1 8 5z"/><path d="M13 15.5h.1M19 15.5h.1M25 15.5h.1" ${open}/>`,
  ),
  'icon_admin/quan-ly-giao-dien.png': icon(
    `<path d="M24 5c11 0 19.5 7 19.5 16.5 0 6-4 9.5-9 9.5h-4c-4 0-4 3-2.5 5 2 3 0 7-4 7C12 43 4.5 34.5 4.5 24S13 5 24 5z"/><circle cx="14" cy="22" r="2.5" ${solid}/><circle cx="21" cy="14" r="2.5" ${solid}/><circle cx="31" cy="15" r="2.5" ${solid}/><circle cx="15" cy="31" r="2.5" ${solid}/>`,
  ),
  'icon_admin/cai-dat-lien-he.png': icon(
    `<rect x="9" y="5" width="33" height="38" rx="4"/><path d="M5 14h8M5 24h8M5 34h8" ${open}/><circle cx="26.5" cy="18.5" r="4.5" ${amber}/><path d="M18.5 34c0-5 3-7.5 8-7.5s8 2.5 8 7.5z" ${amber}/>`,
  ),
  'icon_admin/trung-tam-tro-giup-ho-tro.png': icon(
    `<circle cx="24" cy="24" r="19.5"/><path d="m10 10 8 8M38 10l-8 8M10 38l8-8M38 38l-8-8" ${open}/><circle cx="24" cy="24" r="8" ${white}/>`,
  ),
  'icon_admin/cong-tac-vien.png': icon(
    `<path d="M24 20 10 33M24 20l14 13M24 20v16" ${open}/><circle cx="24" cy="13" r="8.5" ${amber}/><circle cx="9.5" cy="36" r="5"/><circle cx="24" cy="38.5" r="5"/><circle cx="38.5" cy="36" r="5"/>`,
  ),
  'icon_admin/location.png': icon(
    `<path d="M24 44C14 33 9 26 9 19a15 15 0 0 1 30 0c0 7-5 14-15 25z"/><circle cx="24" cy="19" r="5.5" ${amber}/>`,
  ),
  'icon_admin/phone.png': icon(
    `<path d="M15 5.5c1.5 0 2.5 1 3 2.2l2.7 6.5c.5 1.3.2 2.6-.8 3.5l-3 2.7c2.5 5 5.7 8.2 10.7 10.7l2.7-3c.9-1 2.2-1.3 3.5-.8l6.5 2.7c1.2.5 2.2 1.5 2.2 3V38c0 3-2.5 5-5.5 4.5C20 40 8 28 5.5 11 5 8 7 5.5 10 5.5z"/>`,
  ),
  'icon_admin/trong-muc-trung-tam-tro-giup.png': icon(
    `<path d="M7 43.5c0-8 5-12 17-12s17 4 17 12z" ${amber}/><path d="M13 20v4a11 11 0 0 0 22 0v-4z" ${white}/><path d="M12 21C12 11 17 6 24 6s12 5 12 15c-5 0-9-2-12-6-3 4-7 6-12 6z"/><path d="M8 25v-6C8 9 15 4.5 24 4.5S40 9 40 19v6c0 5-4 8-10 8h-3" ${open}/><rect x="5" y="19" width="6" height="10" rx="3" fill="${colour.line}"/><rect x="37" y="19" width="6" height="10" rx="3" fill="${colour.line}"/>`,
    192,
  ),

  'tim-phong.png': disc(
    `<path d="M24 44C14 33 8 26 8 19a16 16 0 0 1 32 0c0 7-6 14-16 25z" fill="${colour.peach}"/><path d="M17 25v-7l7-6 7 6v7z" ${amber}/>`,
  ),
  'tin_tim_phong.png': disc(seekRoom),
  'tim_ban_o_ghep.png': disc(shareRoom),
  'images/bai_dang_tim_phong.png': icon(seekRoom),
  'images/tim_nguoi_o_ghep.png': icon(shareRoom),
}
