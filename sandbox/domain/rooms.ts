import { accept, fields, need } from '../engine/fields'
import { refuse } from '../engine/refusal'
import { type Call, main, page, second } from '../engine/router'
import { admin, isAllowed, member, own } from '../engine/session'
import { type Row, store, type Values } from '../engine/store'
import { acceptParts, listing, matcher, withPlaceNames } from './listing'
import { person } from './people'
import { contractOf } from './tenancy'

const isDraft = ({ status }: Row) => status === 3

/** Whether somebody looks after a room for its owner. */
export const manages = (user: Row | null, room: Row) =>
  user !== null &&
  store.supporters.first(({ supporter_id, motel_ids }) => supporter_id === user.id && motel_ids.includes(room.id)) !== undefined

export const showRoom = (room: Row, reader: Row | null): Values => ({
  ...room,
  host: person(room.user_id),
  has_contract: contractOf(room.id) !== undefined,
  tower_name: store.towers.get(room.tower_id)?.tower_name ?? null,
  is_support_manage_motel: reader?.id === room.user_id || manages(reader, room),
})

export const roomsOf = (tower: Row) => store.motels.all(({ tower_id }) => tower_id === tower.id).reverse()

export function showTower(tower: Row, reader: Row | null): Values {
  const rooms = roomsOf(tower)
  const isOthers = reader !== null && reader.id !== tower.user_id
  const shown = isOthers && !reader.is_admin ? rooms.filter(room => manages(reader, room)) : rooms
  return {
    ...tower,
    motel: shown.map(room => showRoom(room, reader)),
    total_motel: shown.length,
    total_empty_motel: shown.filter(({ id }) => !contractOf(id)).length,
    is_support_manage_tower: isOthers && shown.some(room => manages(reader, room)),
  }
}

const mayUse = (user: Row, room: Row) => room.user_id === user.id || isAllowed(user, 'manage_motel') || manages(user, room)
function usable(room: Row, user: Row) {
  return mayUse(user, room) ? room : refuse('Bạn không có quyền thực hiện thao tác này')
}
const mayUseTower = (user: Row, tower: Row) =>
  tower.user_id === user.id || isAllowed(user, 'manage_motel') || roomsOf(tower).some(room => manages(user, room))
const findTower = (id: number, user: Row) => {
  const tower = store.towers.find(id)
  return mayUseTower(user, tower) ? tower : refuse('Bạn không có quyền thực hiện thao tác này')
}

/** The filters that all lists of rooms know; one that is not given filters nothing. */
export function filterRooms({ query }: Pick<Call, 'query'>, rooms: Row[]) {
  const meets = matcher(query.search)
  const flag = (key: string, of: (room: Row) => boolean) => (room: Row) =>
    query[key] === undefined || of(room) === (query[key] === 'true')
  const tests = [
    (room: Row) =>
      query.status === undefined ? query.has_contract === undefined || !isDraft(room) : room.status === Number(query.status),
    (room: Row) => query.tower_id === undefined || room.tower_id === Number(query.tower_id),
    flag('is_have_tower', room => room.tower_id !== null),
    flag('has_contract', room => contractOf(room.id) !== undefined),
    (room: Row) => meets(room.motel_name, room.address_detail, room.wards_name, room.district_name, room.province_name),
  ]
  return rooms.filter(room => tests.every(test => test(room)))
}

main.get('user/manage/motels', member, call => {
  const { user, query } = call
  const rooms = store.motels.all(room => (query.is_supporter === 'true' ? manages(user, room) : room.user_id === user.id))
  return page(call, filterRooms(call, rooms), room => showRoom(room, user))
})
main.get('user/manage/motels/{id}', member, ({ id, user }) => showRoom(usable(store.motels.find(id), user), user))

const roomFields = fields({
  ...listing,
  text: `${listing.text} title motel_name video_link`,
  int: `${listing.int} status tower_id`,
})
function roomValues(body: Values, user: Row) {
  const values = withPlaceNames({ ...accept(body, roomFields, ['video_link']), ...acceptParts(body) })
  if (values.status !== undefined && values.status !== 0 && values.status !== 3) refuse('Trạng thái phòng không hợp lệ')
  if (values.tower_id) findTower(values.tower_id, user)
  return values
}
main.post('user/manage/motels', member, ({ user, body }) => {
  const values = roomValues(body, user)
  need(values, { motel_name: 'Chưa nhập tên phòng' })
  const owner = store.towers.get(values.tower_id)?.user_id ?? user.id
  const fresh = { status: 0, images: [], tower_id: null, phone_number: user.phone_number, has_post: false, is_room_hidden: false }
  return showRoom(store.motels.add({ ...fresh, ...values, user_id: owner }), user)
})
main.put('user/manage/motels/{id}', member, ({ id, user, body }) => {
  const room = usable(store.motels.find(id), user)
  return showRoom(store.motels.set(room, roomValues(body, user)), user)
})
main.delete('user/manage/motels/{id}', member, ({ id, user }) => removeRoom(usable(store.motels.find(id), user)))

/** What has been offered with a room is no longer to be had without it. */
function removeRoom(room: Row) {
  if (contractOf(room.id)) refuse('Phòng đang có hợp đồng còn hiệu lực, không thể xoá')
  store.motels.remove(room)
  for (const post of store.posts.all(({ motel_id }) => motel_id === room.id)) store.posts.set(post, { status: 1 })
}

second.put('user/manage/motels/update-hidden-status', member, ({ user, body }) => {
  const { motel_id, is_room_hidden } = accept(body, fields({ int: 'motel_id is_room_hidden' }))
  store.motels.set(usable(store.motels.find(motel_id), user), { is_room_hidden: is_room_hidden === 1 })
})

main.get('user/manage/towers', member, call => {
  const { user, query } = call
  const meets = matcher(query.search)
  const towers = store.towers.all(tower => tower.user_id === user.id || roomsOf(tower).some(room => manages(user, room)))
  const found = towers.filter(tower =>
    meets(tower.tower_name, tower.address_detail, tower.wards_name, tower.district_name, tower.province_name),
  )
  return page(call, found, tower => showTower(tower, user))
})
main.get('user/manage/towers/{id}', member, ({ id, user }) => showTower(findTower(id, user), user))

const towerFields = fields({ ...listing, text: `${listing.text} tower_name video_link` })
const towerValues = (body: Values) =>
  withPlaceNames({ ...accept(body, towerFields, ['video_link']), ...acceptParts(body, 'tower_service') })
main.post('user/manage/towers', member, ({ user, body }) => {
  const values = towerValues(body)
  need(values, { tower_name: 'Chưa nhập tên toà nhà' })
  const fresh = {
    status: 0,
    images: [],
    furniture: [],
    tower_service: [],
    number_floor: 1,
    phone_number: user.phone_number,
    has_post: false,
  }
  return showTower(store.towers.add({ ...fresh, ...values, user_id: user.id }), user)
})
main.put('user/manage/towers/{id}', member, ({ id, user, body }) =>
  showTower(store.towers.set(findTower(id, user), towerValues(body)), user),
)
main.delete('user/manage/towers/{id}', member, ({ id, user }) => {
  const tower = own(store.towers, id, user)
  const rooms = roomsOf(tower)
  if (rooms.some(room => contractOf(room.id))) refuse('Toà nhà đang có phòng còn hợp đồng, không thể xoá')
  rooms.forEach(removeRoom)
  store.towers.remove(tower)
  for (const post of store.posts.all(({ tower_id }) => tower_id === tower.id)) store.posts.set(post, { status: 1 })
})

main.get('admin/motels', admin('manage_motel'), call => {
  const { query } = call
  const rooms = store.motels.all(
    room =>
      (query.status !== undefined || !isDraft(room)) &&
      (query.user_id === undefined || room.user_id === Number(query.user_id)) &&
      (query.is_supporter !== 'true' || store.supporters.first(({ motel_ids }) => motel_ids.includes(room.id)) !== undefined),
  )
  return page(call, filterRooms(call, rooms), room => showRoom(room, call.user))
})
main.get('admin/get-all-tower/{id}', admin('manage_motel'), call =>
  page(
    call,
    store.towers.all(({ user_id }) => user_id === call.id),
    tower => showTower(tower, call.user),
  ),
)
