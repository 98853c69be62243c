/*
 * Calls the reading functions of the app's repositories against a running sandbox, once for each
 * of three accounts, and gathers the replies that the app fails to take in. The functions are
 * found by name, get the same set of values and run one after another under the token of the
 * account.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest'
import { LocationFindReq } from '~/data/remote/response_request/search'
import { AccountRepository } from '~/data/repository/account_repository'
import { AddressRepository } from '~/data/repository/address_repository'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { ChatRepository } from '~/data/repository/chat_repository'
import { HomeAppRepository } from '~/data/repository/home_app_repository'
import { ManageRepository } from '~/data/repository/manage_repository'
import { NotificationRepository } from '~/data/repository/notification_repository'
import { ReportRepository } from '~/data/repository/report_repository'
import { RoomPostRepository } from '~/data/repository/room_post_repository'
import { ServiceSellRepository } from '~/data/repository/service_sell_repository'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { WalletRepository } from '~/data/repository/wallet_repository'
import { UserInfo } from '~/utils/user_info'
import { tokenOf } from './engine/session'
import { startSandbox } from './engine/test_server'
import { user } from './seed/people'

const repositories = [
  AccountRepository,
  AddressRepository,
  AdminManageRepository,
  ChatRepository,
  HomeAppRepository,
  ManageRepository,
  NotificationRepository,
  ReportRepository,
  RoomPostRepository,
  ServiceSellRepository,
  UserManageRepository,
  WalletRepository,
]
type Call = (values: Record<string, unknown>) => Promise<unknown>
/**
 * Picked by name: a new function that begins with get or history joins the test by itself, one
 * named otherwise does not.
 */
const reads = repositories.flatMap(repository => Object.entries(repository).filter(([name]) => /^(get|history)/.test(name))) as [
  string,
  Call,
][]

let sandbox: Awaited<ReturnType<typeof startSandbox>>
beforeAll(async () => {
  sandbox = await startSandbox()
  // The address is known only once the sandbox runs, which is after the repositories were
  // imported. They must therefore look these variables up at the time of a call.
  vi.stubEnv('VITE_API_MAIN', `${sandbox.address}/sandbox/main/api/`)
  vi.stubEnv('VITE_API_SECOND', `${sandbox.address}/sandbox/second/api/`)
})
afterAll(() => sandbox.close())

/**
 * One object serves all reads, each taking the names it needs. A read that needs another name has
 * to get it here.
 */
const values = {
  page: 1,
  id: 1,
  userId: 3,
  province: 1,
  district: 1,
  adminDiscoverId: 1,
  year: 2024,
  referralCode: '902000001',
  orderCode: 'DH000001',
  dateFrom: new Date(),
  dateTo: new Date(),
  record: LocationFindReq({ administrativeArea: 'Hà Nội' }),
}

// The third column lists reads that may be refused. null accepts any plain refusal, while an error
// with a cause counts as a fault for everybody.
test.each([
  ['a renter', '0901000002', null],
  ['a host', '0902000001', null],
  ['an administrator, who may read all but these', '0903000001', ['getBoxChat', 'getBankDetail']],
])('the app can read every reply to %s', async (_, phone, refused) => {
  UserInfo.token = tokenOf(user(phone))
  // Faults are collected instead of thrown, so one run names all the reads that fail.
  const faults: string[] = []
  for (const [name, read] of reads) {
    await read(values).catch(({ cause, message }) => {
      if (cause) faults.push(`${name}: ${cause}`)
      else if (refused && !refused.includes(name)) faults.push(`${name}: ${message}`)
    })
  }
  expect(faults).toEqual([])
})
