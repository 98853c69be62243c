/*
 * Lets the user mark months in a grid of one year and gives the days they span. Months are counted
 * as year * 12 + month, so comparing, sorting and ranges across years need only plain numbers. The
 * year shown is separate from the marks, which therefore survive paging.
 */
import { useState } from 'react'
import { MdChevronLeft, MdChevronRight } from 'react-icons/md'
import { TextButton } from '~/kit/button/lumo_button'
import type { DateRange } from '~/kit/form/date_range_dialog'
import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { DialogFrame } from './dialog_frame'
import styles from './month_dialog.module.css'

const first = 1900 * 12

/** One month up to this one, or with `range` several in a row; gives their first and last day, but none after today. */
export default function MonthDialog({ range }: { range?: boolean } & Gives<DateRange>) {
  const route = useRoute()
  const today = new Date()
  // The current month, in the same count: May 2024 is 2024 * 12 + 4 = 24292. Later months are
  // disabled, as is paging to a year after it.
  const last = today.getFullYear() * 12 + today.getMonth()
  const [year, setYear] = useState(today.getFullYear())
  const [marked, setMarked] = useState<number[]>([]) // months since the year 0, one or two
  // With nothing marked both are -1, which matches no month; with one marked, `to` equals `from`.
  const [from = -1, to = from] = marked

  // In a range the second month may be earlier than the first, hence the sorting. A third tap
  // starts over with that month alone.
  const mark = (month: number) =>
    setMarked(range && marked.length === 1 && month !== from ? [from, month].sort((a, b) => a - b) : [month])
  const confirm = () => {
    if (!marked.length) return route.close()
    // Day 0 of the following month is the last day of this one: for 24292 that is day 0 of June,
    // so 31 May.
    const end = new Date(Math.floor(to / 12), (to % 12) + 1, 0)
    route.close({ from: new Date(Math.floor(from / 12), from % 12), to: end < today ? end : today })
  }
  return (
    <DialogFrame
      title={
        <span className={styles.head}>
          <button type="button" aria-label="Năm trước" disabled={year * 12 <= first} onClick={() => setYear(year - 1)}>
            <MdChevronLeft />
          </button>
          {year}
          <button type="button" aria-label="Năm sau" disabled={year * 12 + 12 > last} onClick={() => setYear(year + 1)}>
            <MdChevronRight />
          </button>
        </span>
      }
      actions={
        <>
          <TextButton text="CANCEL" color="var(--text-soft)" onPressed={() => route.close()} />
          <TextButton text="OK" onPressed={confirm} />
        </>
      }
    >
      <div className={styles.months}>
        {Array.from({ length: 12 }, (_, at) => {
          const month = year * 12 + at
          return (
            <button
              type="button"
              key={month}
              disabled={month > last}
              aria-pressed={month >= from && month <= to}
              onClick={() => mark(month)}
            >
              Tháng {at + 1}
            </button>
          )
        })}
      </div>
    </DialogFrame>
  )
}
