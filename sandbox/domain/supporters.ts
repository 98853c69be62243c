/*
 * Lets a host entrust rooms to supporters. A row keeps a contact, its host_id and a list of
 * motel_ids; show derives buildings, totals and the matching account from these at each read.
 * Creating and editing go through values, which turns the submitted buildings into room ids and
 * checks ownership and that no other supporter has the room. After saving, tell notifies the
 * person if there is an account for the phone number.
 */
import { accept, fields, need, phoneOf } from '../engine/fields'
import { notify } from '../engine/live'
import { refuse } from '../engine/refusal'
import { main, page } from '../engine/router'
import { member, own } from '../engine/session'
import { type Row, store, type Values } from '../engine/store'
import { person } from './people'
import { filterRooms, showRoom } from './rooms'
import { contractOf } from './tenancy'
import { showTower } from './towers'

/** People who look after rooms for a host. As with renters, the phone number tells whose account that is. */

const roomsOf = ({ motel_ids }: Row) => motel_ids.flatMap((id: number) => store.motels.get(id) ?? []) as Row[]
const accountOf = ({ phone_number }: Row) => store.users.first(user => user.phone_number === phone_number)

function show(supporter: Row): Values {
  const { motel_ids, ...shown } = supporter
  const rooms = roomsOf(supporter)
  // The Set keeps a building with several rooms from appearing twice. Rooms without a building add
  // nothing here but still count in total_motel_manage.
  const towers = [...new Set(rooms.map(({ tower_id }) => tower_id))].flatMap(id => store.towers.get(id) ?? [])
  // With 5 rooms of which 2 have a contract in force, total_contract is 2 and total_empty_motel is
  // 3.
  const rented = rooms.filter(({ id }) => contractOf(id)).length
  const user = accountOf(supporter)
  return {
    ...shown,
    supporter_id: user?.id ?? null,
    user: person(user?.id),
    towers: towers.map(tower =>
      showTower(
        tower,
        null,
        rooms.filter(({ tower_id }) => tower_id === tower.id),
      ),
    ),
    total_tower_manage: towers.length,
    total_motel_manage: rooms.length,
    total_empty_motel: rooms.length - rented,
    total_contract: rented,
  }
}
const find = (id: number, user: Row) => own(store.supporters, id, user, 'host_id')

main.get('user/manage/supporter_manage_towers', member, call =>
  page(
    call,
    store.supporters.all(({ host_id }) => host_id === call.user.id),
    show,
  ),
)
main.get('user/manage/supporter_manage_towers/{id}', member, ({ id, user }) => show(find(id, user)))

const allowed = fields({ text: 'name phone_number email' })
function values(body: Values, user: Row, known?: Row): Values {
  const given = { ...known, ...accept(body, allowed) }
  need(given, { name: 'Chưa nhập tên', phone_number: 'Chưa nhập số điện thoại' })
  // The result of phoneOf is what gets compared, stored and later matched by accountOf, so it has
  // to be in place before the check below.
  given.phone_number = phoneOf(given.phone_number)
  if (given.phone_number === user.phone_number) refuse('Không thể tự phân quyền cho chính mình')
  const { towers } = accept(body, fields({ records: 'towers' }))
  const roomsIn = (tower: Values) => accept(tower, fields({ records: 'motel' })).motel ?? []
  // Buildings holding rooms 4 and 5 and room 9 flatten to [4, 5, 9]. If towers is absent, the
  // known rooms stay; an empty list does not fall back to them and is refused.
  const motel_ids: number[] =
    towers?.flatMap((tower: Values) => roomsIn(tower).map(({ id }: Values) => id)) ?? known?.motel_ids ?? []
  if (!motel_ids.length) refuse('Chưa chọn toà nhà nào')
  for (const id of motel_ids) {
    const room = store.motels.find(id)
    if (room.user_id !== user.id) refuse('Bạn không có quyền thực hiện thao tác này')
    // The row being edited is skipped, by identity, so that a supporter can keep the rooms they
    // have. This needs known to be the stored row itself, not a copy.
    const isTaken = store.supporters.first(row => row !== known && row.motel_ids.includes(id))
    if (isTaken) refuse(`Phòng ${room.motel_name} đã có người quản lý`)
  }
  return { ...given, motel_ids }
}
function tell(supporter: Row, host: Row) {
  const user = accountOf(supporter)
  if (!user) return
  const title = 'Bạn được phân quyền quản lý toà nhà'
  notify(user, { type: 'ADD_ROLE_MANAGE_TOWER', title, content: `Bởi ${host.name}`, value: supporter.id })
}
main.post('user/manage/supporter_manage_towers', member, ({ user, body }) => {
  const made = store.supporters.add({ ...values(body, user), host_id: user.id })
  tell(made, user)
  return show(made)
})
main.put('user/manage/supporter_manage_towers/{id}', member, ({ id, user, body }) => {
  const known = find(id, user)
  // The number is kept aside because set changes known in place. A notice then goes out when
  // another number takes over, not when merely the rooms change.
  const before = known.phone_number
  // The row's host is passed instead of the caller, so rooms are checked against the host they
  // must belong to.
  store.supporters.set(known, values(body, store.users.find(known.host_id), known))
  if (known.phone_number !== before) tell(known, user)
  return show(known)
})
main.delete('user/manage/supporter_manage_towers', member, ({ user, body }) => {
  // The body may hold one id or a list. All are looked up before the first removal, so one that
  // fails leaves the others untouched.
  const rows = [body.support_manage_tower_ids ?? []].flat().map(id => find(id, user))
  for (const row of rows) store.supporters.remove(row)
})
main.delete('user/manage/supporter_manage_towers/delete_towers', member, ({ user, body }) => {
  const supporter = find(body.supporter_manage_tower_id, user)
  const towers = [body.tower_ids ?? []].flat()
  // Rooms without a listed building remain, and the supporter stays even if no room is left.
  const left = roomsOf(supporter).filter(({ tower_id }) => !towers.includes(tower_id))
  store.supporters.set(supporter, { motel_ids: left.map(({ id }) => id) })
})

/** The rooms to choose from: those without a manager, those of one, or, while one is edited, both. */
main.get('user/manage/supporter_manage_motels', member, call => {
  const { is_have_supporter, manage_supporter_id, floor_from, floor_to, limit } = call.query
  const managerOf = (room: Row) => store.supporters.first(({ motel_ids }) => motel_ids.includes(room.id))?.id
  const rooms = store.motels.all(room => {
    const manager = managerOf(room)
    // Take a free room, one of supporter 3 and one of supporter 8, with manage_supporter_id=3. No
    // is_have_supporter gives the free room and that of 3, "true" gives that of 3, and "false"
    // gives the free one.
    const isTheirs = manager !== undefined && (manage_supporter_id === undefined || manager === Number(manage_supporter_id))
    const fits = is_have_supporter === 'true' ? isTheirs : manager === undefined || (is_have_supporter === undefined && isTheirs)
    // A room without a floor counts as being on floor 1. Both limits of the range are included.
    const floor = room.number_floor ?? 1
    return room.user_id === call.user.id && fits && floor >= Number(floor_from ?? 0) && floor <= Number(floor_to ?? 999)
  })
  // A limit that is missing, zero or not a number becomes 20, and 1000 is cut to 500.
  return page(call, filterRooms(call, rooms), room => showRoom(room, call.user), Math.min(Number(limit) || 20, 500))
})
