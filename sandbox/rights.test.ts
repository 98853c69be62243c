/*
 * Checks who may see and change what: administrators with single rights, hosts, and managers of
 * another's rooms. The tests reach into the store to set up roles and to find fitting rows, then
 * send requests as one of the accounts and judge the replies. They share one sandbox and what they
 * write stays, so each looks up or makes the rows it needs, and hold is called anew before a test
 * relies on the rights of the limited administrator.
 */
import { afterAll, beforeAll, describe, expect, test } from 'vitest'
import { newAccount } from './domain/account'
import { type Row, store } from './engine/store'
import { startSandbox } from './engine/test_server'
import { user } from './seed/people'

let sandbox: Awaited<ReturnType<typeof startSandbox>>
/**
 * sandbox is set only in beforeAll, so this passes the call on at the time it is made instead of
 * taking the method now.
 */
const ask: typeof sandbox.ask = (...sent) => sandbox.ask(...sent)
beforeAll(async () => {
  sandbox = await startSandbox()
})
afterAll(() => sandbox.close())

const [seeker, renter, host, other, admin, limited] = [
  '0901000001',
  '0901000002',
  '0902000001',
  '0902000002',
  '0903000001',
  '0903000002',
]
/**
 * Puts a fresh role in place of the old one, so rights from an earlier call do not add up.
 * hold('a', 'b') leaves the account with exactly a and b.
 */
function hold(...rights: string[]) {
  const role = store.roles.add(Object.fromEntries(rights.map(right => [right, true])))
  user(limited).system_permission_id = role.id
}

/**
 * Split at any white space, line breaks included. The order matters: the expected paths in the
 * table below must follow it, because the comparison of the two lists is ordered.
 */
const lists = `mo_posts mo_post_roommates users users/1 system_permissions contracts bills renters referrals request_withdrawals
  banners commission_collaborator reservation_motel report_post_violations find_fast_motels report_statistic/commission_admin
  report_statistic/bills motels person_chat/3 order_service_sell help_post get-all-tower/3`.split(/\s+/)
test.each([
  ['manage_mo_post', 'mo_posts mo_post_roommates report_post_violations'],
  ['manage_collaborator', 'users/1 referrals request_withdrawals commission_collaborator report_statistic/commission_admin'],
  ['manage_contract', 'contracts renters get-all-tower/3'],
  ['manage_user', 'users users/1 system_permissions'],
  ['manage_order_service_sell', 'users/1 order_service_sell'],
  ['manage_message', 'users person_chat/3'],
  [
    'manage_report_statistic',
    'renters reservation_motel report_post_violations report_statistic/commission_admin report_statistic/bills get-all-tower/3',
  ],
])('the right "%s" opens what its menu shows, and nothing else', async (right, opened) => {
  hold(right)
  // Promise.all keeps the order of the requests, so the reply at an index belongs to the path at
  // the same index.
  const replies = await Promise.all(lists.map(path => ask('GET', `admin/${path}`, { as: limited })))
  expect(lists.filter((_, at) => replies[at].success)).toEqual(opened.split(' '))
  // Asked for hosts only, the list of users opens to every right in the table, even to those for
  // which the plain list stays shut.
  expect((await ask('GET', 'admin/users?is_host=true', { as: limited })).success).toBe(true)
})

test.each(['contracts', 'motels', 'reservation_motel', 'renters', 'get-all-tower'])(
  "an administrator's own id means everybody's %s, a host's only theirs",
  async path => {
    // The administrator asks each time; only the id in the question changes. get-all-tower takes
    // it in the path, the others as user_id.
    const total = async (phone: string) => {
      const { id } = user(phone)
      const query = path === 'get-all-tower' ? `${path}/${id}?` : `${path}?user_id=${id}`
      return (await ask('GET', `admin/${query}`, { as: admin })).data.total
    }
    // The three totals belong together: the host has some, the administrator's id yields more than
    // that one host's, and an account without any gets zero rather than falling back to
    // everybody's.
    expect(await total(host)).toBeGreaterThan(0)
    expect(await total(admin)).toBeGreaterThan(await total(host))
    expect(await total(seeker)).toBe(0)
  },
)

test('who handles bills finds the contracts to write them for, of every host', async () => {
  const found = async (right: string) => {
    hold(right)
    return (await ask('GET', 'user/manage/contracts?contract_status=2', { as: limited, base: 'second' })).data.total
  }
  // The reply without the right still carries a total, so the missing right shows as an empty list
  // and not as a refusal.
  expect(await found('manage_message')).toBe(0)
  expect(await found('manage_bill')).toBeGreaterThan(0)
})

test('whoever writes roles gives no right that they lack, least of all to themselves', async () => {
  hold('able_decentralization', 'manage_bill')
  // Read after hold, which has just given the account a new role.
  const own = user(limited).system_permission_id
  const stronger = store.roles.add({ name: 'Mạnh hơn', manage_wallet: true })
  const send = async (verb: string, path: string, body: object) =>
    (await ask(verb, `admin/system-permissions${path}`, { as: limited, base: 'second', body })).success
  // Only the first role stays within the sender's own rights. The last request would merely take a
  // right away, yet it is refused too, since the role it touches holds more than the sender's.
  expect(await send('POST', '', { name: 'Hoá đơn', manage_bill: true })).toBe(true)
  expect(await send('POST', '', { name: 'Ví', manage_wallet: true })).toBe(false)
  expect(await send('PUT', `/${own}`, { manage_wallet: true })).toBe(false)
  expect(await send('PUT', `/${stronger.id}`, { manage_wallet: false })).toBe(false)
})

describe('what others still need is not deleted', () => {
  // The status tells the cases apart: 0 is a contract not yet signed, 2 the one with an open bill.
  // The seeded data must hold both for the host, otherwise the lookup yields nothing and the test
  // breaks off.
  const contractOf = (phone: string, wanted: number) =>
    store.contracts.first(({ host_id, status }) => host_id === user(phone).id && status === wanted)!
  // The paths are functions because the table is built before beforeAll has run; the rows are
  // looked up only within the test.
  test.each<[what: string, path: () => string, msg: string]>([
    ['a host with rooms', () => `admin/users/${user(host).id}`, 'Tài khoản đang có phòng cho thuê'],
    ['a renter with a contract', () => `admin/users/${user(renter).id}`, 'Tài khoản đang có hợp đồng chưa kết thúc'],
    [
      'a collaborator who waits for money',
      () => `admin/users/${user(seeker).id}`,
      'Tài khoản đang có yêu cầu rút tiền chưa xử lý',
    ],
    ['a room with an unsigned contract', () => `user/manage/motels/${contractOf(host, 0).motel_id}`, 'không thể xoá'],
    ['a contract with an open bill', () => `user/manage/contracts/${contractOf(host, 2).id}`, 'hoá đơn chưa thanh toán'],
    ['a renter with an unsigned contract', () => `user/manage/renters/${contractOf(host, 0).renter_ids[0]}`, 'chấm dứt hợp đồng'],
  ])('%s', async (_, path, msg) => {
    // Sent by the full administrator, so that the refusal stems from what still hangs on the row
    // and not from a lack of rights.
    const reply = await ask('DELETE', path(), { as: admin })
    expect(reply).toMatchObject({ success: false, msg: expect.stringContaining(msg) })
  })
})

test('a deleted account stays readable where others name it', async () => {
  const gone = store.users.add({ ...newAccount('0977000111', 'Bùi An'), session_key: 'known' })
  // Written before the deletion, so that there is a conversation which names the account
  // afterwards.
  await ask('POST', `user/community/person_chat/${gone.id}/messages`, { as: seeker, body: { content: 'Chào bạn' } })
  // The new account has neither rooms, contracts nor a withdrawal, so nothing stands against
  // deleting it.
  expect(await ask('DELETE', `admin/users/${gone.id}`, { as: admin })).toMatchObject({ success: true })
  const box = (await ask('GET', 'user/community/person_chat', { as: seeker })).data.data[0]
  expect(box).toMatchObject({ last_mess: 'Chào bạn', to_user: { name: gone.name } })
  const path = `user/community/person_chat/${gone.id}/messages`
  expect(await ask('GET', path, { as: seeker })).toMatchObject({ success: true, to_user: { name: gone.name } })
  // Reading goes on, but nothing more can be sent to the deleted account.
  expect(await ask('POST', path, { as: seeker, body: { content: 'Alo' } })).toMatchObject({ success: false })
})

test('nobody decides about an administrator who may do more', async () => {
  hold('manage_user')
  const change = (verb: string, phone: string, body?: object) => ask(verb, `admin/users/${user(phone).id}`, { as: limited, body })
  const refused = { success: false, msg: 'Bạn không thể thay đổi quản trị viên có nhiều quyền hơn mình' }
  expect(await change('PUT', admin, { status: 0 })).toMatchObject(refused)
  expect(await change('DELETE', admin)).toMatchObject(refused)
  // Raising somebody to administrator meets the same refusal as touching a stronger one. The next
  // request shows that is_admin alone is to blame: with null in its place the change goes through.
  expect(await change('PUT', seeker, { is_admin: true })).toMatchObject(refused)
  expect(await change('PUT', seeker, { status: 2, is_admin: null })).toMatchObject({ success: true })
})

test('a manager runs the rooms given to him, and no others', async () => {
  const own = (row: Row) => row.user_id === user(other).id
  // A room with neither manager nor contract, so that the lists checked below hold nothing but
  // what this test adds.
  const isFree = ({ id }: Row) =>
    !store.supporters.first(({ motel_ids }) => motel_ids.includes(id)) &&
    !store.contracts.first(({ motel_id }) => motel_id === id)
  const room = store.motels.first(row => own(row) && row.tower_id && isFree(row))!
  const rooms = async () =>
    (await ask('GET', `user/manage/motels?tower_id=${room.tower_id}`, { as: seeker })).data.data.map(({ id }: Row) => id)
  // Empty at first, which proves that the room seen later comes from the grant.
  expect(await rooms()).toEqual([])
  const towers = [{ id: room.tower_id, motel: [{ id: room.id }] }]
  const manager = { name: 'Minh Anh', phone_number: seeker, towers }
  expect(await ask('POST', 'user/manage/supporter_manage_towers', { as: other, body: manager })).toMatchObject({ success: true })
  // The question names the whole tower, but the answer holds just the one room that was handed
  // over.
  expect(await rooms()).toEqual([room.id])

  const people = [{ name: 'Lê Hoàng Nam', phone_number: renter, is_represent: true }]
  const period = { rent_from: '2024-03-01', rent_to: '2025-03-01', pay_start: '2024-03-01', payment_space: 1, images: ['a'] }
  const terms = { ...period, motel_id: room.id, list_renter: people, money: 3_000_000, deposit_money: 0 }
  const { data: contract } = await ask('POST', 'user/manage/contracts', { as: seeker, body: terms })
  // Though the manager writes the contract, it belongs to the owner of the room, and so does the
  // renter it creates.
  expect(contract).toMatchObject({ host: { phone_number: other }, list_renter: [{ host_id: user(other).id }] })
  const listed = await ask('GET', 'user/manage/contracts?contract_status=0', { as: seeker, base: 'second' })
  expect(listed.data.data).toMatchObject([{ id: contract.id }])

  const sent = (verb: string, path: string, body?: object) => ask(verb, `user/manage/${path}`, { as: seeker, body })
  expect(await sent('PUT', `motels/${room.id}`, { capacity: 3 })).toMatchObject({ data: { capacity: 3 } })
  expect(await sent('DELETE', `motels/${room.id}`)).toMatchObject({ success: false })
  // A room of the same owner that was not handed over: working for a host does not open the rest
  // of the host's rooms.
  const foreign = store.motels.first(row => own(row) && row.id !== room.id)!
  expect(await sent('PUT', `motels/${foreign.id}`, { capacity: 3 })).toMatchObject({ success: false })
  // The terms are those that passed above, so only the room can be the reason for the refusal.
  expect(await sent('POST', 'contracts', { ...terms, motel_id: foreign.id })).toMatchObject({ success: false })
  // Somebody who rents another room of the same owner. The manager may not draw them into a
  // contract by naming their id.
  const stranger = store.renters.first(row => row.host_id === user(other).id && row.motel_id !== room.id)!
  const withStranger = { list_renter: [...contract.list_renter, { id: stranger.id }] }
  expect(await sent('PUT', `contracts/${contract.id}`, withStranger)).toMatchObject({ success: false })
})

test('nobody takes over the contracts that bear another number', async () => {
  const body = { phone_number: '0977000333' }
  expect(await ask('PUT', 'user/profile/phone_number', { as: seeker, body })).toMatchObject({ success: false })
})

test("a renter whom an administrator writes down is the host's; a room that is taken back stays empty", async () => {
  const room = store.motels.first(row => row.user_id === user(host).id && row.status === 0)!
  const planned = {
    name: 'Bùi An',
    phone_number: '0977000222',
    tower_id: room.tower_id,
    motel_id: room.id,
    motel_name: room.motel_name,
  }
  const { data: made } = await ask('POST', 'user/manage/renters', { as: admin, body: planned })
  const path = `user/manage/renters/${made.id}`
  // The host can read the renter although the administrator wrote it, so the row went to the owner
  // of the room.
  expect((await ask('GET', path, { as: host })).data).toMatchObject({ motel: { id: room.id } })
  // Everything is sent back as received but for three nulls, and null means two things here: the
  // name keeps its old value, while the room and its name are cleared.
  const emptied = { ...made, name: null, motel_id: null, motel_name: null }
  expect((await ask('PUT', path, { as: host, body: emptied })).data).toMatchObject({
    name: 'Bùi An',
    motel: null,
    motel_name: null,
  })
})
