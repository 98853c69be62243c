import { codes, codesOr } from './codes'

/** How a service is charged; one without a code counts as 0. Bills add extra fees with code 4. */
export const typeUnit = codesOr(3, [0, 'Theo chỉ số'], [1, 'Người hoặc số lượng'], [2, 'Phòng'], [3, 'Số lần sử dụng'])

/** Those that bills treat in their own way. */
export const chargedBy = { meter: 0, room: 2, extraFee: 4 } as const

/** The same as a host chooses it, each with an example. */
export const typeUnitChoice = codes([0, 'Theo chỉ số đồng hồ'], [1, 'Người hoặc Số lượng'], [2, 'Phòng'], [3, 'Số lần sử dụng'])
export const typeUnitHint = codes(
  [0, 'Dịch vụ có chỉ số đầu cuối (Điện, nước...)'],
  [1, 'Tính theo số người hoặc số lượng(Vệ sinh 15.000đ/Người/Tháng...'],
  [2, 'Tính theo phòng(Thang máy 200.000đ/Phòng/Tháng...'],
  [3, 'Tính số lần (Giặt là 10.000đ/Lần...)'],
)

/** Services are stored with these paths. */
export const iconService = ['dien', 'bao-ve', 'gui-xe', 'nuoc', 'thang-may', 'ra-vao-van-tay', 've-sinh', 'icon-mang'].map(
  name => `assets/icon_images/${name}.png`,
)

/** Rent is paid every so many months. */
export const paymentTerm = Array.from({ length: 12 }, (_, at) => at + 1)
