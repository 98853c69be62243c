/*
 * Builds the example posts that the galleries of tiles and of detail views draw. Each sets other
 * fields, so that full, sparse and building posts are all seen. The galleries also pick posts by
 * position, the first as a single room and the second as a building, so the order matters.
 */
import { MotelPost } from '~/model/motel_post'
import { MotelRoom } from '~/model/motel_room'
import { DateTime } from '~/utils/date_time'

/**
 * Counts back from the moment the module loads, so the ages stay the same whenever the gallery is
 * opened: `ago(80)` is 3 days and 8 hours.
 */
const ago = (hours: number) => DateTime.of(new Date(Date.now() - hours * 3_600_000))
/**
 * Spread into the first three posts; the fourth names only a province.
 */
const place = {
  addressDetail: 'Số 12, ngõ 68 Nguyễn Trãi',
  wardsName: 'Phường Thượng Đình',
  districtName: 'Quận Thanh Xuân',
  provinceName: 'Thành phố Hà Nội',
}

/** Stand-in posts for the gallery: a room, a building, a room of a VIP host, and one that says nearly nothing. */
export const posts = [
  MotelPost({
    id: 1,
    images: ['/sandbox/files/drawn/room/bed/208.jpg'],
    title: 'Phòng trọ khép kín gần Royal City, đủ đồ, giờ giấc tự do',
    money: 2_500_000,
    area: 25,
    capacity: 3,
    sex: 0,
    updatedAt: ago(3),
    motelName: 'P302',
    adminVerified: true,
    isFavorite: true,
    hostRank: 1,
    numberCalls: 4,
    ...place,
  }),
  MotelPost({
    id: 2,
    images: ['/sandbox/files/drawn/room/window/341.jpg'],
    title: 'Chung cư mini Sao Mai',
    towerId: 5,
    towerName: 'Toà nhà Sao Mai',
    motel: [
      MotelRoom({ money: 3_000_000, area: 30, capacity: 2 }),
      MotelRoom({ money: 1_500_000, area: 18, capacity: 4 }),
      MotelRoom(),
    ],
    sex: 2,
    updatedAt: ago(80),
    ...place,
  }),
  MotelPost({
    id: 3,
    images: ['/sandbox/files/drawn/room/desk/306.jpg'],
    title: 'Căn hộ dịch vụ ban công rộng',
    money: 12_500_000,
    area: 45,
    capacity: 2,
    sex: 1,
    updatedAt: ago(900),
    motelName: 'A1',
    hostRank: 2,
    adminVerified: true,
    totalViews: 120,
    ...place,
  }),
  MotelPost({ id: 4, provinceName: 'Tỉnh Bắc Ninh' }),
]
