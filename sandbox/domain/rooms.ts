/*
 * Lists, shows, saves and removes rooms for hosts, their supporters and administrators. Reads
 * choose a set of rooms, narrow it with filterRooms and dress each with showRoom, which works out
 * contract, post and tower on the spot. Creating and editing share roomValues, which merges the
 * body into what is known, validates the result and settles the owner. Removal goes through
 * removeRooms, which also brings posts and supporters into line.
 */
import { contractStatus, roomStatus } from '~/const/status'
import { accept, fields, need } from '../engine/fields'
import { refuse } from '../engine/refusal'
import { type Call, main, page, second } from '../engine/router'
import { admin, isAllowed, member, own } from '../engine/session'
import { type Row, store, type Values } from '../engine/store'
import { askedHosts } from './host_lists'
import { acceptListing, listing, matcher } from './listing'
import { manages, usableRoom, usableTower } from './managers'
import { person } from './people'
import { contractOf } from './tenancy'

const isDraft = ({ status }: Row) => status === roomStatus.draft

/**
 * A post can name its room in motel_id or in the list motel_ids, so has_post looks at both. The
 * owner counts as managing the room, just as a supporter does.
 */
export const showRoom = (room: Row, reader: Row | null): Values => ({
  ...room,
  host: person(room.user_id),
  has_contract: contractOf(room.id) !== undefined,
  has_post: store.posts.first(post => post.motel_id === room.id || post.motel_ids?.includes(room.id)) !== undefined,
  tower_name: store.towers.get(room.tower_id)?.tower_name ?? null,
  is_support_manage_motel: reader?.id === room.user_id || manages(reader, room.id),
})

/** The filters that all lists of rooms know; one that is not given filters nothing. */
export function filterRooms({ query }: Pick<Call, 'query'>, rooms: Row[]) {
  const meets = matcher(query.search)
  // An absent key lets all rooms pass, "true" wants the property, and any other text wants its
  // absence.
  const flag = (key: string, of: (room: Row) => boolean) => (room: Row) =>
    query[key] === undefined || of(room) === (query[key] === 'true')
  // The first test treats drafts specially. A given status must match exactly; without one, drafts
  // stay in the list unless has_contract is asked for. So has_contract=false alone finds vacant
  // rooms but no drafts, which could not be let yet.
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
  const isOwn = (room: Row) => room.user_id === user.id
  const isManaged = (room: Row) => manages(user, room.id)
  // Administrators choose among the rooms of a host's building, also for a contract or a renter.
  const choosers = [store.motels, store.contracts, store.renters].flatMap(({ rights }) => rights)
  const isOpen = query.tower_id !== undefined && isAllowed(user, ...choosers)
  // The lookup gives undefined unless is_supporter is "true" or "false", and then the wider rule
  // below applies: own rooms, managed rooms and, if isOpen, everyone's. In that last case
  // filterRooms still narrows the rooms to the requested tower_id.
  const isMeant = { true: isManaged, false: isOwn }[query.is_supporter ?? '']
  const rooms = store.motels.all(isMeant ?? (room => isOpen || isOwn(room) || isManaged(room)))
  return page(call, filterRooms(call, rooms), room => showRoom(room, user))
})
main.get('user/manage/motels/{id}', member, ({ id, user }) => showRoom(usableRoom(id, user), user))

const roomFields = fields({
  ...listing,
  text: `${listing.text} title motel_name video_link`,
  int: `${listing.int} status tower_id`,
})
const clearable = ['video_link', 'tower_id', 'quantity_vehicle_parked']
const needed = {
  motel_name: 'Chưa đặt tên phòng',
  wards: 'Chưa chọn địa chỉ',
  images: 'Chọn tối thiểu 1 ảnh',
  type: 'Chưa chọn loại phòng, mời bạn chọn lại',
  address_detail: 'Chưa nhập địa chỉ',
  capacity: 'Chưa nhập sức chứa',
  area: 'Chưa nhập diện tích',
  money: 'Chưa nhập giá phòng',
  deposit: 'Chưa nhập tiền cọc',
  mo_services: 'Chưa chọn phí dịch vụ',
}
function roomValues(body: Values, user: Row, known: Values) {
  const values = acceptListing(body, roomFields, clearable)
  // For an edit known is the stored room, for a new one the defaults. Checking the merged record
  // lets a partial edit pass on fields that the room already has.
  const whole = { ...known, ...values }
  if (whole.status !== roomStatus.ready && whole.status !== roomStatus.draft) refuse('Trạng thái phòng không hợp lệ')
  // A draft needs no more than a name.
  need(whole, isDraft(whole as Row) ? { motel_name: needed.motel_name } : needed)
  // A building is checked when the body names one; an edit that leaves tower_id out keeps the
  // stored building unchecked.
  const tower = values.tower_id ? usableTower(values.tower_id, user) : null
  if (tower && known.user_id && tower.user_id !== known.user_id) refuse('Toà nhà này của chủ nhà khác')
  // The present owner comes first, then the owner of the building, then the caller. If user 7 adds
  // a room to a building of host 3 that they may use, the room belongs to 3; a supporter's edit
  // never moves a room to themselves.
  return { ...whole, user_id: known.user_id ?? tower?.user_id ?? user.id }
}
main.post('user/manage/motels', member, ({ user, body }) => {
  const fresh = { status: roomStatus.ready, images: [], tower_id: null, phone_number: user.phone_number, is_room_hidden: false }
  return showRoom(store.motels.add(roomValues(body, user, fresh)), user)
})
main.put('user/manage/motels/{id}', member, ({ id, user, body }) => {
  const room = usableRoom(id, user)
  return showRoom(store.motels.set(room, roomValues(body, user, room)), user)
})
main.delete('user/manage/motels/{id}', member, ({ id, user }) => removeRooms([own(store.motels, id, user)]))

/** Rooms go with the posts that offer nothing else. */
export function removeRooms(rooms: Row[]) {
  // All rooms are checked before the first is removed, so a refusal leaves the whole batch in
  // place. Any contract that has not ended binds a room, not just one in force.
  const bound = rooms.find(({ id }) =>
    store.contracts.first(({ motel_id, status }) => motel_id === id && status !== contractStatus.ended),
  )
  if (bound) refuse(`Phòng ${bound.motel_name} đang có hợp đồng, không thể xoá`)
  // Rooms must go first, because the two steps below ask the store which rooms still exist.
  for (const room of rooms) store.motels.remove(room)
  // A post for rooms 4 and 5 survives the removal of 4 as long as 5 exists; a post for 4 alone
  // goes with it.
  for (const post of store.posts.all())
    if (!(post.motel_ids ?? [post.motel_id]).some((id: number) => store.motels.get(id))) store.posts.remove(post)
  // A supporter's row stays even when its list becomes empty.
  for (const row of store.supporters.all()) row.motel_ids = row.motel_ids.filter((id: number) => store.motels.get(id))
}

second.put('user/manage/motels/update-hidden-status', member, ({ user, body }) => {
  const { motel_id, is_room_hidden } = accept(body, fields({ int: 'motel_id is_room_hidden' }))
  // The flag arrives as 0 or 1 and is stored as a boolean; a missing value is refused like any
  // other number.
  if (is_room_hidden !== 0 && is_room_hidden !== 1) refuse('Trạng thái phòng không hợp lệ')
  store.motels.set(usableRoom(motel_id, user), { is_room_hidden: is_room_hidden === 1 })
})

main.get('admin/motels', admin(...store.motels.rights), call => {
  const { query } = call
  const isAsked = askedHosts(query.user_id)
  const isSupported = ({ id }: Row) => store.supporters.first(({ motel_ids }) => motel_ids.includes(id)) !== undefined
  // Drafts appear here when a status is asked for, and filterRooms then matches it.
  // is_supporter=true means that somebody looks after the room, not that the caller does, and
  // other values filter nothing.
  const rooms = store.motels.all(
    room =>
      isAsked(room.user_id) &&
      (query.status !== undefined || !isDraft(room)) &&
      (query.is_supporter !== 'true' || isSupported(room)),
  )
  return page(call, filterRooms(call, rooms), room => showRoom(room, call.user))
})
