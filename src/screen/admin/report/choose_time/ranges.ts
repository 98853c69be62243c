import type { DateRange } from '~/kit/form/date_range_dialog'
import { LumoDateUtils as days, startOfDay } from '~/utils/lumo_date_utils'

export const today = () => startOfDay(new Date())
/** Counted by the calendar: where the clocks are changed, not every day has 24 hours. */
const ago = (count: number) => {
  const day = today()
  day.setDate(day.getDate() - count)
  return day
}

type Option = [label: string, from: () => Date, to: () => Date]
/** The ready-made ranges, by tab. The first one of a tab is taken by a tap on the tab itself. */
const offers: [tab: string, Option[]][] = [
  [
    'Ngày',
    [
      ['Hôm nay: ', today, today],
      ['Hôm qua: ', days.getYesterdayDATETIME, days.getYesterdayDATETIME],
    ],
  ],
  [
    'Tuần',
    [
      ['Tuần này: ', days.getFirstDayOfWeekDATETIME, today],
      ['7 ngày qua: ', () => ago(7), today],
      ['Tuần trước: ', days.getFirstDayOfLastWeekDATETIME, days.getEndDayOfLastWeekDATETIME],
    ],
  ],
  [
    'Tháng',
    [
      ['Tháng này: ', days.getFirstDayOfMonthDATETIME, today],
      ['30 ngày qua: ', () => ago(30), today],
      ['Tháng trước: ', days.getFirstDayOfLastMonthDATETIME, days.getEndDayOfLastMonthDATETIME],
    ],
  ],
  [
    'Năm',
    [
      ['Năm này: ', days.getFirstDayOfThisYearDATETIME, today],
      ['Năm trước: ', days.getFirstDayOfLastYearDATETIME, days.getEndDayOfLastYearDATETIME],
    ],
  ],
]

/** As of today. */
export const ranges = () =>
  offers.map(([tab, options]) => ({ tab, options: options.map(([label, from, to]) => ({ label, from: from(), to: to() })) }))

export const isSame = (one: DateRange, other: DateRange) => +one.from === +other.from && +one.to === +other.to
