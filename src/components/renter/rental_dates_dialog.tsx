/*
 * Asks for a first and a last day and answers the `Navigator.push` in `useRentalDates` with both.
 * Edits go to a draft, so the list keeps its present filter until the dialog closes with a value.
 */
import { useState } from 'react'
import { TextButton } from '~/kit/button/lumo_button'
import { DateField } from '~/kit/form/date_field'
import { draftOf } from '~/kit/form/draft'
import { FormDialog } from '~/kit/form/form_dialog'
import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { type Fault, isRefused } from '~/kit/text_field/faults'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { moveInDays, type RentalDates } from './rental_dates'
import styles from './renter.module.css'

/**
 * The order is checked only once both days are there, so an empty field gets just its own message.
 * From the 10th to the 5th is refused at `toDate`.
 */
const faults = ({ fromDate, toDate }: RentalDates): Fault[] => [
  !fromDate && ['Bạn chưa chọn ngày bắt đầu', 'fromDate'],
  !toDate && ['Bạn chưa chọn ngày kết thúc', 'toDate'],
  !!fromDate && !!toDate && toDate < fromDate && ['Vui lòng chọn ngày kết thúc sau ngày bắt đầu', 'toDate'],
]

export default function RentalDatesDialog(given: RentalDates & Gives<RentalDates>) {
  const route = useRoute()
  const [dates] = useState(() => draftOf<RentalDates>({ fromDate: given.fromDate, toDate: given.toDate }))
  const apply = () => {
    // Closes with a plain copy of the two days, not with the draft that the fields are bound to.
    if (!isRefused(() => faults(dates))) route.close({ ...dates })
  }
  const field = { ...moveInDays, of: dates, format: LumoDateUtils.getDDMMYY }
  // The button for all days is there only if a start day was given. It bypasses `faults` and
  // closes with two nulls; that object is still truthy, so `useRentalDates` stores it and the
  // filter is cleared.
  return (
    <FormDialog title="Lọc" yes={{ text: 'Áp dụng', press: apply }}>
      <p>Ngày thuê dự kiến</p>
      <div className={styles.dates}>
        <DateField {...field} at="fromDate" hintText="Từ ngày" />
        -
        <DateField {...field} at="toDate" hintText="Đến ngày" />
      </div>
      {given.fromDate && <TextButton text="Xem mọi ngày" onPressed={() => route.close({ fromDate: null, toDate: null })} />}
    </FormDialog>
  )
}
