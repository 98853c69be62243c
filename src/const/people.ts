import { codes, codesOr } from './codes'

/** Who may rent a place, in the words of each kind of screen. */
export const roomSex = {
  detail: codesOr(2, [0, 'Nam, Nữ'], [1, 'Nam'], [2, 'Nữ']),
  wanted: codesOr(0, [0, 'Nam, Nữ'], [1, 'Nam'], [2, 'Nữ']),
  editor: codesOr(0, [0, 'Nam, nữ'], [1, 'Nam'], [2, 'Nữ']),
  card: codes([0, 'Nam / Nữ'], [1, 'Nam'], [2, 'Nữ']),
}
export const userSex = codesOr(2, [0, 'Khác'], [1, 'Nam'], [2, 'Nữ'])
/** The same among the administrators. */
export const accountSex = codesOr(2, [0, 'Không xác định'], [1, 'Nam'], [2, 'Nữ'])

export const hostRank = codes([0, 'Thường'], [1, 'Uy tín'], [2, 'Vip'])
export const accountRank = codes([0, 'Thường'], [1, 'Thân thiết'])

/** Whom a broadcast reaches. */
export const audience = codes([0, 'Người thuê'], [1, 'Chủ nhà'], [2, 'Admin'], [3, 'Tất cả'])
