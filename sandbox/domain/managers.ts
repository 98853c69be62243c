import { refuse } from '../engine/refusal'
import { isAllowed } from '../engine/session'
import { type Row, store } from '../engine/store'

/** Who may do what with a host's rooms. */

/** Whether somebody looks after a room for its host. */
export const manages = (user: Row | null, motelId: number) =>
  user !== null &&
  store.supporters.first(({ phone_number, motel_ids }) => phone_number === user.phone_number && motel_ids.includes(motelId)) !==
    undefined

/** More rights than that of handling rooms may lead an administrator to them. */
const owns = (user: Row, place: Row, rights: string[]) =>
  place.user_id === user.id || isAllowed(user, ...store.motels.rights, ...rights)
export const mayUse = (user: Row, room: Row, rights: string[] = []) => owns(user, room, rights) || manages(user, room.id)

/** Who hears of what happens in a room. */
export function keepersOf(room: Row) {
  const phones = store.supporters.all(({ motel_ids }) => motel_ids.includes(room.id)).map(({ phone_number }) => phone_number)
  return store.users.all(({ id, phone_number }) => id === room.user_id || phones.includes(phone_number))
}

export const roomsOf = (tower: Row) => store.motels.all(({ tower_id }) => tower_id === tower.id).reverse()

const denied = 'Bạn không có quyền thực hiện thao tác này'
/** The room that a request names, for its host, its manager and administrators. */
export function usableRoom(id: number, user: Row, rights?: string[]) {
  const room = store.motels.find(id)
  return mayUse(user, room, rights) ? room : refuse(denied)
}
export function usableTower(id: number, user: Row, rights: string[] = []) {
  const tower = store.towers.find(id)
  return owns(user, tower, rights) || roomsOf(tower).some(room => manages(user, room.id)) ? tower : refuse(denied)
}
