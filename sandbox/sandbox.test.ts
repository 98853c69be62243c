/*
 * Tries the sandbox from outside, by ordinary requests, raw sockets and live connections, and
 * looks into its store where a reply alone would not prove enough. First come requests that must
 * be refused without a trace, then search and paging, pictures, logging in with a code, and one
 * chain of events from guest to host. All tests share one sandbox, and rows changed by one stay
 * for the next. What goes to the console is caught instead of printed, because the login test
 * reads its code there.
 */
import { once } from 'node:events'
import { connect } from 'node:net'
import { io } from 'socket.io-client'
import { afterAll, beforeAll, describe, expect, test, vi } from 'vitest'
import { readCode } from './engine/codes'
import { tokenOf } from './engine/session'
import { type Row, store } from './engine/store'
import { type Sent, startSandbox } from './engine/test_server'
import { user } from './seed/people'

let sandbox: Awaited<ReturnType<typeof startSandbox>>
/**
 * Set before the sandbox starts, so that no output is missed. The recorded calls are the only
 * place where the test finds the code.
 */
const terminal = vi.spyOn(console, 'log').mockImplementation(() => {})
beforeAll(async () => {
  sandbox = await startSandbox()
})
afterAll(() => sandbox.close())

const guest = '0901000001'
const host = '0902000001'
const other = '0902000002'

const ask: typeof sandbox.ask = (...sent) => sandbox.ask(...sent)
/**
 * name is the form field. The file claims to be a JPEG whatever its bytes are, so a refusal has to
 * come from the content or the size.
 */
const file = (name: string, bytes: BlobPart) => {
  const form = new FormData()
  form.append(name, new File([bytes], 'room.jpg', { type: 'image/jpeg' }))
  return form
}
/**
 * One string for the content of all tables; comparing two of them reveals any change, even in a
 * table that has nothing to do with the request.
 */
const everything = () => JSON.stringify(Object.values(store).map(table => table.all()))

describe('refuses and changes nothing', () => {
  const postOf = (phone: string) => store.posts.first((post: Row) => post.user_id === user(phone).id)!.id
  // Paths and requests that need the store are functions: the table is built before the sandbox
  // starts. It also means that the large upload, 11 << 20 or 11,534,336 bytes, is built only for
  // its own case.
  test.each<[what: string, verb: string, path: string | (() => string), sent: () => Sent, msg: string]>([
    [
      'a malformed body',
      'POST',
      'user/community/find_fast_motels',
      () => ({ body: '{"name": "An' }),
      'Dữ liệu gửi lên không hợp lệ',
    ],
    ['a value of a wrong kind', 'PUT', 'user/profile', () => ({ as: guest, body: { name: 7 } }), 'Họ tên không hợp lệ'],
    [
      'a list that is none',
      'POST',
      'user/manage/towers',
      () => ({ as: host, body: { tower_name: 'A', furniture: [null] } }),
      'Dữ liệu "furniture" không hợp lệ',
    ],
    ['a path that cannot be read', 'GET', 'user/%E0%A4%A', () => ({}), 'Đường dẫn không hợp lệ'],
    ['an unknown path', 'GET', 'user/nothing', () => ({}), 'Đường dẫn không tồn tại'],
    [
      'a wrong token',
      'GET',
      'user/badges',
      () => ({ token: `${tokenOf(user(guest))}x` }),
      'Phiên đăng nhập không hợp lệ, mời đăng nhập lại',
    ],
    [
      "another host's post",
      'DELETE',
      () => `user/manage/mo_posts/${postOf(other)}`,
      () => ({ as: host }),
      'Bạn không có quyền thực hiện thao tác này',
    ],
    [
      'who is no administrator',
      'PUT',
      'admin/mo_posts/1',
      () => ({ as: host, body: { status: 2 } }),
      'Bạn không có quyền truy cập chức năng này',
    ],
    [
      'a role without the right',
      'GET',
      'admin/banners',
      () => ({ as: '0903000002' }),
      'Bạn không có quyền truy cập chức năng này',
    ],
    [
      'a host approving their own post',
      'PUT',
      () => `user/manage/mo_posts/update_status/${postOf(host)}`,
      () => ({ as: host, body: { status: 2 } }),
      'Bài đăng cần được quản trị viên duyệt',
    ],
    [
      'a text that calls itself a picture',
      'POST',
      'user/images',
      () => ({ as: host, body: file('image', 'hello') }),
      'Ảnh không đúng định dạng',
    ],
    [
      'a picture over the limit',
      'POST',
      'user/images',
      () => ({ as: host, body: file('image', new Uint8Array(11 << 20)) }),
      'Ảnh vượt quá 10 MB',
    ],
    ['an upload without a file', 'POST', 'user/images', () => ({ as: host, body: { type: 'X' } }), 'Ảnh chưa được gửi lên'],
  ])(
    '%s',
    async (_, verb, path, sent, msg) => {
      // Taken before the request and compared after it, so a handler that writes first and refuses
      // later fails here although its reply is right.
      const before = everything()
      expect(await ask(verb, typeof path === 'string' ? path : path(), sent())).toMatchObject({ success: false, msg })
      expect(everything()).toBe(before)
    },
    20_000,
  )
})

/**
 * Multiplying by order turns the test round for falling lists: 5, 3, 3 with -1 gives 2 and 0, both
 * allowed. Equal neighbours pass, an empty list passes, and a date that cannot be parsed fails,
 * since NaN >= 0 is false.
 */
const isSorted = (values: number[], order: 1 | -1) =>
  values.every((value, at) => at === 0 || (value - values[at - 1]!) * order >= 0)
/**
 * A post for a tower has its prices on the rooms in motel, and the lowest counts; any other post
 * carries its own.
 */
const cheapest = (post: Row) => Math.min(...(post.tower_id ? post.motel : [post]).map(({ money }: Row) => money))

// Some cases pin down what a filter leaves alone: has_sofa=false still lets posts with a sofa
// through, and an empty list of types means all types. For the price range only the upper end is
// checked, as cheapest says nothing about the dearer rooms of a tower. Words typed without accents
// must find the accented district.
test.each<[query: string, holds: (posts: Row[]) => boolean]>([
  ['province=1&district=5', posts => posts.every(({ district }) => district === 5)],
  [
    'has_pet=true&has_wc=true&has_sofa=false',
    posts => posts.every(post => post.has_pet && post.has_wc) && posts.some(post => post.has_sofa),
  ],
  ['list_type=%5B1%2C3%5D', posts => posts.every(({ type }) => type === 1 || type === 3)],
  ['list_type=%5B%5D&sort_by=', posts => new Set(posts.map(({ type }) => type)).size > 2],
  ['money_from=2000000.0&money_to=3000000.0', posts => posts.every(post => cheapest(post) <= 3_000_000)],
  ['search=cau%20giay%20mini', posts => posts.every(post => post.district_name.includes('Cầu Giấy') && /mini/i.test(post.title))],
  ['search=Qu%E1%BA%ADn%207', posts => posts.every(post => post.district_name === 'Quận 7')],
  ['sort_by=money&descending=true', posts => isSorted(posts.map(cheapest), -1)],
  ['sort_by=money&descending=false', posts => isSorted(posts.map(cheapest), 1)],
  [
    'sort_by=updated_at',
    posts =>
      isSorted(
        posts.map(post => Date.parse(post.updated_at)),
        -1,
      ),
  ],
  [`phone_number=${host}`, posts => posts.every(post => post.host.phone_number === host)],
])('the search answers %s', async (query, holds) => {
  const { data } = await ask('GET', `user/community/mo_posts?page=1&${query}`)
  // Needed because every is true for an empty list: without it a search that finds nothing would
  // pass.
  expect(data.total).toBeGreaterThan(1)
  expect(holds(data.data)).toBe(true)
})

test('a search with the whole range of prices leaves out none, however dear', async () => {
  const total = async (query = '') => (await ask('GET', `user/community/mo_posts?page=1${query}`)).data.total
  // Lifts one post above the upper end of the range, which must then count as no limit. It has to
  // be a post without a tower, whose price stands on the post itself. The new price stays for the
  // tests that follow.
  store.posts.first(({ status, tower_id }) => status === 2 && !tower_id)!.money = 25_000_000
  expect(await total('&money_from=0.0&money_to=20000000.0')).toBe(await total())
})

test('pages follow each other without gaps and end', async () => {
  // A set drops repeats, so its size equals the total only if no post was skipped and none came
  // twice in another's place.
  const seen = new Set<number>()
  let total = 0
  for (let page = 1, more = true; more; page++) {
    const { data } = await ask('GET', `user/community/mo_posts?page=${page}`)
    for (const { id } of data.data) seen.add(id)
    more = data.next_page_url !== null
    total = data.total
  }
  expect(seen.size).toBe(total)
})

test.each(['layouts.0.list.0.images.0', 'banners.0.image_url', 'admin_discovers.0.image', 'layouts.0.list.0.host.avatar_image'])(
  'the home content has a picture at %s',
  async path => {
    const { data } = await ask('GET', 'user/community/home_app')
    // Walks the reply key by key; a 0 in the path picks the first element of a list. A missing
    // step throws and fails the test.
    const address = path.split('.').reduce((value, key) => value[key], data)
    const picture = await fetch(`${address}?reduce_file=true`)
    expect(picture.headers.get('content-type')).toBe('image/jpeg')
    expect((await picture.arrayBuffer()).byteLength).toBeGreaterThan(1000)
  },
)

test('an address that cannot be read ends nothing', async () => {
  for (const line of ['GET http://[ HTTP/1.1', 'GET //[/ HTTP/1.1', 'OPTIONS * HTTP/1.1']) {
    // Written to a bare socket, since fetch would not send such request lines. Each gets a new
    // connection, so the second and third also show that the server outlived the one before.
    const socket = connect(Number(new URL(sandbox.address).port), '127.0.0.1')
    socket.write(`${line}\r\nHost: localhost\r\nConnection: close\r\n\r\n`)
    const [reply] = await once(socket, 'data')
    expect(String(reply)).toMatch(/^HTTP\/1.1 404/)
  }
})

test('registers and logs in with one code, which the terminal alone tells', async () => {
  const phone = '0977123456'
  const sent = await ask('POST', 'user/send_otp', { body: { phone_number: phone } })
  // Searches all that has been logged so far for the code sent to this number.
  const otp = readCode(terminal.mock.calls.flat().join('\n'), phone)!
  expect(JSON.stringify(sent)).not.toContain(otp)
  // Guards against the rare case that the true code is the one meant to be wrong.
  const wrong = otp === '000000' ? '111111' : '000000'
  expect((await ask('POST', 'user/register', { body: { name: 'An', phone_number: phone, otp: wrong } })).success).toBe(false)
  // The failed attempt has not used up the code, and neither does registering, as the login below
  // takes it again. is_admin is sent along on purpose: the account must come out without it.
  expect((await ask('POST', 'user/register', { body: { name: 'An', phone_number: phone, otp, is_admin: true } })).success).toBe(
    true,
  )
  const { data } = await ask('POST', 'user/login', { body: { phone_number: phone, otp, is_otp: true } })
  expect(data.user).toMatchObject({ name: 'An', is_host: null, is_admin: false })
  // The same request without is_otp must fail.
  expect((await ask('POST', 'user/login', { body: { phone_number: phone, otp } })).success).toBe(false)
  expect((await ask('GET', 'user/badges', { token: data.token })).data.current_user.phone_number).toBe(phone)
})

test('what one does reaches the other: lead, notification, badge, live message and push', async () => {
  // Covers the connect of node:net within this test. forceNew gives every client a connection of
  // its own instead of a shared one.
  const connect = (path: string, auth: object) => io(sandbox.address + path, { transports: ['websocket'], auth, forceNew: true })
  const sockets = [
    connect('/', { token: tokenOf(user(host)) }),
    connect('/', { token: tokenOf(user(other)) }),
    connect('/push', { device_token: 'phone of the host' }),
  ] as const
  // The number is the index in sockets: 0 the host, 1 another host, 2 the host's phone. Listening
  // starts before the connections stand, so no early event is lost.
  const heard: [number, string, any][] = []
  for (const [at, socket] of sockets.entries()) socket.onAny((event, data) => heard.push([at, event, data]))
  await Promise.all(sockets.map(socket => new Promise<void>(resolve => socket.on('connect', resolve))))
  await ask('POST', 'device_token_user', { as: host, body: { device_token: 'phone of the host' } })

  const unread = async () => (await ask('GET', 'user/badges', { as: host })).data
  // Counted before anything is sent; the checks at the end compare with it, because the host may
  // already have unread items.
  const before = await unread()
  const post = store.posts.first(({ user_id, status }) => user_id === user(host).id && status === 2)!
  // host_id and status are false on purpose. The reply must name the owner of the post and status
  // 0 instead.
  const reservation = { mo_post_id: post.id, host_id: 1, status: 2, name: 'Minh Anh', phone_number: guest }
  const { data } = await ask('POST', 'user/community/reservation_motel', { as: guest, body: reservation })
  expect(data).toMatchObject({ host_id: post.user_id, status: 0 })
  await ask('POST', `user/community/person_chat/${user(host).id}/messages`, {
    as: guest,
    body: { id: 'a', content: 'Chào chị', images: null },
  })

  // Events arrive after the replies, so the check is repeated until there are four.
  await vi.waitFor(() => expect(heard.length).toBe(4))
  const ids = `${user(guest).id}:${user(host).id}`
  // Sorted, because the order between connections is not fixed. No entry starts with 1: the other
  // host hears nothing of it.
  expect(heard.map(([at, event]) => `${at} ${event}`).sort()).toEqual([
    `0 chat:message_from_user_to_user:${ids}`,
    `0 chat:message_list_person:${user(host).id}`,
    '2 message',
    '2 message',
  ])
  // The reservation was made before the message, so its push comes first. The id arrives as text.
  expect(heard.find(([at]) => at === 2)![2]).toMatchObject({
    data: { type: 'NEW_RESERVATION', references_value: String(data.id) },
  })
  const after = await unread()
  expect(after.notification_unread).toBeGreaterThan(before.notification_unread)
  expect(after.total_reservation_motel_not_consult).toBe(before.total_reservation_motel_not_consult + 1)
  for (const socket of sockets) socket.close()
})
