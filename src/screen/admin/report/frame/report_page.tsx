/*
 * Turns a list of views into a page that loads and draws them for one shared time. The page makes
 * a single `ReportController` from the loads of the views, and each `View` finds its record by its
 * place in that list. A tap on the head chooses other days and a pull goes back to today; both
 * change the controller's time and load again.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { MdAccessTime, MdArrowDropDown } from 'react-icons/md'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordFigures } from '~/kit/record_page/record_figures'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { Section } from '~/kit/scaffold/section'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import type { ReportTime } from '../choose_time/choose_time_screen'
import styles from './report.module.css'
import { type Load, ReportController } from './report_controller'

/** One chart with its tiles. */
export interface ReportView<T> {
  load: Load<T>
  /**
   * `series` names the days covered, such as "01/03 Đến 31/03"; a ranking makes no use of it.
   */
  draw: (data: T, series: string) => ReactNode
}
export interface Report {
  title: string
  views: ReportView<any>[]
  isInTurn?: boolean
}

const { getDDMM, getDDMMYY } = LumoDateUtils

/** A report for administrators: its time at the top, and a chart for each group of figures. */
export const ReportPage = observer(({ title, views, isInTurn }: Report) => {
  // The controller takes only the loads, in the order of the views: `records[2]` belongs to
  // `views[2]`.
  const report = useController(
    () =>
      new ReportController(
        views.map(({ load }) => load),
        isInTurn,
      ),
  )
  const { from, to } = report.time
  const series = `${getDDMM(from)} Đến ${getDDMM(to)}`
  return (
    <Scaffold title={title} top={<Head time={report.time} onPressed={report.chooseTime} />} onRefresh={report.refresh}>
      {views.map(({ draw }, at) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the views never change places
        <View key={at} report={report} at={at} draw={data => draw(data, series)} />
      ))}
    </Scaffold>
  )
})

/**
 * It observes on its own, as the record is read here and not in `ReportPage`.
 */
const View = observer(({ report, at, draw }: { report: ReportController; at: number; draw: (data: any) => ReactNode }) => {
  // One that still has figures from before, or a fault of its own, is drawn even when the first
  // record has failed.
  const record = report.records[at]!
  // It waits for the first one, whose place tells what went wrong.
  if (!record.value && record.fault === null && report.hasFailed(record)) return null
  return (
    <Section>
      <RecordFigures record={record} isWaiting={report.isWaitingFor(record)} hasFailed={report.hasFailed(record)}>
        {draw}
      </RecordFigures>
    </Section>
  )
})

const Head = ({ time: { from, to }, onPressed }: { time: ReportTime; onPressed: () => void }) => (
  <button type="button" className={styles.head} onClick={onPressed}>
    <MdAccessTime />
    {+from === +to ? (
      <span>
        <b>Ngày: </b>
        {getDDMMYY(from)}
      </span>
    ) : (
      <>
        <span>
          <b>Từ: </b>
          {getDDMMYY(from)}
        </span>
        <span>
          <b>Đến: </b>
          {getDDMMYY(to)}
        </span>
      </>
    )}
    <MdArrowDropDown />
  </button>
)
