/*
 * Stores roles as rows with one boolean per right and assigns them to users. What may be written
 * is measured against the acting user: needRightsIn reads the flags of a role, while needRightsOf
 * asks isAllowed what a person may do. The routes run these checks before they touch the store.
 * Assigning a role is open to the wider reader access, so there needRightsOf carries the limit.
 */
import { accept, fields, need } from '../engine/fields'
import { refuse } from '../engine/refusal'
import { main, page, second } from '../engine/router'
import { admin, isAllowed } from '../engine/session'
import { type Row, store, type Values } from '../engine/store'

/** What administrators may do, gathered in roles. */

const rights =
  'view_badge manage_motel manage_user manage_mo_post manage_contract manage_bill manage_message manage_report_problem manage_service manage_order_service_sell manage_notification setting_banner setting_contact setting_help manage_motel_consult manage_report_statistic all_access manage_service_sell setting_category_help able_decentralization unable_access able_remove manage_renter manage_collaborator manage_wallet'.split(
    ' ',
  )
const roleFields = fields({ text: 'name description', bool: rights.join(' ') })

/** Nobody decides about an administrator who may do more than they may, nor makes one. */
export function needRightsOf(other: Row, user: Row) {
  // One right that the other has and the user lacks is enough to refuse; equal rights pass.
  // Someone with manage_user alone cannot change a holder of manage_user and manage_bill.
  if (rights.some(right => isAllowed(other, right) && !isAllowed(user, right))) {
    refuse('Bạn không thể thay đổi quản trị viên có nhiều quyền hơn mình')
  }
}

/** Else whoever writes roles could give themselves every right. */
function needRightsIn(role: Values, user: Row) {
  if (rights.some(right => role[right] && !isAllowed(user, right))) {
    refuse('Bạn không thể tạo hoặc sửa phân quyền có nhiều quyền hơn mình')
  }
}

const reader = admin('able_decentralization', ...store.users.rights)
const writer = admin('able_decentralization')

// One page holds them all: the app asks for no second one.
main.get('admin/system_permissions', reader, call => page(call, store.roles.all(), role => role, 1000))
main.get('admin/system_permissions/{id}', reader, ({ id }) => store.roles.find(id))
second.post('admin/system-permissions', writer, ({ user, body }) => {
  const values = accept(body, roleFields)
  needRightsIn(values, user)
  need(values, { name: 'Chưa nhập tên phân quyền' })
  // All rights start as false and the submitted values are laid over them, so a role created with
  // just manage_bill still holds an explicit false for the others.
  return store.roles.add({ ...Object.fromEntries(rights.map(right => [right, false])), ...values })
})
second.put('admin/system-permissions/{id}', writer, ({ user, id, body }) => {
  const role = store.roles.find(id)
  const values = accept(body, roleFields)
  // The stored role is checked as well as the new values. The body may be partial, so checking it
  // alone would let a user rename or weaken a role that is stronger than their own.
  needRightsIn(role, user)
  needRightsIn(values, user)
  store.roles.set(role, values)
})
main.delete('admin/system_permissions/{id}', writer, ({ id }) => {
  const role = store.roles.find(id)
  // Without the role its holders would be free to do everything.
  if (store.users.first(({ system_permission_id }) => system_permission_id === id)) refuse('Phân quyền đang được sử dụng')
  store.roles.remove(role)
})

main.put('admin/user_permissions', reader, ({ user, body }) => {
  const { user_id, system_permission_id } = accept(body, fields({ int: 'user_id system_permission_id' }))
  if (user_id === user.id) refuse('Không thể tự phân quyền cho chính mình')
  const holder = store.users.find(user_id)
  const role = store.roles.find(system_permission_id)
  // A supporter is recognised by phone number, so a role can go to an administrator or to somebody
  // who looks after rooms.
  const isManager = store.supporters.first(({ phone_number }) => phone_number === holder.phone_number)
  if (!holder.is_admin && !isManager) refuse('Tài khoản không phải quản trị viên')
  needRightsOf(holder, user)
  // The second check runs on a copy that already carries the new role, which measures what the
  // holder would be able to do afterwards. The first one measured what they can do now; the store
  // changes once both pass.
  needRightsOf({ ...holder, system_permission_id: role.id }, user)
  store.users.set(holder, { system_permission_id: role.id })
})
