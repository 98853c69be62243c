import { useState } from 'react'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { TextButton } from '~/kit/button/lumo_button'
import { DateField } from '~/kit/form/date_field'
import { draftOf } from '~/kit/form/draft'
import { FormDialog } from '~/kit/form/form_dialog'
import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { moveInDays, type RentalDates } from './rental_dates'
import styles from './renter.module.css'

export default function RentalDatesDialog(given: RentalDates & Gives<RentalDates>) {
  const route = useRoute()
  const [dates] = useState(() => draftOf<RentalDates>({ fromDate: given.fromDate, toDate: given.toDate }))
  const apply = () => {
    const { fromDate, toDate } = dates
    const fault =
      (!fromDate && 'Bạn chưa chọn ngày bắt đầu') ||
      (!toDate && 'Bạn chưa chọn ngày kết thúc') ||
      (toDate! < fromDate! && 'Vui lòng chọn ngày kết thúc sau ngày bắt đầu')
    if (fault) LumoAlert.showError(fault)
    else route.close({ fromDate, toDate })
  }
  const field = { ...moveInDays, of: dates, format: LumoDateUtils.getDDMMYY }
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
