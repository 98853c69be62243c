/*
 * Defines the fixed accounts for trying the app and builds the text that tells people how to log
 * in as them. Other seeding finds these users by phone and the tests act under the same phone, so
 * each number must stay unique. The keys serve as names in the tests and in the seeded notices.
 */
import { kycStatus } from '~/const/status'
import type { Values } from '../engine/store'

/**
 * Used through "satisfies", which checks the entries but keeps their exact keys; that is what lets
 * other modules use keyof typeof demo as a closed set of names.
 */
interface DemoAccount {
  what: string
  phone: string
  name: string
  values: Values
}
const guest = { is_host: false }
/**
 * Defaults for a host, spread before an account's own fields so that these win: host ends up with
 * host_rank 2, otherHost keeps 1.
 */
const host = { is_host: true, kyc_status: kycStatus.verified, host_rank: 1 }

/** The accounts to try the app with, one for each way of using it, by what `npm run look` calls them. */
export const demo = {
  seeker: { what: 'Khách đang tìm phòng', phone: '0901000001', name: 'Trần Minh Anh', values: { ...guest, sex: 2 } },
  renter: {
    what: 'Khách đang thuê phòng',
    phone: '0901000002',
    name: 'Lê Hoàng Nam',
    values: { ...guest, sex: 1, cmnd_number: '001099012345', kyc_status: kycStatus.verified },
  },
  host: {
    what: 'Chủ nhà',
    phone: '0902000001',
    name: 'Nguyễn Thị Lan',
    values: { ...host, sex: 2, host_rank: 2 },
  },
  otherHost: { what: 'Chủ nhà khác', phone: '0902000002', name: 'Phạm Văn Tuấn', values: { ...host, sex: 1 } },
  manager: {
    what: 'Người quản lý phòng cho chủ nhà khác',
    phone: '0902000003',
    name: 'Bùi Hữu Phước',
    values: { is_host: true, sex: 1 },
  },
  admin: {
    what: 'Quản trị viên, toàn quyền',
    phone: '0903000001',
    name: 'Vũ Quốc Khánh',
    values: { ...guest, is_admin: true, sex: 1 },
  },
  moderator: {
    what: 'Quản trị viên, chỉ duyệt bài',
    phone: '0903000002',
    name: 'Đỗ Thuỳ Trang',
    values: { ...guest, is_admin: true, sex: 2 },
  },
  newcomer: {
    what: 'Tài khoản mới, chưa chọn loại',
    phone: '0904000001',
    name: 'Hoàng Gia Bảo',
    values: { is_host: null, sex: 1 },
  },
} satisfies Record<string, DemoAccount>

/** What the starter prints: who to log in as, and how. */
export const describeSandbox = () =>
  [
    'Tài khoản dùng thử (đăng nhập bằng số điện thoại, mã xác thực hiện ngay tại cửa sổ này):',
    ...Object.entries(demo).map(([key, { phone, what, name }]) => `  ${phone}  ${key.padEnd(10)} ${what} (${name})`),
  ].join('\n')
