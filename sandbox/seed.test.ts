/*
 * Starts one sandbox server and asks it, on behalf of each demo account, for the lists written
 * down for that account, expecting at least one row from each. The compact text per account is
 * expanded into single request paths, which are sent in parallel, and the paths that come back
 * without rows are gathered into one array that must be empty. The accounts share the one server
 * and the requests are plain GETs, so the tests don't depend on their order. A change to the seed
 * that leaves one status without rows for an account shows up here under that account's name.
 */
import { afterAll, beforeAll, expect, test } from 'vitest'
import type { Row } from './engine/store'
import { startSandbox } from './engine/test_server'
import { demo } from './seed/demo'

let sandbox: Awaited<ReturnType<typeof startSandbox>>
beforeAll(async () => {
  sandbox = await startSandbox()
})
// The arrow function matters: sandbox is still unset when this line runs and gets its value only
// in beforeAll, so close must be looked up at the end.
afterAll(() => sandbox.close())

/** Lists by account; a slash-separated value stands for one tab each, a leading "2" for the second API. */
const lists: Partial<Record<keyof typeof demo, string>> = {
  seeker: `user/community/mo_post_find_motels?status=0/2/1 user/community/mo_post_roommates?status=0/2/1
    user/community/favorite_mo_posts user/community/e_wallet_histories user/community/request_withdrawals
    user/community/person_chat user/notifications_history`,
  renter: `user/community/contracts?contract_status=0/2/1 2user/community/bills?status=0/1/2 user/community/motels
    user/community/report_problem?status=0/2 user/community/favorite_mo_posts 2user/community/banks
    2user/community/wallet/transactions?type=1/2 user/community/order_service_sells?order_status=0/3/2/1
    user/community/address_additions user/community/person_chat user/notifications_history`,
  host: `user/manage/mo_posts?status=0/2/1 user/manage/motels?is_have_tower=false&has_contract=false/true
    user/manage/motels?status=3 user/manage/towers 2user/manage/contracts?contract_status=0/2/1 user/manage/bills?status=0/1/2
    user/manage/renters?renter_status=0/2 user/manage/report_problem?status=0/2 user/manage/reservation_motel?status=0/2
    user/manage/potential_user?status=0/4/1/2 user/manage/commission_collaborator?status=0/3/2
    user/manage/supporter_manage_towers 2user/community/wallet/transactions?type=1/2 2user/community/banks
    user/community/person_chat user/notifications_history`,
  otherHost: `user/manage/mo_posts?status=2 user/manage/motels?has_contract=false/true 2user/manage/contracts?contract_status=2
    user/manage/bills?status=0/1/2 user/manage/supporter_manage_towers user/community/person_chat user/notifications_history`,
  admin: `admin/mo_posts?status=0/2/1 admin/mo_post_find_motels?status=0/2/1 admin/mo_post_roommates?status=0/2/1
    admin/report_post_violations?status=0/2 admin/find_fast_motels?status=0/2 admin/reservation_motel?status=0/2
    admin/users?is_host=true admin/users?is_rented=true/false admin/users?is_admin=true 2admin/kyc?status=1/3
    admin/referrals admin/renters?is_rented=true/false user/manage/potential_user?status=0/4/1/2
    admin/motels?is_have_tower=false&has_contract=false/true admin/motels?status=3 admin/contracts?contract_status=0/2/1
    admin/bills?status=0/1/2 admin/report_problem?status=0/2 admin/request_withdrawals?status=0/2/1
    admin/commission_collaborator?status=0/3/2 admin/commission_collaborator?status_commission_collaborator=0/2
    admin/order_service_sell?order_status=0/3/2/1 2admin/wallet/transactions?type=1/2 admin/category_service_sells
    2admin/service_sells admin/category_help_post admin/help_post user/community/person_chat user/notifications_history`,
  manager: `user/manage/towers user/manage/motels?is_supporter=true 2user/manage/contracts?contract_status=2
    user/manage/bills?status=0/1/2 user/notifications_history`,
  moderator: 'admin/mo_posts?status=0 user/notifications_history',
  newcomer: 'user/notifications_history',
}

test.each(Object.entries(lists))('every tab of every list of the %s shows something', async (name, text) => {
  // The text wraps over several lines, so it is split on any run of whitespace. No path may
  // therefore contain a space.
  const tabs = text.split(/\s+/).flatMap(list => {
    // The first group is greedy and reaches to the last "=", so only the last parameter can have
    // several values: "motels?is_have_tower=false&has_contract=false/true" gives two tabs, both
    // with is_have_tower=false. Without "=" the group is missing, and the slashes of the path are
    // left alone.
    const [, start = '', values = ''] = /^(.*=)?(.*)$/.exec(list)!
    return start ? values.split('/').map(value => start + value) : [list]
  })
  const as = demo[name as keyof typeof demo].phone
  // A tab with rows yields an empty array and a failing one yields a string. After flat() only the
  // failures remain, so one run names all the empty tabs of the account instead of stopping at the
  // first.
  const empty = await Promise.all(
    tabs.map(async tab => {
      const second = tab.startsWith('2')
      const { data, msg } = await sandbox.ask('GET', second ? tab.slice(1) : tab, { as, base: second ? 'second' : 'main' })
      // Rows are looked for under list_notification first, then directly under data. If neither is
      // there, rows is undefined and the server's msg is added to the failure; an empty list is
      // reported by its path alone.
      const rows: Row[] | undefined = data?.list_notification?.data ?? data?.data
      return rows?.length ? [] : `${tab} ${rows ? '' : msg}`
    }),
  )
  expect(empty.flat()).toEqual([])
})
