/*
 * Records what guests did about posts: leads, reservations, quick requests and reports of
 * violations. It reads active posts, contracts and roommate posts from the store, so these have to
 * be seeded before it runs. Both loops go from the oldest moment to the newest, and odd rounds
 * turn to the given host so that his lists are well filled.
 */
import { contractStatus, postStatus } from '~/const/status'
import { leadFrom, recordLead } from '../domain/leads'
import { contractsOf } from '../domain/tenancy'
import { type Row, store } from '../engine/store'
import { anyCity, placeIn } from './places'
import { ages, ago, between, one, some } from './random'

const wishes = [
  'Cuối tuần này em qua xem được không ạ?',
  'Mình cần vào ở từ đầu tháng.',
  'Phòng còn trống không chị?',
  'Cho mình giữ phòng đến thứ Bảy nhé.',
]
const faults = [
  ['Thông tin không đúng thực tế', 'Giá khi gọi cao hơn trong bài đăng'],
  ['Không liên lạc được', 'Gọi ba lần trong ngày đều không ai nghe máy'],
  ['Ảnh không đúng phòng', 'Phòng thật nhỏ hơn nhiều và không có cửa sổ'],
] as const

/** What guests have asked of hosts and administrators in the past year. The newest still waits. */
export function seedRequests(host: Row, guests: Row[]) {
  const posts = store.posts.all(({ status }) => status === postStatus.active)
  const hosted = posts.filter(({ user_id }) => user_id === host.id)

  // Drawn without repeats, so a guest visits once at most; the second loop may pick the same guest
  // again.
  const visitors = some(guests, 40)
  for (const [at, age] of ages(visitors.length).entries()) {
    const [visitor, time] = [visitors[at]!, ago(age)]
    const lease = contractsOf(visitor).find(({ status }) => status === contractStatus.inForce)
    // A guest with a contract in force looks at posts of the landlord. The list must not be empty,
    // or one gives undefined and reading post.id fails.
    const theirs = lease ? posts.filter(({ user_id }) => user_id === lease.host_id) : at % 2 ? hosted : posts
    const [post, from] = [one(theirs), one(Object.values(leadFrom))]
    const lead = recordLead(visitor, post, from, time)
    if (from === leadFrom.favourite) store.favourites.add({ user_id: visitor.id, mo_post_id: post.id, created_at: time })
    // Halving the index gives both odd and even rounds each status: rounds 0 and 1 get 0, rounds 2
    // and 3 get 4, rounds 4 and 5 get 1.
    if (lead) Object.assign(lead, { status: lease ? 2 : [0, 4, 1][Math.floor(at / 2) % 3], updated_at: time })
  }

  const count = 24
  for (const [at, age] of ages(count).entries()) {
    const { id: user_id, name, phone_number } = one(guests)
    // Rounds 0 to 17 are settled with 2, and the six newest stay at 0.
    const sent = { user_id, name, phone_number, status: at < count - 6 ? 2 : 0, created_at: ago(age) }
    const post = at % 2 ? one(hosted) : one(posts)
    store.reservations.add({ ...sent, note: one(wishes), mo_post_id: post.id, host_id: post.user_id })
    store.quickRequests.add({
      ...sent,
      ...placeIn(anyCity()).address,
      address_detail: null,
      note: 'Cần phòng trong tuần này',
      capacity: between(1, 4),
      price: between(20, 45) * 100_000,
      has_wc: true,
      has_air_conditioner: true,
    })
    // Reports come from even rounds, twelve in all.
    if (at % 2) continue
    const [reason, description] = one(faults)
    const { name: _, phone_number: __, ...report } = sent
    // Rounds 0, 6, 12 and 18 report a roommate post, the other eight a room.
    const reported =
      at % 6
        ? { mo_post_id: one(posts).id }
        : { mo_post_roommate_id: one(store.roommatePosts.all(({ status }) => status === postStatus.active)).id }
    store.violations.add({ ...report, ...reported, reason, description })
  }
}
