import { makeAutoObservable, runInAction } from 'mobx'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Lifetime } from '~/kit/navigator/lifetime'
import type { Route } from '~/kit/navigator/navigator'

/** One record of the back-end, as a page shows or edits it: fields may write into its `value`. */
export class RemoteRecord<T extends object> {
  /** Null until it has arrived; after that a failed load leaves it as it was. */
  value: T | null = null
  isLoading = false
  /** Why the last load has failed. */
  fault: string | null = null
  private readonly life = Lifetime.current
  private asked = 0

  /** Nothing is asked for until `load` is called. */
  constructor(private readonly fetch: () => Promise<{ data: T | null }>) {
    makeAutoObservable<this, 'fetch' | 'asked'>(this, { fetch: false, asked: false })
  }

  /** Also asks anew; of two replies only the later question's counts. Says whether it has arrived. */
  async load() {
    const turn = ++this.asked
    this.isLoading = true
    this.fault = null
    try {
      const { data } = await this.fetch()
      if (turn !== this.asked) return false
      if (!data) throw new Error('Có lỗi xảy ra')
      runInAction(() => {
        this.value = data
      })
      return true
    } catch (error) {
      if (turn === this.asked && !this.life.isOver) this.tell((error as Error).message)
      return false
    } finally {
      if (turn === this.asked)
        runInAction(() => {
          this.isLoading = false
        })
    }
  }

  private tell(fault: string) {
    this.fault = fault
    LumoAlert.showError(fault)
  }

  /** As the reply to another request has brought it: newer than any load on its way. */
  receive(value: T) {
    this.asked++
    this.value = value
    this.isLoading = false
  }

  /** Asks anew when a screen that was opened from this one is left, saved or not. Hands on what the screen gave back. */
  async refreshAfter<R>(left: Promise<R>) {
    const result = await left
    if (!this.life.isOver) this.load() // else this record's page was left together with that screen
    return result
  }

  /** The same for the record's own editor. What was deleted there takes its page with it. */
  async followEditor(route: Route, left: Promise<unknown>) {
    if ((await left) === 'deleted') route.close()
    else this.load()
  }
}

/** One that is asked for at once. */
export function loadedRecord<T extends object>(...how: ConstructorParameters<typeof RemoteRecord<T>>) {
  const record = new RemoteRecord<T>(...how)
  record.load()
  return record
}
