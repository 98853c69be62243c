import { amenities, areaIds, moreAmenities } from '~/model/listing'
import { bool, int, list, type Of, real, record, text } from '~/model/record'

const flags = { ...amenities, ...moreAmenities }
const flagKeys = Object.keys(flags) as (keyof typeof flags)[]

/** What the searches for rooms, for people who look for one, and for roommates filter by. */
export const MotelPostReq = record({
  listType: list(int),
  sortBy: text,
  descending: bool,
  moneyFrom: real,
  moneyTo: real,
  ...areaIds,
  ...flags,
})
export interface MotelPostReq extends Of<typeof MotelPostReq> {}
export { MotelPostReq as PostFindRoomFilter, MotelPostReq as PostRoommateFilter }

const withFraction = (amount: number | null) => (Number.isInteger(amount) ? amount!.toFixed(1) : amount)

/** The filter as a search sends it: false means "no matter" for an amenity, and prices carry a fraction. */
export const filterQuery = (filter: MotelPostReq): { [K in keyof MotelPostReq]?: string | number | boolean | null } => ({
  ...Object.fromEntries(flagKeys.filter(name => filter[name]).map(name => [name, true])),
  province: filter.province,
  district: filter.district,
  wards: filter.wards,
  moneyFrom: withFraction(filter.moneyFrom),
  moneyTo: withFraction(filter.moneyTo),
  sortBy: filter.sortBy,
  descending: filter.descending,
  listType: filter.listType && `[${filter.listType}]`,
})

/** Where the phone is, in the words of a map. */
export const LocationFindReq = record({
  name: text,
  street: text,
  isoCountryCode: text,
  country: text,
  postalcode: text,
  administrativeArea: text,
  subadministrativeArea: text,
  locality: text,
  sublocality: text,
  thoroughfare: text,
  subthoroughfare: text,
})
export interface LocationFindReq extends Of<typeof LocationFindReq> {}
