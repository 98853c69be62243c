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

/** What a post says about its room, as the room has just been changed; what its host wrote for the post itself stays. */
export function factsOfRoom(room: MotelRoom): Partial<MotelPost> {
  const { type, capacity, description, images, linkVideo, ...facts } = postOfRoom(room)
  return facts
}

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
