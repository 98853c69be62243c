/*
 * Lets administrators list, edit and remove accounts, decide identity checks, follow referrals and
 * send news. Each route names the rights that open it, and the lists go through the same path:
 * pick rows from the store, then let `page` cut them and shape each one. Changes to other
 * administrators are checked once more against the caller's own rights, and an account is removed
 * only when nothing open hangs on it.
 */
import {
  accountStatus,
  billStatus,
  commissionStatus,
  contractStatus,
  kycStatus,
  orderStatus,
  payoutStatus,
  withdrawalStatus,
} from '~/const/status'
import { accept, fields, need } from '../engine/fields'
import { notify } from '../engine/live'
import { refuse } from '../engine/refusal'
import { main, page, second } from '../engine/router'
import { admin, mayHandle } from '../engine/session'
import { type Row, store } from '../engine/store'
import { matcher } from './listing'
import { account, person } from './people'
import { needRightsOf } from './roles'
import { contractsOf } from './tenancy'

/** Accounts, identity checks and news, as administrators handle them. */

const people = admin(...store.users.rights)
// Every administrator narrows lists to a host, and the chats to read along with are chosen here too.
const chooser: typeof people = call =>
  admin(...(call.query.is_host === 'true' ? [] : [...store.users.rights, ...store.messages.rights]))(call)
main.get('admin/users', chooser, call => {
  // `query` keeps the filters that are left over, which `is` looks up by their name.
  const { search, sort_by, ...query } = call.query
  const meets = matcher(search)
  // Builds one filter. A parameter that is missing lets everybody pass; 'true' wants a yes, and
  // any other value wants a no, so `is_host=false` also finds accounts that haven't chosen a type
  // and hold null.
  const is = (key: string, of: (user: Row) => boolean) => (user: Row) =>
    query[key] === undefined || of(user) === (query[key] === 'true')
  // `is_rented=false` is narrower than the opposite of true: besides having no contract in force,
  // the account must be neither host nor administrator. This leaves the renters who are still
  // looking.
  const tests = [
    is('is_host', user => user.is_host === true),
    is('is_admin', user => user.is_admin),
    is('is_rented', user => contractsOf(user).some(({ status }) => status === contractStatus.inForce)),
    (user: Row) => query.is_rented !== 'false' || (!user.is_host && !user.is_admin),
    (user: Row) => meets(user.name, user.phone_number),
  ]
  const users = store.users.all(user => tests.every(test => test(user)))
  if (sort_by === 'host_rank') users.sort((one, other) => other.host_rank - one.host_rank)
  // Someone who comes here just to choose a host or a chat partner gets the `person` form of each
  // row; `account` is kept for those who may handle users.
  return page(call, users, mayHandle(call.user, store.users) ? account : ({ id }) => person(id))
})
const reader = admin(...store.users.rights, ...store.orders.rights, 'manage_collaborator')
main.get('admin/users/{id}', reader, ({ id }) => account(store.users.find(id)))

const userFields = fields({
  text: 'name email avatar_image bank_account_number bank_account_name bank_name',
  date: 'date_of_birth',
  int: 'sex status host_rank account_rank',
  bool: 'is_host is_admin',
})
main.put('admin/users/{id}', people, ({ id, user, body }) => {
  const edited = store.users.find(id)
  const values = accept(body, userFields)
  // What the account will be after the edit; the form may leave `is_admin` out, and then the
  // present value counts.
  const isAdmin = values.is_admin ?? edited.is_admin
  // On their own account, administrators can neither lock themselves nor give up being one, as
  // they could not undo it themselves.
  if (edited === user && (values.status === accountStatus.locked || !isAdmin)) refuse('Không thể tự khoá tài khoản của mình')
  // Covers making, changing and demoting an administrator. `is_admin: true` is set on the copy
  // because somebody who is about to be promoted doesn't have it yet, and the rights they would
  // gain must be compared all the same.
  if (edited !== user && (isAdmin || edited.is_admin)) needRightsOf({ ...edited, is_admin: true }, user)
  return account(store.users.set(edited, values))
})

/** What must be settled before an account can go: others would wait for it in vain. */
function openMatter(user: Row) {
  const { id } = user
  const contracts = contractsOf(user)
  // A row can name the account as renter, host or referrer, depending on its table; a column that
  // a table lacks is undefined and matches no id.
  const isTheirs = (row: Row) => [row.user_id, row.host_id, row.user_referral_id].includes(id)
  // A bill may name the account itself or merely belong to one of its contracts, so both ways are
  // tried.
  const isOpenBill = (bill: Row) =>
    bill.status !== billStatus.paid && (isTheirs(bill) || contracts.some(row => row.id === bill.contract_id))
  // The keys are the ends of the sentence that the administrator reads, and a value counts as open
  // when it is truthy. With 0 coins and 500 in `e_wallet`, the last one is true and gives "Tài
  // khoản đang có tiền trong ví".
  const matters = {
    'phòng cho thuê': store.motels.first(({ user_id }) => user_id === id),
    'hợp đồng chưa kết thúc': contracts.find(({ status }) => status !== contractStatus.ended),
    'hoá đơn chưa thanh toán xong': store.bills.first(isOpenBill),
    'đơn hàng chưa giao xong': store.orders.first(
      row => isTheirs(row) && [orderStatus.unconfirmed, orderStatus.shipped].includes(row.order_status),
    ),
    'yêu cầu rút tiền chưa xử lý': [store.payouts, store.transactions].find(table =>
      table.first(row => isTheirs(row) && row.status === withdrawalStatus.waiting),
    ),
    'hoa hồng chưa thanh toán xong': store.commissions.first(
      row => isTheirs(row) && (row.status !== commissionStatus.paid || row.status_commission_collaborator !== payoutStatus.paid),
    ),
    'tiền trong ví': user.golden_coin + user.e_wallet > 0,
  }
  // Entries keep the order in which they are written above, so the first open matter is named;
  // undefined means that the account can go.
  return Object.entries(matters).find(([, found]) => found)?.[0]
}
main.delete('admin/users/{id}', people, ({ id, user }) => {
  const removed = store.users.find(id)
  if (removed === user) refuse('Không thể xoá tài khoản của mình')
  needRightsOf(removed, user)
  // Asked before anything is deleted, so a refusal leaves the account and its posts whole.
  const matter = openMatter(removed)
  if (matter) refuse(`Tài khoản đang có ${matter}`)
  // The posts of the three kinds go first; otherwise they would stay behind with an author who no
  // longer exists.
  for (const table of [store.posts, store.findRoomPosts, store.roommatePosts])
    for (const post of table.all(({ user_id }) => user_id === id)) table.remove(post)
  store.users.remove(removed)
})

second.get('admin/kyc', people, call => {
  const { search, status } = call.query
  const meets = matcher(search)
  // Without a status the list holds everybody who has ever entered the check, whatever came of it;
  // with one, just those in that state.
  const checks = store.users.all(
    user =>
      (status === undefined ? user.kyc_status !== kycStatus.none : user.kyc_status === Number(status)) &&
      meets(user.name, user.user_name, user.phone_number),
  )
  return page(call, checks, account)
})
/**
 * Both decisions go through here. If two administrators open the same request, the second gets a
 * refusal instead of overturning the first one's answer.
 */
const waiting = (id: number) => {
  const user = store.users.find(id)
  return user.kyc_status === kycStatus.waiting ? user : refuse('Yêu cầu xác thực đã được xử lý')
}
second.put(
  'admin/kyc/approve/{id}',
  people,
  ({ id }) => void store.users.set(waiting(id), { kyc_status: kycStatus.verified, reason: null }),
)
// The reason is required because the account's owner reads it and has to know what to send anew.
second.put('admin/kyc/refuse/{id}', people, ({ id, body }) => {
  const { reason } = accept(body, fields({ text: 'reason' }))
  need({ reason }, { reason: 'Chưa nhập lý do' })
  store.users.set(waiting(id), { kyc_status: kycStatus.refused, reason })
})

const collaborators = admin('manage_collaborator')
/**
 * Many accounts have no referral code. Without the test for undefined, a missing code could match
 * rows that lack the field as well.
 */
const referredBy = (code: string | undefined) =>
  store.users.all(({ referral_code }) => code !== undefined && referral_code === code)
// Lists those who brought somebody: accounts whose own code stands in at least one other row. It
// searches the users once per user, which is fine for a sandbox.
main.get('admin/referrals', collaborators, call =>
  page(
    call,
    store.users.all(user => referredBy(user.self_referral_code).length > 0),
    account,
  ),
)
main.get('admin/referrals/referred/{referralCode}', collaborators, call =>
  page(call, referredBy(call.path.referralCode), account),
)

/**
 * Who gets the news, by the `role` in the form. An account that hasn't chosen its type has null
 * for `is_host` and so counts among the renters of 0.
 */
const readers: Record<number, (user: Row) => boolean> = {
  0: ({ is_host, is_admin }) => !is_host && !is_admin,
  1: ({ is_host }) => is_host,
  2: ({ is_admin }) => is_admin,
  3: () => true,
}
main.post('admin/notifications', admin('manage_notification'), ({ body }) => {
  const { title, content, role = 0 } = accept(body, fields({ text: 'title content', int: 'role' }))
  need({ title, content }, { title: 'Chưa nhập tiêu đề', content: 'Chưa nhập nội dung' })
  // A role outside the table, such as 7, finds no reader and is refused before a single
  // notification is sent. A role that is left out means 0.
  notify(store.users.all(readers[role] ?? refuse('Chưa chọn người nhận')), { type: null, title, content })
})
