import { roomStatus } from '~/const/status'
import type { MotelPost } from '~/model/motel_post'
import type { MotelRoom } from '~/model/motel_room'
import type { Tower } from '~/model/tower'
import { addressKeys, amenityFlags, pick } from '../../place_facts'

const common = [
  ...(['type', 'capacity', 'area', 'numberFloor', 'money', 'deposit', 'phoneNumber', 'description'] as const),
  ...addressKeys,
  ...amenityFlags,
]
const shared = (place: MotelRoom | Tower) => ({
  ...pick(place, common),
  sex: place.sex ?? 0, // without one, a post would be read as for women only
  hourOpen: place.hourOpen ?? 0,
  minuteOpen: place.minuteOpen ?? 0,
  hourClose: place.hourClose ?? 0,
  minuteClose: place.minuteClose ?? 0,
})

export const postOfRoom = (room: MotelRoom) => ({
  ...shared(room),
  motelId: room.id,
  motelName: room.motelName ?? '',
  images: room.images ?? [],
  linkVideo: room.videoLink,
  moServicesReq: room.moServicesReq ?? [],
  hasWifi: room.hasWifi ?? true,
  // Rooms may leave it out, and it can't be typed in a post.
  quantityVehicleParked: room.quantityVehicleParked ?? 0,
})

export const postOfTower = (tower: Tower) => ({
  ...shared(tower),
  towerId: tower.id,
  towerName: tower.towerName,
  images: tower.images ?? [],
  linkVideo: tower.videoLink,
  moServicesReq: tower.towerService ?? [],
  hasWifi: tower.hasWifi,
  quantityVehicleParked: tower.quantityVehicleParked,
  motel: offeredRooms(tower),
})

export const offeredRooms = ({ motel }: Tower) =>
  (motel ?? []).filter(({ status, isSupportManageMotel }) => status === roomStatus.ready && isSupportManageMotel === true)

export type Place = MotelRoom | Tower
export const isRoom = (place: Place): place is MotelRoom => 'motelName' in place

/** Can be written anew for the post itself. */
const own: (keyof MotelPost)[] = ['type', 'capacity', 'description', 'images', 'linkVideo', 'motel']

/** What every post says about its place as that is, since nobody can write it there. */
export function factsOf(place: Place) {
  const copy: Partial<MotelPost> = isRoom(place)
    ? { ...postOfRoom(place), moServicesReq: place.moServicesReq } // without any, those of the post stay
    : postOfTower(place)
  const isFact = (key: keyof MotelPost) => !own.includes(key) && copy[key] !== null
  return pick(copy, (Object.keys(copy) as (keyof MotelPost)[]).filter(isFact))
}
