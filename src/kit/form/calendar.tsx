/*
 * Wraps react-day-picker in Vietnamese for one day or a range, with days outside the bounds
 * disabled.
 */
import { DayPicker, type PropsRangeRequired, type PropsSingle } from 'react-day-picker'
import { vi } from 'react-day-picker/locale/vi'
import 'react-day-picker/style.css'
import styles from './calendar.module.css'

type CalendarProps = (PropsRangeRequired | PropsSingle) & {
  /** The bounds; it opens inside them, whatever the value is. */
  first?: Date
  last?: Date
  value?: Date
}

/**
 * The opening month is that of the value, or of today, held between the bounds: with last on 1
 * January 2021 and no value, a later today opens January 2021.
 */
export const Calendar = ({ first = new Date(1900, 0, 1), last = new Date(2100, 11, 31), value, ...props }: CalendarProps) => (
  <DayPicker
    {...props}
    className={styles.calendar}
    locale={vi}
    captionLayout="dropdown"
    formatters={{
      formatMonthDropdown: month => `Tháng ${month.getMonth() + 1}`,
      // getDay counts from Sunday as 0: Monday is 1 and becomes T2, Saturday T7, Sunday CN.
      formatWeekdayName: day => (day.getDay() ? `T${day.getDay() + 1}` : 'CN'),
    }}
    navLayout="around"
    startMonth={first}
    endMonth={last}
    disabled={{ before: first, after: last }}
    defaultMonth={new Date(Math.min(Math.max(+(value ?? new Date()), +first), +last))}
  />
)
