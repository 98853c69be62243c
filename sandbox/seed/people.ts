import { newAccount } from '../domain/account'
import { giveServices } from '../domain/services'
import { drawn } from '../engine/files'
import { type Row, store, type Values } from '../engine/store'
import { demo } from './demo'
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

export const user = (phone: string): Row => store.users.first(({ phone_number }) => phone_number === phone)!

const add = (phone: string, name: string, values: Values, age: number) => {
  const made = store.users.add({
    ...newAccount(phone, name),
    session_key: 'demo',
    created_at: ago(age),
    updated_at: ago(age / 3),
    ...values,
  })
  // Who has passed the identity check has given the number of the card.
  if (made.kyc_status === 3) made.cmnd_number ??= `0010880${10_000 + made.id}`
  if (made.sex !== 0) made.avatar_image = drawn('avatar', made.id)
  giveServices(made)
  return made
}

export function seedPeople() {
  for (const { phone, name, values } of Object.values(demo)) add(phone, name, values, 400)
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
        : { is_host: false, sex },
      between(5, 700),
    )
  }
}
