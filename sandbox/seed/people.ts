/*
 * Fills the store with accounts: the fixed demo ones first, then sixty invented people, eighteen
 * hosts and forty-two guests. They all go through add, which stores the row and then fills in what
 * is made from its id, such as pictures and identity papers. Roles are tied to demo accounts found
 * by phone, so those have to be stored before. The last steps change a few guests so that new,
 * checked and refused accounts can be seen.
 */
import { kycStatus } from '~/const/status'
import { newAccount } from '../domain/account'
import { fold } from '../domain/listing'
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

/**
 * The number has to belong to a stored account; for another one the result is undefined in spite
 * of its type.
 */
export const user = (phone: string): Row => store.users.first(({ phone_number }) => phone_number === phone)!

/** What an account hands in to be checked, and keeps. */
export const identify = (made: Row, kyc_status = kycStatus.verified) =>
  Object.assign(made, {
    kyc_status,
    user_name: made.name,
    cmnd_number: made.cmnd_number ?? `0010880${10_000 + made.id}`,
    cmnd_front_image_url: drawn('card', made.id, 'front'),
    cmnd_back_image_url: drawn('card', made.id, 'back'),
    face_image: drawn('avatar', made.id),
    date_of_birth: `${1975 + (made.id % 28)}-0${1 + (made.id % 9)}-1${made.id % 10}T00:00:00`,
    permanent_address: 'Số 12 Trần Phú, Phường Quang Trung, Nam Định',
  })

/**
 * The given values are spread last and so win over the defaults. The age is in days, and the last
 * update falls at a third of it: an account 300 days old was updated 100 days ago.
 */
const add = (phone: string, name: string, values: Values, age: number) => {
  const made = store.users.add({
    ...newAccount(phone, name),
    session_key: 'demo',
    email: `${fold(name).replaceAll(' ', '')}@example.com`,
    created_at: ago(age),
    updated_at: ago(age / 3),
    ...values,
  })
  // Comes after storing, since card number, birth date and pictures are made from the id.
  if (made.kyc_status === kycStatus.verified) identify(made)
  if (made.sex !== 0) made.avatar_image = drawn('avatar', made.id)
  giveServices(made)
  return made
}

const roles = {
  moderator: {
    name: 'Kiểm duyệt nội dung',
    description: 'Duyệt bài đăng và xử lý báo cáo vi phạm',
    view_badge: true,
    manage_mo_post: true,
    manage_motel_consult: true,
    manage_message: true,
  },
  manager: {
    name: 'Quản lý toà nhà',
    description: 'Tạo hợp đồng và hoá đơn cho các phòng được giao, không đăng tin',
    manage_contract: true,
    manage_bill: true,
  },
}

export function seedPeople() {
  // Demo accounts go in first to take the lowest ids: seedRooms finds the invented hosts by an id
  // above the number of demo entries.
  for (const { phone, name, values } of Object.values(demo)) add(phone, name, values, 400)
  for (const [name, role] of Object.entries(roles) as [keyof typeof roles, Values][])
    user(demo[name].phone).system_permission_id = store.roles.add(role).id

  for (let at = 0; at < 60; at++) {
    const sex = between(1, 2)
    const isHost = at < 18
    // The step of 7919 keeps the phone numbers apart, and the largest ending, 100000 + 59 × 7919 =
    // 567221, still has six digits.
    add(
      `09${isHost ? 12 : 36}${String(100_000 + at * 7_919).slice(0, 6)}`,
      `${one(surnames)} ${one(sex === 1 ? men : women)}`,
      isHost
        ? { is_host: true, sex, host_rank: at % 6 === 0 ? 2 : between(0, 1), kyc_status: chance(0.6) ? 3 : 0 }
        : { is_host: false, sex },
      between(5, 700),
    )
  }
  const guests = store.users.all(({ is_host, is_admin }) => is_host === false && !is_admin)
  // Some have come only now, some have their identity checked, and one was refused.
  for (const [at, guest] of guests.slice(0, 3).entries()) guest.created_at = ago(at / 2)
  for (const guest of guests.slice(3, 6)) identify(guest, 1)
  // The loop above makes 42 guests, so a seventh exists. identify returns the row, which then
  // takes the reason.
  identify(guests[6]!, 2).reason = 'Ảnh mặt trước bị mờ, mời bạn chụp lại'
}
