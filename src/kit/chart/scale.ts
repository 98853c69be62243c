import { LumoStringUtils } from '~/utils/lumo_string_utils'

const units = [
  [1e9, ' tỷ'],
  [1e6, ' tr'],
  [1e3, ' N'],
] as const

/** The whole amount; a part of a unit counts in small numbers only. */
export const wholeNumber = (value: number) =>
  Number.isInteger(value) || Math.abs(value) >= 1000
    ? LumoStringUtils.convertToMoney(value)
    : `${+value.toFixed(2)}`.replace('.', ',')

/** 1,2 tr: for an axis, where there is no room for the whole amount. */
export function shortNumber(value: number) {
  if (Math.abs(value) < 10_000) return wholeNumber(value)
  // What would round up to a thousand of its unit belongs to the next one.
  const [size, name] = units.find(([size]) => Math.abs(value) >= size * 0.9995)!
  const short = value / size
  return (Math.abs(short) < 100 ? short.toFixed(1).replace(/\.0$/, '') : short.toFixed(0)).replace('.', ',') + name
}

/** Round numbers from below the least value to above the greatest, 0 among them; `top` is reached in any case. */
export function ticks(values: number[], top = 0) {
  const least = Math.min(0, ...values)
  const most = Math.max(top, ...values, least + Number.EPSILON)
  const rough = (most - least) / 4
  const power = 10 ** Math.floor(Math.log10(rough))
  const nice = [1, 2, 2.5, 5, 10].find(step => step * power >= rough * 0.999)! * power
  const step = values.every(Number.isInteger) ? Math.max(1, Math.ceil(nice)) : nice
  const from = Math.floor(least / step)
  const to = Math.max(Math.ceil(most / step - 1e-9), from + 1)
  return Array.from({ length: to - from + 1 }, (_, at) => (from + at) * step)
}
