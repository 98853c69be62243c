import { moment } from '../engine/store'
import { numbers } from '../pictures/paint'

/** The demo data is the same at every start, but for its dates, which follow the clock. */
export const random = numbers(20_240_601)
export const between = (from: number, to: number) => from + Math.floor(random() * (to - from + 1))
export const chance = (part: number) => random() < part
export const one = <T>(items: readonly T[]): T => items[between(0, items.length - 1)]!
export const some = <T>(items: readonly T[], count: number): T[] => {
  const left = [...items]
  return Array.from({ length: Math.min(count, left.length) }, () => left.splice(between(0, left.length - 1), 1)[0]!)
}

const started = Date.now()
/** A moment so many days ago. */
export const ago = (days: number) => moment(started - days * 86_400_000)
/** Ages of so many things that have happened in the past year, the oldest first and most of them lately. */
export const ages = (count: number) => Array.from({ length: count }, (_, at) => 340 * (1 - (at + 1) / count) ** 2)
/** The morning of a day, so many months ago. */
export function monthDay(months: number, date: number) {
  const [year = 0, month = 0] = ago(0).split('-').map(Number)
  return new Date(Date.UTC(year, month - 1 - months, date, 9)).toISOString().slice(0, -1)
}
/** Midnight of the day in so many days. */
export const day = (days: number) => `${ago(-days).slice(0, 10)}T00:00:00`
