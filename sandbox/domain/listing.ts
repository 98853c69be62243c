import { accept, type Fields, fields, refuseValue } from '../engine/fields'
import type { Call } from '../engine/router'
import type { Row, Values } from '../engine/store'
import { placeNamesOf } from './places'

/** What rooms, buildings and the three kinds of posts have in common. */
export const amenities =
  'has_wc has_window has_security has_free_move has_own_owner has_air_conditioner has_water_heater has_kitchen has_fridge has_washing_machine has_mezzanine has_bed has_wardrobe has_tivi has_pet has_balcony has_finger_print has_kitchen_stuff has_ceiling_fans has_curtain has_decorative_lights has_mattress has_mirror has_picture has_pillow has_shoes_rasks has_sofa has_table has_tree'

export const listing = {
  text: 'phone_number description address_detail',
  int: 'capacity type sex area province district wards hour_open minute_open hour_close minute_close number_floor quantity_vehicle_parked',
  money: 'money deposit electric_money water_money wifi_money park_money',
  bool: `has_wifi has_park ${amenities}`,
  texts: 'images',
}

const service = fields({
  text: 'service_name service_icon service_unit note',
  int: 'type_unit old_quantity quantity',
  price: 'service_charge',
  texts: 'images',
})
const furniture = fields({ text: 'name', int: 'quantity', texts: 'images' })

/** The charged services and the furniture that a body brings along. */
export function acceptParts(body: Values, servicesKey = 'mo_services'): Values {
  const parts = accept(body, fields({ records: `${servicesKey} furniture` }))
  const [services, things] = [parts[servicesKey], parts.furniture]
  return {
    ...(services && { [servicesKey]: services.map((item: Values) => ({ ...accept(item, service), id: item.id ?? null })) }),
    ...(things && { furniture: things.map((item: Values) => ({ images: [], ...accept(item, furniture) })) }),
  }
}

/** Codes and times of day go from 0 to these. */
const limits: Record<string, number> = { type: 4, sex: 2, hour_open: 23, hour_close: 23, minute_open: 59, minute_close: 59 }
const counts = 'capacity area number_floor quantity_vehicle_parked'.split(' ')

/** What a body says about a room, a building or a post. */
export function acceptListing(body: Values, allowed: Fields, clearable: string[], servicesKey?: string): Values {
  const values = { ...accept(body, allowed, clearable), ...acceptParts(body, servicesKey) }
  for (const key of [...Object.keys(limits), ...counts])
    if (values[key] < 0 || values[key] > (limits[key] ?? 100_000)) refuseValue(key)
  return withPlaceNames(values)
}

export const withPlaceNames = (values: Values): Values => ({ ...values, ...placeNamesOf(values) })

/** Text for comparing: no marks, no case. */
export const fold = (text: unknown) =>
  String(text ?? '')
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/đ/gi, 'd')
    .toLowerCase()

/** Whether a moment lies in a range of days, both included; a bound that is not given bounds nothing. */
export const between = (time: string | null | undefined, from?: string, to?: string) =>
  (from === undefined && to === undefined) || (!!time && (!from || time.slice(0, 10) >= from) && (!to || time.slice(0, 10) <= to))

/** A search that every word of the typed text must meet. "Quận 7" is one word, and not in "Quận 70". */
export function matcher(search: string | undefined) {
  const words = fold(search).match(/(quan|phuong) \d+|[^\s,]+/g) ?? []
  const holds = (text: string, word: string) =>
    word.includes(' ') ? text.split(word).some((rest, at) => at > 0 && !/^\d/.test(rest)) : text.includes(word)
  return (...texts: unknown[]) => {
    const text = words.length > 0 ? fold(texts.join(' ')) : ''
    return words.every(word => holds(text, word))
  }
}

const numberOf = (text: string | undefined) => (text === undefined || Number.isNaN(Number(text)) ? null : Number(text))

/** What a post costs: a range for each thing that it offers. */
export type Prices = (post: Row) => [from: number, to: number][]

/** Narrows and sorts posts the way the search screens and the filter sheet ask. */
export function searchPosts(query: Call['query'], posts: Row[], prices: Prices) {
  const meets = matcher(query.search)
  const areas = (['province', 'district', 'wards'] as const)
    .map(key => [key, numberOf(query[key])] as const)
    .filter(([, id]) => id !== null)
  const flags = amenities.split(' ').filter(flag => query[flag] === 'true')
  const types = (query.list_type ?? '').match(/\d+/g)?.map(Number) ?? []
  const [from, to] = [numberOf(query.money_from) ?? 0, numberOf(query.money_to) ?? Number.POSITIVE_INFINITY]
  const isAnyPrice = from <= 0 && to >= 20_000_000 // all that the filter sheet can choose from: no price was chosen there
  const found = posts.filter(
    post =>
      areas.every(([key, id]) => post[key] === id) &&
      flags.every(flag => post[flag] === true) &&
      (types.length === 0 || types.includes(post.type)) &&
      (!query.phone_number || post.phone_number === query.phone_number) &&
      (isAnyPrice || prices(post).some(([low, high]) => high >= from && low <= to)) &&
      meets(post.title, post.address_detail, post.wards_name, post.district_name, post.province_name),
  )
  const order = query.descending === 'false' ? 1 : -1
  const key = (post: Row) =>
    query.sort_by === 'money'
      ? Math.min(...prices(post).flat())
      : Date.parse(query.sort_by === 'updated_at' ? post.updated_at : post.created_at)
  return found
    .map(post => ({ post, key: key(post) }))
    .sort((one, other) => (one.key - other.key) * order)
    .map(({ post }) => post)
}
