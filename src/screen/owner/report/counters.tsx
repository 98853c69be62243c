/*
 * Shows the room and renter counts of one day, with a row above them to choose another. The day
 * lives in the controller: choosing one there loads the summary anew, and this observer draws the
 * result.
 */
import { observer } from 'mobx-react-lite'
import { DateDialog } from '~/kit/dialogs'
import { Navigator } from '~/kit/navigator/navigator'
import { RecordFigures } from '~/kit/record_page/record_figures'
import { Section } from '~/kit/scaffold/section'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import styles from './report.module.css'
import type { ReportController } from './report_controller'
import { TimeRow } from './time_row'

/**
 * Label and key of each count, in the order shown. `as const` keeps the keys literal, so that
 * `summary[key]` is checked against the summary's type.
 */
const counters = [
  ['Tổng số phòng', 'totalMotel'],
  ['Số phòng đã thuê', 'totalMotelRented'],
  ['Số phòng còn trống', 'totalMotelAvailable'],
  ['Số người đã thuê', 'totalRenterRented'],
] as const

export const Counters = observer(({ controller }: { controller: ReportController }) => {
  const choose = async () => {
    // Today is the last day on offer, worked out at each opening so that it stays right past
    // midnight. A dismissed dialog leaves day and figures as they are.
    const day = await Navigator.push(DateDialog, { value: controller.day, last: new Date() })
    if (day) controller.chooseDay(day)
  }
  return (
    <>
      <TimeRow label="Ngày: " value={LumoDateUtils.getDDMM(controller.day)} onPressed={choose} />
      <RecordFigures record={controller.summary}>
        {summary => (
          <Section>
            <dl className={styles.counters}>
              {counters.map(([label, key]) => (
                <div key={key}>
                  <dt>{label}</dt>
                  <dd>{summary[key] ?? 0}</dd>
                </div>
              ))}
            </dl>
          </Section>
        )}
      </RecordFigures>
    </>
  )
})
