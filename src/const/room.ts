import { codes } from './codes'

/** In the order of the editors. */
export const roomType = codes([0, 'Trọ thường'], [1, 'Nguyên căn'], [3, 'Chung cư'], [4, 'Chung cư mini'], [2, 'Homestay'])
/** As posts and the search filter write them. */
export const shownRoomType = codes([0, 'Trọ thường'], [1, 'Nguyên căn'], [2, 'HomeStay'], [3, 'Chung cư'], [4, 'Chưng cư mini'])
