import type { MotelPost } from '~/model/motel_post'
import type { PostRoommate } from '~/model/post_roommate'
import { LumoStringUtils } from '~/utils/lumo_string_utils'

export const money = LumoStringUtils.convertToMoney
type Named = 'addressDetail' | 'wardsName' | 'districtName' | 'provinceName'
export type Place = { [K in Named]?: string | null }

/** A post for a whole building offers its rooms. */
export const isTower = (post: Pick<MotelPost, 'towerId'>) => post.towerId != null

/** The least and the most among a building's rooms; 0 where no room says it. */
export function range(post: Pick<MotelPost, 'motel'>, key: 'money' | 'area' | 'capacity') {
  const values = (post.motel ?? []).map(room => room[key]).filter(value => value !== null)
  return values.length ? [Math.min(...values), Math.max(...values)] : [0, 0]
}

export const roomPrice = (post: { money: number | null }) => `${money(post.money ?? 0)} VNĐ/phòng`
/** What someone who looks for a room would pay. */
export const wantedPrice = (post: { moneyFrom: number | null; moneyTo: number | null }) =>
  `${money(post.moneyFrom ?? 0)} - ${money(post.moneyTo ?? 0)} VNĐ/phòng`
/** The same as administrators read it, and the one who wrote it. */
export const monthlyWish = (post: { moneyFrom: number | null; moneyTo: number | null }) =>
  `${[post.moneyFrom, post.moneyTo].map(bound => LumoStringUtils.convertToUnit(bound ?? 0)).join(' - ')} VNĐ/Tháng`
export function postPrice(post: Pick<MotelPost, 'towerId' | 'motel' | 'money'>, currency = ' VNĐ') {
  return isTower(post) ? range(post, 'money').map(money).join(' - ') + currency : roomPrice(post)
}
export function postArea(post: Pick<MotelPost, 'towerId' | 'motel' | 'area'>) {
  return `${isTower(post) ? range(post, 'area').join(' - ') : (post.area ?? 0)} m2`
}
export function postCapacity(post: Pick<MotelPost, 'towerId' | 'motel' | 'capacity'>) {
  return isTower(post) ? range(post, 'capacity')[1]! : (post.capacity ?? 0)
}
/** Who shares a room isn't asked how many it holds: those who live there, and those who are looked for. */
export const sharedCapacity = (post: Pick<PostRoommate, 'capacity' | 'numberTenantCurrent' | 'numberFindTenant'>) =>
  post.capacity ?? (post.numberTenantCurrent ?? 0) + (post.numberFindTenant ?? 0)

const line = (place: Place, ...keys: Named[]) =>
  keys.map(key => (place[key] ? `${place[key]}, ` : '')).join('') + (place.provinceName ?? '')
export const fullAddress = (place: Place) => line(place, 'addressDetail', 'wardsName', 'districtName')
export const areaAddress = (place: Place) => line(place, 'wardsName', 'districtName')
/** All that a visitor gets to see who has not signed in. */
export const shortAddress = (place: Place) => line(place, 'districtName')
