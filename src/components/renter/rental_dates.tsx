import { useState } from 'react'
import { MdCalendarMonth, MdEventAvailable } from 'react-icons/md'
import { AppBarButton } from '~/kit/appbar/lumo_appbar'
import { dialog, Navigator } from '~/kit/navigator/navigator'
import type { DateTime } from '~/utils/date_time'

const RentalDatesDialog = dialog(() => import('./rental_dates_dialog'))

export interface RentalDates {
  fromDate: DateTime | null
  toDate: DateTime | null
}

/** Between which days anyone may plan to move in. */
export const moveInDays = { first: new Date(2022, 0, 1), last: new Date(2050, 0, 1) }

/** Narrows a list to renters who mean to move in between two days. */
export function useRentalDates() {
  const [dates, setDates] = useState<RentalDates>({ fromDate: null, toDate: null })
  const choose = async () => {
    const chosen = await Navigator.push(RentalDatesDialog, dates)
    if (chosen) setDates(chosen)
  }
  return {
    query: dates,
    button: (
      <AppBarButton
        label="Lọc theo ngày thuê"
        icon={dates.fromDate ? <MdEventAvailable /> : <MdCalendarMonth />}
        onPressed={choose}
      />
    ),
  }
}
