/*
 * Draws a place in a given city: a street with its ward, a lane and a landmark nearby, together
 * with the address that rooms and requests store. The dearness of the city goes along, to scale
 * the rent.
 */
import { withPlaceNames } from '../domain/listing'
import { wards } from '../domain/places'
import { districtCentres } from './addresses'
import { between, one } from './random'

/** Where hosts have their houses: the districts of a city, and how dear it is. */
const cities = [
  { districts: districtCentres.slice(0, 9), dearness: 1 },
  { districts: districtCentres.slice(9, 17), dearness: 1.1 },
  { districts: districtCentres.slice(17, 20), dearness: 0.75 },
  { districts: districtCentres.slice(20), dearness: 0.6 },
]
export const [hanoi, saigon, danang, cantho] = cities as [City, City, City, City]
export type City = (typeof cities)[number]

/**
 * Keyed by district and ward name together, so that wards of the same name in two districts stay
 * apart.
 */
const wardIds = new Map([...wards.values()].map(({ id, parent, name }) => [`${parent} ${name}`, id]))

export type Place = ReturnType<typeof placeIn>
export function placeIn(city: City) {
  const [district, , , streets, near] = one(city.districts)
  const [street, ward] = one(streets)
  const id = wardIds.get(`${district} ${ward}`)!
  // Cities are compared by identity, so pass one of the four constants above; any other object
  // would get 92.
  const province = city === hanoi ? 1 : city === saigon ? 79 : city === danang ? 48 : 92
  // Drawn once, so that the address, the title and the description name the same lane.
  const lane = between(2, 380)
  const address = { province, district, wards: id, address_detail: `Số ${between(1, 88)}, ngõ ${lane} ${street}` }
  return { street, lane, near: one(near), dearness: city.dearness, address: withPlaceNames(address) }
}
export const anyCity = () => one([hanoi, hanoi, hanoi, hanoi, saigon, saigon, saigon, danang, cantho])
