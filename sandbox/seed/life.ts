/*
 * Gives the demo accounts a shared history: tenancies, money, requests, a manager, favourites,
 * posts, chats and notices. It looks the accounts up by phone, passes their rows to the helpers
 * and then links them to rows that earlier seeding left in the store. Much is found by owner and
 * status with a non-null assertion, so a missing row makes seeding fail at once instead of leaving
 * a list empty. The notices come last, because they point to bills, contracts, problems and posts
 * that must already exist.
 */
import { contractStatus, postStatus, problemStatus } from '~/const/status'
import { send } from '../domain/conversations'
import { roomsOf } from '../domain/managers'
import { type Row, store } from '../engine/store'
import { demo } from './demo'
import { seedMoney } from './money'
import { user } from './people'
import { ago, some } from './random'
import { seedRequests } from './requests'
import { seedTenancy } from './tenancy'

type People = Record<keyof typeof demo, Row>

/** What has gone on between the demo accounts, so that no list of theirs is empty. */
export function seedLife() {
  // Object.fromEntries loses the exact keys, hence the cast. It holds as long as a user exists for
  // each demo phone.
  const people = Object.fromEntries(Object.entries(demo).map(([name, { phone }]) => [name, user(phone)])) as People
  const { seeker, renter, host, otherHost } = people
  // Leaves out the demo accounts by id, which relies on their being the first users added: with
  // eight accounts, guests start at id 9.
  const guests = store.users.all(({ id, is_host, is_admin }) => is_host === false && !is_admin && id > Object.keys(demo).length)

  // Tenancy goes before money, which picks contracts in force and reads who paid them.
  seedTenancy(renter, host, otherHost, guests)
  seedMoney(renter, host, seeker)
  seedRequests(host, guests)
  appoint(host, people.manager)
  appoint(otherHost, people.manager)

  const near = store.posts.all(({ status, province }) => status === postStatus.active && province === 1)
  for (const { id } of [seeker, renter])
    for (const post of some(near, 6)) store.favourites.add({ user_id: id, mo_post_id: post.id, created_at: ago(post.id % 9) })
  // Takes over existing posts instead of adding new ones, one for each status. User 1 gets rows 3,
  // 4 and 5, user 2 gets rows 6, 7 and 8, so the two never collide. The phone number changes along
  // with the owner to keep the contact right. The index must stay below the number of seeded rows,
  // which is 40 in each table.
  for (const { id: user_id, phone_number } of [seeker, renter])
    for (const table of [store.findRoomPosts, store.roommatePosts])
      for (const status of [0, 1, 2]) Object.assign(table.all()[user_id * 3 + status]!, { user_id, phone_number, status })

  talk(people)
  tell(people)
}

/** Gives a manager some rooms of a host's first building. */
function appoint(host: Row, { name, phone_number, email }: Row) {
  // The host must own at least one tower.
  const tower = store.towers.first(({ user_id }) => user_id === host.id)!
  const motel_ids = roomsOf(tower)
    .slice(0, 4)
    .map(({ id }) => id)
  // The manager is recorded by name, phone number and email rather than by user id, so these have
  // to match the manager's own account.
  store.supporters.add({ host_id: host.id, name, phone_number, email, motel_ids })
}

function talk({ seeker, renter, host, otherHost, admin }: People) {
  const posts = store.posts.all(({ user_id, status }) => user_id === host.id && status === postStatus.active)
  // Written in the order of the conversation, oldest first. The slice passes an empty list, not an
  // undefined post, if the host has no active one.
  const letters: [from: Row, to: Row, text: string, posts?: Row[]][] = [
    [seeker, host, 'Chào chị, phòng này còn không ạ?', posts.slice(0, 1)],
    [host, seeker, 'Còn em nhé, em muốn qua xem hôm nào?'],
    [seeker, host, 'Chiều mai khoảng 5 giờ rưỡi em qua được không chị?'],
    [host, seeker, 'Được em, tới đầu ngõ gọi chị ra đón.'],
    [renter, host, 'Chị ơi vòi nước nhà tắm bị rỉ ạ.'],
    [host, renter, 'Chị báo thợ rồi, mai 9 giờ họ qua sửa nhé.'],
    [otherHost, renter, 'Phòng cũ của em vừa sơn lại, em xem hợp đồng mới giúp anh.'],
    [otherHost, admin, 'Bài đăng của tôi bao lâu thì được duyệt ạ?'],
    [admin, otherHost, 'Trong ngày hôm nay anh nhé, bên em đang kiểm tra ảnh.'],
  ]
  letters.forEach(([from, to, content, posts], at) => {
    // Messages are an hour apart: of the nine, the first is 9/24 of a day old and the last 1/24,
    // so replies follow their questions.
    send(from, to, { content, posts, created_at: ago((letters.length - at) / 24) })
  })
}

/** Everybody has some notices, each leading to something that is there; the older ones are read. */
function tell(people: People) {
  const { renter, host, otherHost } = people
  const bill = (status: number) => store.bills.first(row => row.status === status && row.host_id === host.id)!
  const post = (owner: Row) => store.posts.first(({ user_id, status }) => user_id === owner.id && status === postStatus.active)!
  const waiting = store.posts.first(({ status }) => status === postStatus.waiting)!
  const contract = store.contracts.first(({ status, host_id }) => status === contractStatus.unsigned && host_id === otherHost.id)!
  const over = store.contracts.first(({ status, host_id }) => status === contractStatus.ended && host_id === host.id)!
  const problem = store.problems.first(({ status, user_id }) => status === problemStatus.solved && user_id === renter.id)!
  // Each demo account appears at least once, which keeps its list of notices from being empty. The
  // value is the id of the row the notice leads to, so title, content and id are taken from the
  // same row.
  const notes: [to: keyof People, type: string | null, title: string, content: string, value?: number][] = [
    ['seeker', null, 'Chào mừng bạn đến với Stavira', 'Chọn khu vực bạn muốn ở để xem phòng phù hợp.'],
    ['newcomer', null, 'Chào mừng bạn đến với Stavira', 'Bạn là người thuê hay chủ nhà? Hãy chọn loại tài khoản.'],
    ['renter', 'REPORT_PROBLEM_DONE', 'Sự cố đã được xử lý', problem.reason, problem.id],
    ['renter', 'NEW_CONTRACT', 'Bạn có hợp đồng mới', `Từ chủ nhà ${otherHost.name}`, contract.id],
    ['host', 'POST_APPROVED_AND_VERIFIED', 'Bài đăng đã được duyệt', post(host).title, post(host).id],
    ['host', 'BILL_HAS_PAID_WAIT_HOST_CONFIRM', 'Hoá đơn đã được thanh toán', `Tháng ${bill(1).content}`, bill(1).id],
    ['host', 'CONTRACT_EXPIRED_MANAGE', 'Hợp đồng đã hết hạn', `Với ${over.rental_agent}`, over.id],
    ['otherHost', 'POST_APPROVED', 'Bài đăng đã được duyệt', post(otherHost).title, post(otherHost).id],
    ['manager', 'ADD_ROLE_MANAGE_TOWER', 'Bạn được phân quyền quản lý toà nhà', `Bởi ${host.name}`],
    ['admin', 'NEW_MO_POST', 'Bài đăng mới chờ duyệt', waiting.title, waiting.id],
    ['moderator', 'NEW_MO_POST', 'Bài đăng mới chờ duyệt', waiting.title, waiting.id],
  ]
  for (const [to, type, title, content, value = ''] of notes)
    store.notifications.add({ user_id: people[to].id, type, title, content, references_value: String(value) })
  // Redates the notices of all users, not just those added above, by their place in the user's
  // list: the first is 0.1 days old, the second 0.8, the fifth 2.9. The first four stay unread.
  for (const { id } of store.users.all())
    for (const [at, note] of store.notifications.all(({ user_id }) => user_id === id).entries())
      Object.assign(note, { created_at: ago(0.1 + at * 0.7), unread: at < 4 })
}
