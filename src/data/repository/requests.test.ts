/*
 * Checks the exact HTTP request that a repository call turns into: method, back-end, path, query
 * and body. A stub takes the place of `fetch`, writes each request as one line into `sent` and
 * answers with a bare success code, so no server is needed. The table pairs such a line with the
 * call that must produce it, and the last test covers calls that must stop before they reach the
 * network. Paths, parameter names and their order are compared as text, so a change to a
 * repository's key list shows up here.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { filterQuery, MotelPostReq } from '~/data/remote/response_request/search'
import { AccountRepository } from './account_repository'
import { AdminManageRepository } from './admin_manage_repository'
import { ManageRepository } from './manage_repository'
import { ReportRepository } from './report_repository'
import { RoomPostRepository } from './room_post_repository'
import { ServiceSellRepository } from './service_sell_repository'
import { UserManageRepository } from './user_manage_repository'

/**
 * Shared by the stub and the tests, so it is emptied in place before each test; a line left over
 * from the previous row would fail the next one.
 */
const sent: string[] = []
beforeEach(() => {
  sent.length = 0
  // A request without a body would print "undefined", hence the default. The method has none: the
  // client must name it even for GET, or the row would not match.
  vi.stubGlobal('fetch', async (url: string, { method, body = '' }: RequestInit) => {
    // Shortens the address to the back-end's name and the path: GET on
    // `/sandbox/main/api/user/manage/contracts/5` becomes `GET main user/manage/contracts/5`. The
    // trim drops the space that an empty body leaves at the end.
    sent.push(`${method} ${url.replace(/^\/sandbox\/(\w+)\/api\//, '$1 ')} ${body}`.trim())
    return Response.json({ code: 200 })
  })
})

/**
 * Holds the values that are easily lost or mangled on the way. In the expected query `hasBed:
 * false` is absent, while the zero stays as `0.0`, the empty `sortBy` stays as `sort_by=`, and the
 * list travels as encoded JSON.
 */
const filter = MotelPostReq({ hasPet: true, hasBed: false, moneyFrom: 0, moneyTo: 20_000_000, listType: [1, 3], sortBy: '' })
/**
 * Months count from 0, so 2 is March. The hours probe the time zone: written in UTC, 23:00 on the
 * 1st would become the 2nd west of Greenwich, and midnight on the 31st would become the 30th east
 * of it. The rows expect the local day.
 */
const march = { dateFrom: new Date(2024, 2, 1, 23), dateTo: new Date(2024, 2, 31) }

// Each row's first element is both the test's name and the expected line. An absent value is not
// treated alike everywhere: `search: null` vanishes from the towers query, while `phone_number`
// and `user_ids` stay as bare names. Some values come from the repository and not from the caller,
// such as `is_have_tower=true` or the bill's `"status":2`. The login row passes `otp` first and
// still expects `phone_number` first, since the order is the repository's.
test.each<[request: string, call: () => Promise<unknown>]>([
  // Queries
  ['GET main user/manage/towers?page=1', () => ManageRepository.getAllTower({ page: 1, search: null })],
  ['GET main user/manage/towers?search=A+%26+B', () => ManageRepository.getAllTower({ search: 'A & B' })],
  [
    'GET main user/community/mo_posts?page=1&has_pet=true&money_from=0.0&money_to=20000000.0&sort_by=&list_type=%5B1%2C3%5D',
    () => RoomPostRepository.getAllRoomPost({ page: 1, ...filterQuery(filter) }),
  ],
  [
    'GET second admin/wallet/transactions?page=1&type=2&phone_number',
    () => AdminManageRepository.getListTransactions({ page: 1, type: 2 }),
  ],
  ['GET main user/noti_unread?user_ids', () => AccountRepository.getAllNotiUser({ userIds: null })],
  ['GET main user/community/address_additions?page=1', () => ServiceSellRepository.getAllAddressOrder()],
  [
    'GET main user/manage/supporter_manage_motels?page=2&is_have_tower=true&floor_from=0',
    () => ManageRepository.getAllMotelSupport({ page: 2, floorFrom: 0 }),
  ],
  [
    'GET main user/manage/renters?page=1&from_date=01-03-2024',
    () => ManageRepository.getAllRenter({ page: 1, fromDate: march.dateFrom, toDate: null }),
  ],
  [
    'GET main admin/report_statistic/orders?date_from=2024-03-01&date_to=2024-03-31',
    () => ReportRepository.getReportOrder(march),
  ],
  ['GET main user/manage/overview?date_from=2024-03&date_to=2024-03', () => ReportRepository.getOverView(march)],

  // Paths
  [
    'GET main user/community/order_service_sells/SO%201%2F2%3F',
    () => ServiceSellRepository.getOneOrder({ orderCode: 'SO 1/2?' }),
  ],
  ['GET main user/manage/contracts/5', () => ManageRepository.getContract({ id: 5 })],
  [
    'GET second user/manage/contracts?page=1&contract_status=0',
    () => ManageRepository.getAllContract({ page: 1, contractStatus: 0 }),
  ],

  // Bodies
  ['PUT second user/manage/contracts/5 {}', () => ManageRepository.confirmPaymentContract({ id: 5 })],
  ['PUT main user/manage/bill_status/5 {"status":2}', () => ManageRepository.billStatus({ id: 5 })],
  [
    'POST main user/login {"phone_number":"0901","otp":"123456","is_otp":true}',
    () => AccountRepository.login({ otp: '123456', phoneNumber: '0901' }),
  ],
  [
    'PUT main user/community/request_withdrawals/3 {"amount_money":null,"status":1}',
    () => UserManageRepository.updateWithdrawal({ id: 3, status: 1 }),
  ],
  ['DELETE main admin/banners {"list_id_banner":[12]}', () => AdminManageRepository.deleteBanner({ id: 12 })],
])('%s', async (request, call) => {
  // A failure to read the reply does not matter, as the request is recorded by then. A call that
  // fails before sending still fails the test, because `sent` stays empty.
  await call().catch(() => {}) // the reply holds nothing
  // Compares the whole list, so a request sent twice fails as well.
  expect(sent).toEqual([request])
})

test('nothing is sent for a record without an id', async () => {
  await expect(ManageRepository.getAllAdminTowers({ userId: null, page: 1 })).rejects.toThrow('Có lỗi xảy ra')
  await expect(AdminManageRepository.deleteBanner({ id: null })).rejects.toThrow('Có lỗi xảy ra')
  // The rejections alone would not prove this: they could also come after a request had gone out.
  expect(sent).toEqual([])
})
