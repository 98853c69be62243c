import type { DateTime } from './date_time'

type Shown = 'local' | 'as received'
const two = (value: number) => String(value).padStart(2, '0')

const fields = {
  yyyy: (date: Date) => String(date.getFullYear()).padStart(4, '0'),
  MM: (date: Date) => two(date.getMonth() + 1),
  dd: (date: Date) => two(date.getDate()),
  HH: (date: Date) => two(date.getHours()),
  mm: (date: Date) => two(date.getMinutes()),
  ss: (date: Date) => two(date.getSeconds()),
}

/** A missing date is an empty text. Some screens show the fields that the server wrote, without turning them into local time. */
const format =
  (pattern: string) =>
  (date: Date | DateTime | null | undefined, shown: Shown = 'local') => {
    if (!date) return ''
    const local = date instanceof Date ? date : shown === 'local' ? date.toDate() : date.asReceived()
    return pattern.replace(/yyyy|MM|dd|HH|mm|ss/g, field => fields[field as keyof typeof fields](local))
  }

/** The start of a day, counted from today; a day or month of 0 is the last one before. */
const day = (build: (year: number, month: number, day: number, weekday: number) => [number, number, number]) => () => {
  const now = new Date()
  const [year, month, date] = build(now.getFullYear(), now.getMonth() + 1, now.getDate(), now.getDay() || 7)
  return new Date(year, month - 1, date)
}

/** Its midnight. */
export const startOfDay = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate())

export const LumoDateUtils = {
  getYYMMDD: format('yyyy-MM-dd'),
  getDDMMYY: format('dd-MM-yyyy'),
  getDDMMYY4: format('dd/MM/yyyy'),
  getDDMMYY3: format('dd-MM-yyyy HH:mm'),
  getDDMM: format('dd/MM'),
  getHHMM: format('HH:mm'),
  getHHMMSS: format('HH:mm:ss'),

  // The bounds of the reports' time ranges. The "end" ones are the start of the last day.
  getYesterdayDATETIME: day((y, m, d) => [y, m, d - 1]),
  getFirstDayOfWeekDATETIME: day((y, m, d, w) => [y, m, d - w + 1]),
  getFirstDayOfLastWeekDATETIME: day((y, m, d, w) => [y, m, d - w - 6]),
  getEndDayOfLastWeekDATETIME: day((y, m, d, w) => [y, m, d - w]),
  getFirstDayOfMonthDATETIME: day((y, m) => [y, m, 1]),
  getFirstDayOfLastMonthDATETIME: day((y, m) => [y, m - 1, 1]),
  getEndDayOfLastMonthDATETIME: day((y, m) => [y, m, 0]),
  getFirstDayOfThisYearDATETIME: day(y => [y, 1, 1]),
  getFirstDayOfLastYearDATETIME: day(y => [y - 1, 1, 1]),
  getEndDayOfLastYearDATETIME: day(y => [y, 1, 0]),
}
