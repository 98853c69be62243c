/*
 * Holds the two periods of the report and the figures loaded for them. Months belong to `overview`
 * and the day to `summary`, so changing one period reloads only its own figures.
 */
import { makeAutoObservable, observableRef } from 'mobx'
import { ReportRepository } from '~/data/repository/report_repository'
import type { DateRange } from '~/kit/form/date_range_dialog'
import { RemoteRecord } from '~/kit/record_page/remote_record'

export class ReportController {
  /** First and last month; the current one until others are chosen. */
  months: DateRange = { from: new Date(), to: new Date() }
  day = new Date()
  readonly overview = new RemoteRecord(() => ReportRepository.getOverView({ dateFrom: this.months.from, dateTo: this.months.to }))
  readonly summary = new RemoteRecord(() => ReportRepository.getSummaryMotel({ dateFrom: this.day, dateTo: this.day }))

  constructor() {
    // Periods are observed by reference: assign a new object, since changing a date in place would
    // go unnoticed. The two records are left out of this object's own observation.
    makeAutoObservable(this, { months: observableRef, day: observableRef, overview: false, summary: false })
    this.overview.load()
    this.summary.load()
  }
  chooseMonths(months: DateRange) {
    // Must come before the load, whose request reads `months` as it starts.
    this.months = months
    this.overview.load()
  }
  chooseDay(day: Date) {
    this.day = day
    this.summary.load()
  }
}
