/*
 * Shows income over a span of months as four tiles with totals and a chart of one of them. The
 * controller holds the months and the loaded overview, while the tile that is pressed is the
 * view's own state. Choosing another tile therefore redraws the chart from figures already here,
 * and only choosing other months sends a request.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { Chart } from '~/kit/chart/chart'
import { MonthDialog } from '~/kit/dialogs'
import type { DateRange } from '~/kit/form/date_range_dialog'
import { Navigator } from '~/kit/navigator/navigator'
import { RecordFigures } from '~/kit/record_page/record_figures'
import { Section } from '~/kit/scaffold/section'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import styles from './report.module.css'
import type { ReportController } from './report_controller'
import { TimeRow } from './time_row'

/** What is shown of each month, and the key of its sum over all of them. */
const series = [
  { label: 'Tổng', title: 'Doanh thu tổng', sum: 'totalFinal', key: 'totalFinal' },
  { label: 'Phòng', title: 'Doanh thu tiền phòng', sum: 'totalMoneyMotel', key: 'totalMoneyMotel' },
  { label: 'Dịch vụ', title: 'Doanh thu dịch vụ', sum: 'totalMoneyService', key: 'totalMoneyService' },
  { label: 'Giảm giá', title: 'Số tiền giảm giá', sum: 'totalDiscount', key: 'discount' },
] as const

/**
 * `getMonth()` counts from 0, hence the 1 added: a range from 1 to 31 March gives 2 at both ends
 * and reads "Tháng 3". Ends in differing months are written out as two dates.
 */
const span = ({ from, to }: DateRange) =>
  from.getMonth() === to.getMonth()
    ? `Tháng ${to.getMonth() + 1}`
    : `${LumoDateUtils.getDDMM(from)} đến ${LumoDateUtils.getDDMM(to)}`

export const Turnover = observer(({ controller }: { controller: ReportController }) => {
  // Keeps the entry of `series` itself, not a copy: the tiles compare by identity to find the
  // pressed one, which works because the list is made once for the module.
  const [shown, show] = useState<(typeof series)[number]>(series[0])
  const choose = async () => {
    // Without an answer from the dialog the months stay and nothing is loaded.
    const months = await Navigator.push(MonthDialog, { range: true })
    if (months) controller.chooseMonths(months)
  }
  // Missing sums and values count as 0, and missing charts give no columns. A tile reads its `sum`
  // from the overview while its columns read `key` from each month: for discounts that is
  // `totalDiscount` above and `discount` below.
  return (
    <>
      <TimeRow label="Tháng bắt đầu và kết thúc: " value={span(controller.months)} onPressed={choose} />
      <RecordFigures record={controller.overview}>
        {overview => (
          <>
            <div className={styles.tiles}>
              {series.map(one => (
                <button type="button" key={one.label} aria-pressed={one === shown} onClick={() => show(one)}>
                  {one.label}
                  <b>{LumoStringUtils.convertToMoney(overview[one.sum] ?? 0)} VNĐ</b>
                </button>
              ))}
            </div>
            <Section>
              <Chart
                title={shown.title}
                columns
                points={(overview.charts ?? []).map(month => ({
                  label: `Tháng ${month.month ?? 0}`,
                  value: month[shown.key] ?? 0,
                }))}
              />
            </Section>
          </>
        )}
      </RecordFigures>
    </>
  )
})
