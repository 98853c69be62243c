import { newAccount } from '../domain/account'
import { giveServices } from '../domain/services'
import { drawn } from '../engine/files'
import { type Row, store, type Values } from '../engine/store'
import { ago, between, chance, one } from './random'

const surnames = ['Nguyễn', 'Trần', 'Lê', 'Phạm', 'Hoàng', 'Vũ', 'Đặng', 'Bùi', 'Đỗ', 'Ngô', 'Dương', 'Phan']
const women = [
  'Thu Hà',
  'Ngọc Anh',
  'Thanh Huyền',
  'Mai Phương',
  'Khánh Linh',
  'Thuỳ Dung',
  'Bích Ngọc',
  'Hồng Nhung',
  'Quỳnh Trang',
  'Kim Oanh',
  'Diệu Linh',
  'Thảo Vy',
]
const men = [
  'Văn Hùng',
  'Minh Quân',
  'Đức Thắng',
  'Quang Huy',
  'Tuấn Kiệt',
  'Hoàng Nam',
  'Gia Bảo',
  'Công Thành',
  'Hữu Phước',
  'Trọng Nghĩa',
  'Anh Dũng',
  'Nhật Minh',
]

const guest = { is_host: false }
const host = { is_host: true, kyc_status: 3, host_rank: 1 }

/** The accounts to try the app with, one for each way of using it. */
const demo: [what: string, phone: string, name: string, values: Values][] = [
  ['Khách đang tìm phòng', '0901000001', 'Trần Minh Anh', { ...guest, sex: 2 }],
  [
    'Khách đang thuê phòng',
    '0901000002',
    'Lê Hoàng Nam',
    { ...guest, sex: 1, cmnd_number: '001099012345', golden_coin: 12_000_000, kyc_status: 3 },
  ],
  ['Chủ nhà', '0902000001', 'Nguyễn Thị Lan', { ...host, sex: 2, host_rank: 2, golden_coin: 25_000_000 }],
  ['Chủ nhà khác', '0902000002', 'Phạm Văn Tuấn', { ...host, sex: 1 }],
  ['Quản trị viên, toàn quyền', '0903000001', 'Vũ Quốc Khánh', { is_host: false, is_admin: true, sex: 1 }],
  ['Quản trị viên, chỉ duyệt bài', '0903000002', 'Đỗ Thuỳ Trang', { is_host: false, is_admin: true, sex: 2 }],
  ['Tài khoản mới, chưa chọn loại', '0904000001', 'Hoàng Gia Bảo', { is_host: null, sex: 1 }],
]

/** What the starter prints: who to log in as, and how. */
export const describeSandbox = () =>
  [
    'Tài khoản dùng thử (đăng nhập bằng số điện thoại, mã xác thực hiện ngay tại cửa sổ này):',
    ...demo.map(([what, phone, name]) => `  ${phone}  ${what} (${name})`),
  ].join('\n')

export const user = (phone: string): Row => store.users.first(({ phone_number }) => phone_number === phone)!

const add = (phone: string, name: string, values: Values, age: number) => {
  const made = store.users.add({
    ...newAccount(phone, name),
    session_key: 'demo',
    created_at: ago(age),
    updated_at: ago(age / 3),
    ...values,
  })
  if (made.sex !== 0) made.avatar_image = drawn('avatar', made.id)
  giveServices(made)
  return made
}

export function seedPeople() {
  for (const [, phone, name, values] of demo) add(phone, name, values, 400)
  const role = store.roles.add({
    name: 'Kiểm duyệt nội dung',
    description: 'Duyệt bài đăng và xử lý báo cáo vi phạm',
    view_badge: true,
    manage_mo_post: true,
    manage_motel_consult: true,
    manage_message: true,
  })
  user('0903000002').system_permission_id = role.id

  for (let at = 0; at < 60; at++) {
    const sex = between(1, 2)
    const isHost = at < 18
    add(
      `09${isHost ? 12 : 36}${String(100_000 + at * 7_919).slice(0, 6)}`,
      `${one(surnames)} ${one(sex === 1 ? men : women)}`,
      isHost
        ? { is_host: true, sex, host_rank: at % 6 === 0 ? 2 : between(0, 1), kyc_status: chance(0.6) ? 3 : 0 }
        : { ...guest, sex },
      between(5, 700),
    )
  }
}
