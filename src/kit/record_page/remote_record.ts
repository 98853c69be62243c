import { makeAutoObservable, observableRef, runInAction } from 'mobx'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Lifetime } from '~/kit/navigator/lifetime'

/** One record of the back-end, as a page shows it. Nothing is asked for until `load` is called. */
export class RemoteRecord<T> {
  /** Null until it has arrived; after that a failed load leaves it as it was. */
  value: T | null = null
  isLoading = false
  private readonly life = Lifetime.current

  constructor(private readonly fetch: () => Promise<{ data: T | null }>) {
    makeAutoObservable<this, 'fetch'>(this, { value: observableRef, fetch: false })
  }

  async load() {
    this.isLoading = true
    try {
      const { data } = await this.fetch()
      if (!data) throw new Error('Có lỗi xảy ra')
      runInAction(() => {
        this.value = data
      })
    } catch (error) {
      if (!this.life.isOver) LumoAlert.showError((error as Error).message)
    } finally {
      runInAction(() => {
        this.isLoading = false
      })
    }
  }
}
