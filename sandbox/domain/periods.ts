import { refuse } from '../engine/refusal'
import type { Call } from '../engine/router'
import { moment } from '../engine/store'

/** Days and months as reports ask for them. Both ends belong to a period. */
export interface Period {
  from: string
  to: string
}

const today = () => moment().slice(0, 10)
export function periodOf({ query }: Pick<Call, 'query'>): Period {
  const { date_from: from = today(), date_to: to = from } = query
  const isDay = (text: string) => /^\d{4}-\d\d(-\d\d)?$/.test(text) && !Number.isNaN(Date.parse(text))
  if (!isDay(from) || !isDay(to) || from > to || Number(to.slice(0, 4)) - Number(from.slice(0, 4)) > 10)
    refuse('Khoảng thời gian không hợp lệ')
  return { from, to }
}
export const isIn = ({ from, to }: Period, time: string) => time.slice(0, from.length) >= from && time.slice(0, to.length) <= to

/** Times have no zone, so they are worked out in one without summer time. */
const text = (...at: [year: number, month: number, day: number, hour?: number]) =>
  new Date(Date.UTC(...at)).toISOString().slice(0, -1)
const list = (length: number, at: (index: number) => string) => Array.from({ length }, (_, index) => at(index))

export function monthsOf({ from, to }: Period) {
  const [year, month] = [Number(from.slice(0, 4)), Number(from.slice(5, 7))]
  const length = (Number(to.slice(0, 4)) - year) * 12 + Number(to.slice(5, 7)) - month + 1
  return list(length, at => text(year, month - 1 + at, 1))
}

/** A day is shown by hours, up to two months by days, more within a year by its months, which start in January. */
export function slotsOf({ from, to }: Period) {
  const [first, last] = [new Date(from), new Date(to)]
  const days = Math.round((last.getTime() - first.getTime()) / 86_400_000) + 1
  const [year, month, day] = [first.getUTCFullYear(), first.getUTCMonth(), first.getUTCDate()]
  if (days === 1) return { type: 'hour', length: 13, times: list(24, hour => text(year, month, day, hour)) }
  if (days > 62 && year === last.getUTCFullYear())
    return { type: 'month', length: 7, times: monthsOf({ from: `${year}-01`, to }) }
  return { type: 'day', length: 10, times: list(days, at => text(year, month, day + at)) }
}
