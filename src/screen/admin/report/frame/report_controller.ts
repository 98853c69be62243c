import { makeAutoObservable, observableRef, reaction, runInAction } from 'mobx'
import { Lifetime } from '~/kit/navigator/lifetime'
import { Navigator } from '~/kit/navigator/navigator'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import type { ReportTime } from '../choose_time/choose_time_screen'
import { today } from '../choose_time/ranges'
import { ChooseTimeScreen } from '../screens'

interface Days {
  dateFrom: Date
  dateTo: Date
}
export type Load<T> = (days: Days) => Promise<{ data: T | null }>

/** The figures of a report over the chosen time: one record for each of its charts. */
export class ReportController {
  time: ReportTime = { from: today(), to: today(), tab: 0 }
  readonly records: RemoteRecord<any>[]

  /** `isInTurn`: the others are asked for each time that the first record has arrived. */
  constructor(
    loads: Load<any>[],
    private readonly isInTurn = false,
  ) {
    this.records = loads.map(load => new RemoteRecord(() => load({ dateFrom: this.time.from, dateTo: this.time.to })))
    makeAutoObservable(this, { time: observableRef, records: false, isWaitingFor: false, hasFailed: false }, { autoBind: true })
    const [first, ...others] = this.records
    if (isInTurn)
      reaction(
        () => first!.value,
        () => others.map(record => record.load()),
        { signal: Lifetime.current.signal },
      )
    this.load()
  }

  load() {
    return Promise.all((this.isInTurn ? this.records.slice(0, 1) : this.records).map(record => record.load()))
  }
  /** The figures for the chosen time are still on their way, or will be asked for in a moment. */
  isWaitingFor(record: RemoteRecord<any>) {
    return record.isLoading || (this.isInTurn && this.records[0]!.isLoading)
  }
  /** They did not come, or were not even asked for. */
  hasFailed(record: RemoteRecord<any>) {
    return record.fault !== null || (this.isInTurn && this.records[0]!.fault !== null)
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
