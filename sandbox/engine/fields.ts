import { refuse } from './refusal'
import type { Values } from './store'

const isDate = (value: unknown) => typeof value === 'string' && /^\d{4}-\d\d-\d\d/.test(value) && !Number.isNaN(Date.parse(value))
const isAmount = (value: unknown) => typeof value === 'number' && value >= 0 && value <= 1e15
const kinds = {
  text: (value: unknown) => typeof value === 'string' && value.length <= 20_000,
  int: Number.isSafeInteger,
  /** An amount, never less than nothing; it is kept in whole dong. */
  money: isAmount,
  /** The price of one unit, which may have a fraction: 3500.5 a kWh. */
  price: isAmount,
  bool: (value: unknown) => typeof value === 'boolean',
  date: isDate,
  texts: (value: unknown) => Array.isArray(value) && value.length <= 200 && value.every(item => typeof item === 'string'),
  records: (value: unknown) =>
    Array.isArray(value) && value.length <= 500 && value.every(item => typeof item === 'object' && item !== null),
}
type Kind = keyof typeof kinds
export type Fields = Map<string, Kind>

/** Lists the keys that a sender may set, by the kind of value they take. */
export const fields = (keys: { [K in Kind]?: string }): Fields =>
  new Map(
    Object.entries(keys).flatMap(([kind, names]) =>
      names
        .trim()
        .split(/\s+/)
        .map(name => [name, kind as Kind] as const),
    ),
  )

/** What users call the fields they type into; other keys are only ever wrong in a program. */
const names: Record<string, string> = {
  name: 'Họ tên',
  email: 'Email',
  title: 'Tiêu đề',
  description: 'Mô tả',
  note: 'Ghi chú',
  area: 'Diện tích',
  capacity: 'Sức chứa',
  number_floor: 'Số tầng',
  quantity_vehicle_parked: 'Số chỗ để xe',
  money: 'Giá phòng',
  deposit: 'Tiền cọc',
  deposit_money: 'Tiền cọc',
  price: 'Giá',
  price_expected: 'Tiền phòng dự kiến',
  service_charge: 'Giá dịch vụ',
  quantity: 'Số lượng',
  amount_money: 'Số tiền',
}
export const refuseValue = (key: string): never => refuse(`${names[key] ?? `Dữ liệu "${key}"`} không hợp lệ`)

/**
 * Takes from a body what the sender may set. The app sends whole records, so other keys are ignored,
 * and null means "unchanged"; only the keys of `clearable` are emptied by it.
 */
export function accept(body: Values, allowed: Fields, clearable: string[] = []): Values {
  const taken: Values = {}
  for (const [key, kind] of allowed) {
    const value = body[key]
    if (value === null && clearable.includes(key)) taken[key] = null
    if (value == null) continue
    if (!kinds[kind](value)) refuseValue(key)
    taken[key] = kind === 'money' ? Math.round(value) : value
  }
  return taken
}

export function need(values: Values, texts: Record<string, string>) {
  for (const [key, text] of Object.entries(texts)) {
    const value = values[key]
    if (value == null || (typeof value === 'string' && !value.trim()) || (Array.isArray(value) && value.length === 0))
      refuse(text)
  }
}

/** A phone number in one spelling: it names accounts, and tells whose account a renter's is. */
export function phoneOf(given: unknown) {
  const phone = String(given ?? '')
    .replace(/\D/g, '')
    .replace(/^84(?=\d{9}$)/, '0')
  return /^0\d{9}$/.test(phone) ? phone : refuse('Số điện thoại không hợp lệ')
}
