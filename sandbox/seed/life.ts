import { send } from '../domain/conversations'
import { leadFrom, recordLead } from '../domain/leads'
import { districts } from '../domain/places'
import { type Row, store } from '../engine/store'
import { seedMoney } from './money'
import { user } from './people'
import { ago, between, one, some } from './random'
import { seedTenancy } from './tenancy'

/** What has gone on between the demo accounts, so that no list of theirs is empty. */
export function seedLife() {
  const [guest, renter, host, other, admin] = ['0901000001', '0901000002', '0902000001', '0902000002', '0903000001'].map(
    user,
  ) as [Row, Row, Row, Row, Row]
  const guests = store.users.all(({ id, is_host, is_admin }) => is_host === false && !is_admin && id > 10)
  const activePosts = store.posts.all(({ status }) => status === 2)
  const hostPosts = activePosts.filter(({ user_id }) => user_id === host.id)

  seedTenancy(renter, host, guests)
  seedMoney(renter, host, guest)

  const looked = store.motels.all(({ user_id, tower_id }) => user_id === other.id && tower_id !== null)
  const { id: supporter_id, name, phone_number } = host
  store.supporters.add({
    host_id: other.id,
    supporter_id,
    name,
    phone_number,
    email: null,
    motel_ids: looked.slice(0, 4).map(({ id }) => id),
  })

  for (const post of some(
    activePosts.filter(({ province }) => province === 1),
    6,
  ))
    store.favourites.add({ user_id: guest.id, mo_post_id: post.id })
  for (const visitor of some(guests, 12)) {
    const lead = recordLead(visitor, one(hostPosts), one(Object.values(leadFrom)))!
    Object.assign(lead, { status: one([0, 0, 4, 1]), time_interact: ago(between(0, 200) / 10) })
  }
  for (const [at, visitor] of some(guests, 6).entries()) {
    const post = one(hostPosts)
    const { name, phone_number, id } = visitor
    const note = one(['Cuối tuần này em qua xem được không ạ?', 'Mình cần vào ở từ đầu tháng.', 'Phòng còn trống không chị?'])
    store.reservations.add({
      name,
      phone_number,
      note,
      user_id: id,
      mo_post_id: post.id,
      host_id: host.id,
      status: at < 3 ? 2 : 0,
      created_at: ago(9 - at),
    })
    const district = one([5, 6, 7, 765])
    const { name: district_name, parent: province } = districts.get(district)!
    const wish = {
      province,
      district,
      district_name,
      capacity: 2,
      price: between(20, 45) * 100_000,
      has_wc: true,
      has_air_conditioner: true,
    }
    store.quickRequests.add({
      name,
      phone_number,
      note: 'Cần phòng trong tuần này',
      user_id: id,
      ...wish,
      status: at < 2 ? 2 : 0,
      created_at: ago(8 - at),
    })
    store.violations.add({
      user_id: id,
      mo_post_id: one(activePosts).id,
      reason: 'Thông tin không đúng thực tế',
      description: 'Giá khi gọi cao hơn trong bài đăng',
      status: at < 3 ? 2 : 0,
      created_at: ago(7 - at),
    })
  }

  const letters: [from: Row, to: Row, text: string, posts?: Row[]][] = [
    [guest, host, 'Chào chị, phòng này còn không ạ?', hostPosts.slice(0, 1)],
    [host, guest, 'Còn em nhé, em muốn qua xem hôm nào?'],
    [guest, host, 'Chiều mai khoảng 5 giờ rưỡi em qua được không chị?'],
    [host, guest, 'Được em, tới đầu ngõ gọi chị ra đón.'],
    [renter, host, 'Chị ơi vòi nước nhà tắm bị rỉ ạ.'],
    [host, renter, 'Chị báo thợ rồi, mai 9 giờ họ qua sửa nhé.'],
    [other, admin, 'Bài đăng của tôi bao lâu thì được duyệt ạ?'],
    [admin, other, 'Trong ngày hôm nay anh nhé, bên em đang kiểm tra ảnh.'],
  ]
  letters.forEach(([from, to, content, posts], at) => {
    send(from, to, { content, posts, created_at: ago((letters.length - at) / 24) })
  })

  const notes: [Row, string | null, string, string, number][] = [
    [guest, null, 'Chào mừng bạn đến với Stavira', 'Chọn khu vực bạn muốn ở để xem phòng phù hợp.', 0],
    [host, 'POST_APPROVED_AND_VERIFIED', 'Bài đăng đã được duyệt', hostPosts[0]!.title, hostPosts[0]!.id],
  ]
  for (const [to, type, title, content, value] of notes) {
    store.notifications.add({
      user_id: to.id,
      type,
      title,
      content,
      references_value: String(value),
      unread: true,
    })
  }
  // What the lines above have caused did not all happen just now.
  store.notifications.all().forEach((note, at) => {
    note.created_at = ago(at / 3)
  })
}
