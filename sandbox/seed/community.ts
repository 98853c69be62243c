/*
 * Fills the two boards on which renters write: 40 posts looking for a room and 40 looking for a
 * roommate. Both loops take what the posts have in common from one inner function, which picks a
 * place, a text and a writer and derives the age, and then add the prices and sizes of their own
 * kind. The writers come from the store, so the users must be there before this runs. Later
 * seeding hands some of these rows to demo accounts by their position in the table, so the number
 * of posts matters beyond this module.
 */
import { postStatus } from '~/const/status'
import { usualCharges } from '../domain/services'
import { film } from '../engine/files'
import { store, type Values } from '../engine/store'
import { anyCity, placeIn } from './places'
import { ago, between, chance, one } from './random'
import { pictures } from './rooms'

const wishes = [
  [
    'Nữ sinh viên tìm phòng gần {near}',
    'Mình là sinh viên năm hai, cần phòng sạch sẽ, khép kín, có chỗ nấu ăn. Đi lại bằng xe buýt nên ưu tiên gần bến.',
  ],
  [
    'Tìm phòng cho 2 người đi làm khu {near}',
    'Hai anh em đi làm văn phòng, ở lâu dài, giữ gìn vệ sinh. Cần chỗ để hai xe máy và giờ giấc tự do.',
  ],
  [
    'Cần thuê phòng có ban công ở {district}',
    'Mình làm việc tại nhà nên cần phòng sáng, yên tĩnh, mạng ổn định. Có thể dọn vào từ đầu tháng sau.',
  ],
  [
    'Gia đình trẻ tìm căn hộ nhỏ tại {district}',
    'Vợ chồng mình và bé 3 tuổi cần căn có bếp riêng, khu dân cư an ninh, gần trường mầm non.',
  ],
  ['Tìm trọ cho nuôi mèo gần {near}', 'Mình có một bé mèo đã tiêm phòng, rất ngoan. Mong chủ nhà thoải mái cho nuôi thú cưng.'],
] as const
const offers = [
  [
    'Tìm 1 bạn nữ ở ghép gần {near}',
    'Phòng hiện có hai bạn nữ đi làm, gọn gàng, vui vẻ. Bạn mới có giường và tủ riêng, tiền phòng chia đều.',
  ],
  [
    'Còn 1 chỗ ở ghép phòng full đồ {district}',
    'Phòng đủ điều hoà, nóng lạnh, máy giặt chung. Bạn cùng phòng chuyển việc nên tìm người vào thay từ cuối tháng.',
  ],
  [
    'Nam ở ghép phòng rộng gần {near}',
    'Phòng rộng, có gác xép và bếp. Mình hay đi công tác nên khá yên tĩnh, ưu tiên bạn không hút thuốc.',
  ],
  [
    'Pass lại 1 chỗ trong căn hộ 2 phòng ngủ',
    'Căn hộ có thang máy, bảo vệ 24/24, phòng khách và bếp dùng chung. Mỗi người một phòng riêng.',
  ],
] as const

/** Find-room and roommate posts, written by renters. */
export function seedCommunity() {
  // The strict comparison leaves out accounts whose is_host is null, meaning those that have not
  // yet chosen between renting and letting.
  const guests = store.users.all(({ is_host, is_admin }) => is_host === false && !is_admin)
  const write = (texts: readonly (readonly [string, string])[], at: number) => {
    const place = placeIn(anyCity())
    const [title, description] = one(texts)
    // Posts 0, 10, 20 and 30 go to the last two guests in turn: at 0 and 20 the index is -1, at 10
    // and 30 it is -2. Those two thus have posts on both boards whatever the random picks do; the
    // list needs at least two guests.
    const writer = at % 10 === 0 ? guests.at(-1 - ((at / 10) % 2))! : one(guests)
    // Age in days, falling as at grows: post 0 is at least 28.7 days old and post 39 at least 1.4.
    // The random part stays below the step of 0.7, so a later post is also a newer one.
    const age = (41 - at) * 0.7 + between(0, 9) / 20
    // The tests on title read the template, not the filled-in text, so a place name containing
    // "Nam " can't change sex. The flags for pets and balconies follow the wording in the same
    // way, and rewording a template can switch them off. Posts 37 to 39 are active regardless of
    // chance, which keeps the newest ones visible. Halving the age puts updated_at after
    // created_at.
    const values: Values = {
      ...place.address,
      user_id: writer.id,
      phone_number: writer.phone_number,
      title: title.replace('{near}', place.near).replace('{district}', String(place.address.district_name ?? '')),
      description,
      type: one([0, 0, 4, 4, 3, 2]),
      sex: title.includes('nữ') || title.includes('Nữ') ? 2 : title.includes('Nam ') ? 1 : 0,
      status: chance(0.9) || at > 36 ? postStatus.active : one([postStatus.waiting, postStatus.hidden]),
      has_wc: true,
      has_wifi: true,
      has_air_conditioner: chance(0.7),
      has_water_heater: chance(0.7),
      has_kitchen: chance(0.5),
      has_washing_machine: chance(0.5),
      has_free_move: chance(0.6),
      has_pet: title.includes('mèo'),
      has_balcony: title.includes('ban công'),
      total_views: between(2, 200),
      number_calls: between(0, 12),
      admin_verified: chance(0.2),
      created_at: ago(age),
      updated_at: ago(age / 2),
    }
    return { values, place }
  }
  for (let at = 0; at < 40; at++) {
    const { values, place } = write(wishes, at)
    // Rounding comes before the multiplication, so prices stay whole multiples of 100,000: a draw
    // of 21 at a dearness of 1.2 is 25.2, rounded to 25, hence 2,500,000. The upper limit adds at
    // least 500,000 and so stays above the lower one.
    const from = Math.round(between(15, 40) * place.dearness) * 100_000
    store.findRoomPosts.add({
      ...values,
      address_detail: null,
      images: [],
      capacity: between(1, 4),
      money_from: from,
      money_to: from + between(5, 25) * 100_000,
    })
  }
  for (let at = 0; at < 40; at++) {
    const { values, place } = write(offers, at)
    const money = Math.round(between(9, 25) * place.dearness) * 100_000
    // Capacity is derived from this, so the one tenant sought exactly fills the room: with 2
    // living there, capacity is 3.
    const living = between(1, 3)
    store.roommatePosts.add({
      ...values,
      images: pictures(['bed', 'desk', 'kitchen']),
      money,
      deposit: money,
      area: between(20, 45),
      capacity: living + 1,
      number_tenant_current: living,
      number_find_tenant: 1,
      number_floor: between(1, 6),
      quantity_vehicle_parked: between(1, 3),
      link_video: at % 8 === 0 ? film : null,
      mo_services: usualCharges(),
      furniture: [],
    })
  }
}
