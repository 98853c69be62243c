/*
 * Lists, shows, creates, changes and deletes a user's buildings, and gives administrators a list
 * of buildings by host. What these routes return goes through showTower, which cuts the rooms and
 * the counts down to what the reader may see. Both writing routes build their record with
 * towerValues, so the required keys are checked before the store is touched.
 */
import { fields, need } from '../engine/fields'
import { main, page } from '../engine/router'
import { admin, mayHandle, member, own } from '../engine/session'
import { type Row, store, type Values } from '../engine/store'
import { askedHosts } from './host_lists'
import { acceptListing, listing, matcher } from './listing'
import { manages, roomsOf, usableTower } from './managers'
import { removeRooms, showRoom } from './rooms'
import { contractOf } from './tenancy'

/** Buildings. Who only looks after some of the rooms sees those alone. */

export function showTower(tower: Row, reader: Row | null, rooms = roomsOf(tower)): Values {
  const isOthers = reader !== null && reader.id !== tower.user_id
  // Stays false for the owner, even if manages would hold for one of the rooms.
  const isManager = isOthers && rooms.some(({ id }) => manages(reader, id))
  // The owner, a reader who may handle towers and a null reader get all rooms. Of rooms 1, 2 and
  // 3, someone who manages only room 2 gets that one, with total_motel 1; the empty rooms are
  // counted among the shown ones, too.
  const shown = isOthers && !mayHandle(reader, store.towers) ? rooms.filter(({ id }) => manages(reader, id)) : rooms
  return {
    ...tower,
    motel: shown.map(room => showRoom(room, reader)),
    total_motel: shown.length,
    total_empty_motel: shown.filter(({ id }) => !contractOf(id)).length,
    has_post: store.posts.first(({ tower_id }) => tower_id === tower.id) !== undefined,
    is_support_manage_tower: isManager,
  }
}

main.get('user/manage/towers', member, call => {
  const { user, query } = call
  const meets = matcher(query.search)
  const isManaged = (tower: Row) => roomsOf(tower).some(({ id }) => manages(user, id))
  const towers = store.towers.all(tower => tower.user_id === user.id || isManaged(tower))
  const found = towers.filter(tower =>
    meets(tower.tower_name, tower.address_detail, tower.wards_name, tower.district_name, tower.province_name),
  )
  return page(call, found, tower => showTower(tower, user))
})
main.get('user/manage/towers/{id}', member, ({ id, user }) => showTower(usableTower(id, user), user))

const towerFields = fields({ ...listing, text: `${listing.text} tower_name video_link` })
function towerValues(body: Values, known: Values) {
  // What was accepted is laid over the known values, so need judges the whole record: an update
  // that leaves out tower_name passes if the building already has one.
  const values = { ...known, ...acceptListing(body, towerFields, ['video_link'], 'tower_service') }
  need(values, {
    images: 'Chọn tối thiểu 1 ảnh',
    type: 'Chưa chọn loại phòng, mời bạn chọn lại',
    tower_name: 'Chưa nhập tên toà nhà',
    address_detail: 'Chưa nhập địa chỉ',
    quantity_vehicle_parked: 'Chưa nhập số chỗ để xe',
    phone_number: 'Chưa nhập số điện thoại',
  })
  return values
}
main.post('user/manage/towers', member, ({ user, body }) => {
  // Lies under the body's values. The account's phone number stands in when the body brings none,
  // so that check in towerValues still passes.
  const fresh = {
    phone_number: user.phone_number,
    status: 0,
    furniture: [],
    tower_service: [],
    number_floor: 1,
    user_id: user.id,
  }
  return showTower(store.towers.add(towerValues(body, fresh)), user)
})
main.put('user/manage/towers/{id}', member, ({ id, user, body }) => {
  const tower = usableTower(id, user)
  return showTower(store.towers.set(tower, towerValues(body, tower)), user)
})
main.delete('user/manage/towers/{id}', member, ({ id, user }) => {
  const tower = own(store.towers, id, user)
  // The rooms go before their building: if removeRooms throws, the building is still in the store.
  removeRooms(roomsOf(tower))
  store.towers.remove(tower)
})

// Who writes contracts or renters down chooses the building, too.
const chooser = admin(...store.towers.rights, ...store.contracts.rights, ...store.renters.rights)
main.get('admin/get-all-tower/{userId}', chooser, call => {
  // The test is made once for the call, then applied to the owner of each building.
  const isAsked = askedHosts(call.id)
  return page(
    call,
    store.towers.all(({ user_id }) => isAsked(user_id)),
    tower => showTower(tower, call.user),
  )
})
