import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import { Navigator } from '~/kit/navigator/navigator'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import type { ReportTime } from '../choose_time/choose_time_screen'
import { startOf } from '../choose_time/ranges'
import { ChooseTimeScreen } from '../screens'

interface Days {
  dateFrom: Date
  dateTo: Date
}
export type Load<T> = (days: Days) => Promise<{ data: T | null }>

const today = () => startOf(new Date())

/** The figures of a report over the chosen time: one record for each of its charts. */
export class ReportController {
  time: ReportTime = { from: today(), to: today(), tab: 0 }
  readonly records: RemoteRecord<any>[]

  /** `isInTurn`: the first record must have arrived before the others are asked for. */
  constructor(
    loads: Load<any>[],
    private readonly isInTurn = false,
  ) {
    this.records = loads.map(load => new RemoteRecord(() => load({ dateFrom: this.time.from, dateTo: this.time.to })))
    makeAutoObservable(this, { time: observableRef, records: false }, { autoBind: true })
    this.load()
  }

  async load() {
    const [first, ...others] = this.records
    if (this.isInTurn && !(await first!.load())) return
    await Promise.all((this.isInTurn ? others : this.records).map(record => record.load()))
  }
  /** Pulling the page down leads back to today. */
  refresh() {
    this.time = { ...this.time, from: today(), to: today() }
    return this.load()
  }
  async chooseTime() {
    const chosen = await Navigator.push(ChooseTimeScreen, { time: this.time })
    runInAction(() => {
      if (chosen) this.time = chosen
    })
    this.load()
  }
}
