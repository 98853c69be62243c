import { amenities, moreAmenities } from '~/model/listing'

type Flag = keyof typeof amenities | keyof typeof moreAmenities
/** What a building, its rooms and their posts say about their comfort. */
export const amenityFlags = Object.keys({ ...amenities, ...moreAmenities }) as Flag[]

/** Where it lies. */
export const addressKeys = [
  'province',
  'district',
  'wards',
  'provinceName',
  'districtName',
  'wardsName',
  'addressDetail',
] as const

export const pick = <T, K extends keyof T>(from: T, keys: readonly K[]) =>
  Object.fromEntries(keys.map(key => [key, from[key]])) as Pick<T, K>
