/*
 * Plays whole stories against a running sandbox: requests go in as a host, renter, moderator,
 * administrator or guest, and the answers of later requests show what the earlier ones changed.
 * The tests share one sandbox and reach into the same `store` directly, to pick seeded rows or to
 * set up a state that no request would give quickly. What one test leaves behind is there for the
 * next, so those that count something compare with a number taken beforehand or with rows of their
 * own.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import { moment, type Row, store, type Values } from './engine/store'
import { type Sent, startSandbox } from './engine/test_server'
import { demo } from './seed/demo'
import { user } from './seed/people'

let sandbox: Awaited<ReturnType<typeof startSandbox>>
beforeAll(async () => {
  sandbox = await startSandbox()
})
afterAll(() => sandbox.close())

type Who = keyof typeof demo | null
/**
 * `who` names a demo account whose phone number goes along as `as`; null leaves `as` out, which
 * makes the request a guest's. `base` picks the router, as in 'second' for identity checks.
 */
const ask = (who: Who, verb: string, path: string, body?: unknown, base?: Sent['base']) =>
  sandbox.ask(verb, path, { ...(who && { as: demo[who].phone }), body, base })
const get = async (who: Who, path: string, base?: Sent['base']) => (await ask(who, 'GET', path, undefined, base)).data
const idsIn = async (who: Who, path: string) => (await get(who, path)).data.map(({ id }: Row) => id)

test("a building's post: refused, changed, approved, found with its rooms, hidden, and gone", async () => {
  const place = { province: 1, district: 5, wards: 166, address_detail: 'Số 5', images: ['/a.jpg'], type: 4, capacity: 2 }
  const tower = { ...place, tower_name: 'Nhà Nắng', quantity_vehicle_parked: 3 }
  const { data: house } = await ask('host', 'POST', 'user/manage/towers', tower)
  const price = {
    money: 3_000_000,
    deposit: 1_000_000,
    area: 20,
    mo_services: [{ service_name: 'Điện', service_charge: 3500.5 }],
  }
  const rooms: Row[] = []
  for (const motel_name of ['P101', 'P102', 'P103']) {
    const room = { ...place, ...price, motel_name, tower_id: house.id }
    rooms.push((await ask('host', 'POST', 'user/manage/motels', room)).data)
  }
  const motel = rooms.slice(0, 2)
  const written = { ...place, title: 'Nhà Nắng còn hai phòng', tower_id: house.id, motel, status: 2, admin_verified: true }
  // The host claims `status: 2` and `admin_verified: true`, yet the post must come back with 0 and
  // false: approval isn't the author's to give.
  const { data: post } = await ask('host', 'POST', 'user/manage/mo_posts', written)
  expect(post).toMatchObject({ status: 0, admin_verified: false })
  // The search text is the tower's name, "Nhà Nắng", in URL encoding. The search is made as a
  // guest, so it shows what the public can find.
  const found = async () => (await idsIn(null, 'user/community/mo_posts?search=Nh%C3%A0%20N%E1%BA%AFng')).includes(post.id)
  const decide = (status: number) => ask('moderator', 'PUT', `admin/mo_posts/${post.id}`, { status })

  // Status 1 is the moderator's refusal. From there the host can't go to 2 himself, but may set 0,
  // which puts the post back in line for a decision.
  await decide(1)
  expect(await found()).toBe(false)
  expect(await ask('host', 'PUT', `user/manage/mo_posts/update_status/${post.id}`, { status: 2 })).toMatchObject({
    success: false,
  })
  await ask('host', 'PUT', `user/manage/mo_posts/update_status/${post.id}`, { status: 0 })
  // The edit raises the rooms from two to three. The answer also holds `tower_name`, which this
  // test gave to the tower and not to the post.
  const { data: changed } = await ask('host', 'PUT', `user/manage/mo_posts/${post.id}`, { ...post, motel: rooms })
  expect(changed).toMatchObject({ status: 0, tower_name: 'Nhà Nắng' })
  await decide(2)
  expect(await found()).toBe(true)
  // The third name proves that the edit reached the stored post, since P103 wasn't among the rooms
  // it was created with.
  const shown = (await get(null, `user/community/mo_posts/${post.id}`)).motel
  expect(shown.map((room: Row) => room.motel_name)).toEqual(['P101', 'P102', 'P103'])

  // `has_post` is read from the room that joined by the edit. It must turn false once the post is
  // deleted, though nobody touches the room itself.
  const posted = async () => (await get('host', `user/manage/motels/${rooms[2]!.id}`)).has_post
  expect(await posted()).toBe(true)
  await ask('host', 'DELETE', `user/manage/mo_posts/${post.id}`)
  expect(await posted()).toBe(false)
  expect(await ask('host', 'DELETE', `user/manage/towers/${house.id}`)).toMatchObject({ success: true })
})

test('a draft needs a name only, a finished room all that renters ask for', async () => {
  // Status 3 marks a draft. The same short body without it is refused for its missing address, and
  // so is the draft when it is sent back with status 0 and nothing filled in.
  const add = (body: Values) => ask('host', 'POST', 'user/manage/motels', body)
  const { data: draft } = await add({ motel_name: 'P201', status: 3 })
  expect(await idsIn('host', 'user/manage/motels?status=3')).toContain(draft.id)
  expect(await add({ motel_name: 'P202' })).toMatchObject({ success: false, msg: 'Chưa chọn địa chỉ' })
  expect(await ask('host', 'PUT', `user/manage/motels/${draft.id}`, { ...draft, status: 0 })).toMatchObject({ success: false })
})

test("a report on a roommate's post is counted, found by what it says, and worked off", async () => {
  // The post is a seeded one that is already approved, so the `!` relies on the demo data holding
  // at least one.
  const post = store.roommatePosts.first(({ status }) => status === 2)!
  const count = async () => (await get('admin', 'user/badges')).total_quantity_report_violation_post_progressing_admin
  // The seed may hold open reports of its own, so the test compares with this number: one more
  // after the report, the same again after it is worked off.
  const before = await count()
  const report = { mo_post_roommate_id: post.id, reason: 'Lừa đảo', description: 'Đòi chuyển khoản trước khi xem' }
  const { data } = await ask('renter', 'POST', 'user/community/report_post_find_motel_violations', report)
  expect(await count()).toBe(before + 1)
  // Four ways to the same report: the title of the reported post, words from the middle of the
  // description, and the name and number of the account that sent it.
  for (const text of [post.title, 'chuyển khoản', user(demo.renter.phone).name, demo.renter.phone])
    expect(await idsIn('moderator', `admin/report_post_violations?status=0&search=${encodeURIComponent(text)}`)).toContain(
      data.id,
    )
  // Status 2 takes the report out of the count of those in progress.
  await ask('moderator', 'PUT', `admin/report_post_violations/${data.id}`, { status: 2 })
  expect(await count()).toBe(before)
})

test("renters' posts keep their state when they are edited", async () => {
  const path = 'user/community/mo_post_find_motels'
  const wish = { title: '', province: 1, district: 5, wards: 166, money_from: 0, money_to: 2_000_000, type: 0 }
  const { data: post } = await ask('seeker', 'POST', path, wish)
  // Each round sets a state as moderator and then edits as the author with `status: 0` in the
  // body. The edit must change the title and leave 2, then 1, as it was.
  for (const status of [2, 1]) {
    await ask('moderator', 'PUT', `admin/mo_post_find_motels/${post.id}/update_status`, { status })
    const edited = await ask('seeker', 'PUT', `${path}/${post.id}`, { ...post, title: 'Tìm phòng', status: 0 })
    expect(edited.data).toMatchObject({ title: 'Tìm phòng', status })
  }
})

test('an identity check: whole or refused, then waiting, sent back, approved', async () => {
  // Every request claims `kyc_status: 3`, the state of an approved account. The expected 1 after
  // sending shows that the claim is passed over.
  const send = (body: Values) => ask('seeker', 'PUT', 'user/kyc', { kyc_status: 3, ...body }, 'second')
  const card = { cmnd_number: '001', cmnd_front_image_url: '/a.jpg', cmnd_back_image_url: '/b.jpg', user_name: 'Trần Minh Anh' }
  // `card` with an address lacks only the portrait among the fields of the check, so the message
  // names exactly that gap.
  expect(await send({ ...card, permanent_address: 'Hà Nội' })).toMatchObject({ msg: 'Vui lòng chụp ảnh chân dung' })
  const whole = { ...card, permanent_address: 'Hà Nội', face_image: '/c.jpg', name: 'Minh Anh' }
  const { id } = user(demo.seeker.phone)
  const me = async () => (await get('seeker', 'user/badges')).current_user
  await send(whole)
  expect(await me()).toMatchObject({ kyc_status: 1, name: 'Minh Anh' })
  // A second form is refused while the first one waits; after the refusal below, the same form
  // goes through again.
  expect(await send(whole)).toMatchObject({ success: false })
  await ask('admin', 'PUT', `admin/kyc/refuse/${id}`, { reason: 'Ảnh mờ' }, 'second')
  expect(await me()).toMatchObject({ kyc_status: 2, reason: 'Ảnh mờ' })
  await send(whole)
  await ask('admin', 'PUT', `admin/kyc/approve/${id}`, {}, 'second')
  // Approval also clears `reason`, so the old "Ảnh mờ" doesn't stay on a verified account.
  expect(await me()).toMatchObject({ kyc_status: 3, reason: null })
})

test('help posts are read as long as they and their category are shown', async () => {
  const { data: category } = await ask('admin', 'POST', 'admin/category_help_post', { title: 'Ví', is_show: true })
  // `is_show: null` must count as shown, since the post is expected in the list below. Only an
  // explicit false hides, as the category shows later.
  const post = { title: 'Nạp tiền thế nào?', category_help_post_id: category.id, is_show: null }
  await ask('admin', 'POST', 'admin/help_post', post)
  // A post without a category has nothing above it that could hide it, so it remains when the
  // category of the other one is switched off.
  await ask('admin', 'POST', 'admin/help_post', { ...post, title: 'Nạp tiền ở đâu?', category_help_post_id: null })
  const titles = async () =>
    (await get(null, 'user/community/help_post?search=n%E1%BA%A1p%20ti%E1%BB%81n')).data.map(
      ({ HelpPost }: Row) => HelpPost.title,
    )
  // The later post comes first. The search text is "nạp tiền" in small letters and still finds
  // titles that begin with "Nạp".
  expect(await titles()).toEqual(['Nạp tiền ở đâu?', 'Nạp tiền thế nào?'])
  await ask('admin', 'PUT', `admin/category_help_post/${category.id}`, { is_show: false })
  expect(await titles()).toEqual(['Nạp tiền ở đâu?'])
})

/**
 * Steps back in whole days of 86,400,000 ms and keeps the first ten characters of the moment, the
 * date as `YYYY-MM-DD`.
 */
const daysAgo = (days: number) => moment(Date.now() - days * 86_400_000).slice(0, 10)
/**
 * Last year, so that its December lies in the past on whatever day the tests run.
 */
const year = Number(daysAgo(0).slice(0, 4)) - 1
// Both ends of a range count: from 30 days ago to today makes 31 points, from 1200 days ago 1201.
// By months the chart begins in January even if the range starts on 5 March, hence 12 points and
// not 10.
test.each([
  ['a day, by hours', daysAgo(0), daysAgo(0), 'hour', 24],
  ['a month, by days', daysAgo(30), daysAgo(0), 'day', 31],
  ['a year, by months from January', `${year}-03-05`, `${year}-12-31`, 'month', 12],
  ['a thousand days, to their end', daysAgo(1200), daysAgo(0), 'day', 1201],
])('a report of %s', async (_, from, to, type_chart, length) => {
  const report = await get('admin', `admin/report_statistic/orders?date_from=${from}&date_to=${to}`)
  expect(report).toMatchObject({ type_chart })
  expect(report.charts).toHaveLength(length)
  // The points of the chart must add up to the total beside it, so no order is lost or counted
  // twice where one point ends and the next begins.
  const drawn = report.charts.reduce((total: number, point: Row) => total + point.total_order_count, 0)
  expect(drawn).toBe(report.total_order_count)
  // The longest range is expected to reach back past the oldest order, so its sum can be held
  // against the store itself, less the orders with status 1.
  if (from === daysAgo(1200)) expect(drawn).toBe(store.orders.count(({ order_status }) => order_status !== 1))
})

test('rankings hold what happened in their time', async () => {
  const path = (day: string) => `admin/report_statistic/mo_post_badges?date_from=${day}&date_to=${day}`
  const post = store.posts.first(({ status }) => status === 2)!
  expect((await get('admin', path('2020-01-01'))).top_view_mo_post).toEqual([])
  const views = async () =>
    (await get('admin', path(daysAgo(0)))).top_view_mo_post.find((row: Row) => row.mo_post_id === post.id)?.quantity ?? 0
  // Views are kept per day under the date. The test writes 5000 for today, and one reading by a
  // guest makes 5001; so high a number also keeps the post within a ranking that may be cut off.
  post.views[daysAgo(0)] = 5000
  await get(null, `user/community/mo_posts/${post.id}`)
  expect(await views()).toBe(5001)
})

// The seeded host has to have grown over 200 days: some rooms rented then, but fewer than today,
// and fewer rooms overall. A summary that looked at today's state for both dates would give equal
// numbers and fail.
test("a host's rooms are counted as they were on the day asked for", async () => {
  const { total_motel, total_motel_rented } = await get(
    'host',
    `user/summary_motel?date_from=${daysAgo(0)}&date_to=${daysAgo(0)}`,
  )
  const before = await get('host', `user/summary_motel?date_from=${daysAgo(200)}&date_to=${daysAgo(200)}`)
  expect(before.total_motel_rented).toBeGreaterThan(0)
  expect(before.total_motel_rented).toBeLessThan(total_motel_rented)
  expect(total_motel).toBeGreaterThan(before.total_motel)
})

test('a contract has ended when it did, also where its last bill is confirmed later', async () => {
  // Picks an ended contract of the demo host and one of its bills, which is put back to status 1
  // by hand so that the host has something to confirm.
  const ended = store.contracts.first(({ status, host_id }) => status === 1 && host_id === user(demo.host.phone).id)!
  const last = store.bills.first(({ contract_id }) => contract_id === ended.id)!
  const rented = async () =>
    (await get('host', `user/summary_motel?date_from=${daysAgo(1)}&date_to=${daysAgo(1)}`)).total_motel_rented
  // Counted for yesterday, before the bill is touched. Confirming it today must not move the end
  // of the contract to today, which would make the room count as rented yesterday and raise this
  // number by one.
  const before = await rented()
  last.status = 1
  await ask('host', 'PUT', `user/manage/bill_status/${last.id}`, { status: 2 })
  expect([last.status, await rented()]).toEqual([2, before])
})
