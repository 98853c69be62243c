import { accept, fields, need } from '../engine/fields'
import { notify } from '../engine/live'
import { refuse } from '../engine/refusal'
import { type Access, type Call, main, page, second } from '../engine/router'
import { admin, isAllowed } from '../engine/session'
import { type Row, store } from '../engine/store'
import { matcher } from './listing'
import { account } from './people'
import { contractsOf } from './tenancy'

/** Accounts, identity checks, roles and news, as administrators handle them. */

const people = admin('manage_user')
main.get('admin/users', people, call => {
  const { search, sort_by, ...query } = call.query
  const meets = matcher(search)
  const is = (key: string, of: (user: Row) => boolean) => (user: Row) =>
    query[key] === undefined || of(user) === (query[key] === 'true')
  const tests = [
    is('is_host', user => user.is_host === true),
    is('is_admin', user => user.is_admin),
    is('is_rented', user => contractsOf(user).some(({ status }) => status === 2)),
    (user: Row) => meets(user.name, user.phone_number),
  ]
  const users = store.users.all(user => tests.every(test => test(user)))
  if (sort_by === 'host_rank') users.sort((one, other) => other.host_rank - one.host_rank)
  return page(call, users, account)
})
main.get('admin/users/{id}', people, ({ id }) => account(store.users.find(id)))

const userFields = fields({
  text: 'name email avatar_image bank_account_number bank_account_name bank_name',
  date: 'date_of_birth',
  int: 'sex status host_rank account_rank',
  bool: 'is_host is_admin',
})
main.put('admin/users/{id}', people, ({ id, user, body }) => {
  const edited = store.users.find(id)
  const values = accept(body, userFields)
  if (edited === user && (values.status === 0 || values.is_admin === false)) refuse('Không thể tự khoá tài khoản của mình')
  if (values.is_admin !== undefined && values.is_admin !== edited.is_admin && !isAllowed(user, 'able_decentralization')) {
    refuse('Bạn không có quyền truy cập chức năng này')
  }
  return account(store.users.set(edited, values))
})
main.delete('admin/users/{id}', people, ({ id, user }) => {
  const removed = store.users.find(id)
  if (removed === user) refuse('Không thể xoá tài khoản của mình')
  if (removed.is_admin && !isAllowed(user, 'able_decentralization')) refuse('Bạn không có quyền truy cập chức năng này')
  if (store.motels.first(({ user_id }) => user_id === id)) refuse('Tài khoản đang có phòng cho thuê')
  store.users.remove(removed)
})

second.get('admin/kyc', people, call => {
  const { search, status } = call.query
  const meets = matcher(search)
  const checks = store.users.all(
    user =>
      (status === undefined ? user.kyc_status > 0 : user.kyc_status === Number(status)) &&
      meets(user.name, user.user_name, user.phone_number),
  )
  return page(call, checks, account)
})
const waiting = (id: number) => {
  const user = store.users.find(id)
  return user.kyc_status === 1 ? user : refuse('Yêu cầu xác thực đã được xử lý')
}
second.put('admin/kyc/approve/{id}', people, ({ id }) => void store.users.set(waiting(id), { kyc_status: 3, reason: null }))
second.put('admin/kyc/refuse/{id}', people, ({ id, body }) => {
  const { reason } = accept(body, fields({ text: 'reason' }))
  need({ reason }, { reason: 'Chưa nhập lý do' })
  store.users.set(waiting(id), { kyc_status: 2, reason })
})

const collaborators = admin('manage_collaborator')
const referredBy = (code: string | undefined) =>
  store.users.all(({ referral_code }) => code !== undefined && referral_code === code)
main.get('admin/referrals', collaborators, call =>
  page(
    call,
    store.users.all(user => referredBy(user.self_referral_code).length > 0),
    account,
  ),
)
main.get('admin/referrals/referred/{code}', collaborators, call => page(call, referredBy(call.path.code), account))

const rights =
  'view_badge manage_motel manage_user manage_mo_post manage_contract manage_bill manage_message manage_report_problem manage_service manage_order_service_sell manage_notification setting_banner setting_contact setting_help manage_motel_consult manage_report_statistic all_access manage_service_sell setting_category_help able_decentralization unable_access able_remove manage_renter manage_collaborator manage_wallet'
const roleFields = fields({ text: 'name description', bool: rights })
const giver: Access<Call & { user: Row }> = admin('able_decentralization')

// One page holds them all: the app asks for no second one.
main.get('admin/system_permissions', giver, call => page(call, store.roles.all(), role => role, 1000))
main.get('admin/system_permissions/{id}', giver, ({ id }) => store.roles.find(id))
second.post('admin/system-permissions', giver, ({ body }) => {
  const values = accept(body, roleFields)
  need(values, { name: 'Chưa nhập tên phân quyền' })
  return store.roles.add({ ...Object.fromEntries(rights.split(' ').map(right => [right, false])), ...values })
})
second.put(
  'admin/system-permissions/{id}',
  giver,
  ({ id, body }) => void store.roles.set(store.roles.find(id), accept(body, roleFields)),
)
main.delete('admin/system_permissions/{id}', giver, ({ id }) => {
  // Without the role its holders would be free to do everything.
  if (store.users.first(({ system_permission_id }) => system_permission_id === id)) refuse('Phân quyền đang được sử dụng')
  store.roles.remove(store.roles.find(id))
})
main.put('admin/user_permissions', giver, ({ user, body }) => {
  const { user_id, system_permission_id } = accept(body, fields({ int: 'user_id system_permission_id' }))
  if (user_id === user.id) refuse('Không thể tự phân quyền cho chính mình')
  const holder = store.users.find(user_id)
  if (!holder.is_admin) refuse('Tài khoản không phải quản trị viên')
  store.users.set(holder, { system_permission_id: store.roles.find(system_permission_id).id })
})

const readers: Record<number, (user: Row) => boolean> = {
  0: ({ is_host, is_admin }) => !is_host && !is_admin,
  1: ({ is_host }) => is_host,
  2: ({ is_admin }) => is_admin,
  3: () => true,
}
main.post('admin/notifications', admin('manage_notification'), ({ body }) => {
  const { title, content, role = 0 } = accept(body, fields({ text: 'title content', int: 'role' }))
  need({ title, content }, { title: 'Chưa nhập tiêu đề', content: 'Chưa nhập nội dung' })
  notify(store.users.all(readers[role] ?? refuse('Chưa chọn người nhận')), { type: null, title, content })
})
