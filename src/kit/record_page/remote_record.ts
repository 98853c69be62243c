import { compareStructural, makeAutoObservable, observableRef, runInAction, toJS } from 'mobx'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { isBegun, isChanged, isNothing, takeIn } from '~/kit/form/draft'
import { Lifetime } from '~/kit/navigator/lifetime'
import type { Route } from '~/kit/navigator/navigator'
import { hasArrived, merge, withIds } from './merge'

/** One record of the back-end, as a page shows or edits it: fields may write into its `value`. */
export class RemoteRecord<T extends object> {
  /** Null until it has arrived; after that a failed load leaves it as it was. */
  value: T | null = null
  isLoading = false
  /** Why the last load has failed. */
  fault: string | null = null
  /** When one that was here is found to be there no longer. */
  onGone?: () => void
  private readonly life = Lifetime.current
  private asked = 0
  /** As it came. */
  private loaded: T | null = null
  /** As it was last saved from here, until its page knows what became of that. */
  private sent: T | null = null

  /** Nothing is asked for until `load` is called. */
  constructor(private readonly fetch: () => Promise<{ data: T | null }>) {
    makeAutoObservable<this, 'fetch' | 'asked' | 'loaded' | 'sent'>(this, {
      fetch: false,
      asked: false,
      loaded: observableRef,
      sent: false,
      onGone: false,
    })
  }

  /** Also asks anew; of two replies only the later question's counts. Says whether it has arrived. */
  async load() {
    const turn = ++this.asked
    const shown = toJS(this.value)
    this.isLoading = true
    this.fault = null
    try {
      const { data } = await this.fetch()
      if (turn !== this.asked) return false
      if (!data) throw new Error('Có lỗi xảy ra')
      runInAction(() => {
        // typed while it was on its way, also right after a save
        if (this.loaded && !compareStructural(toJS(this.value), shown)) return this.takeOver(data)
        this.value = this.loaded = data
        this.sent = null
      })
      return true
    } catch (error) {
      if (turn !== this.asked || this.life.isOver) return false
      const { name, message } = error as Error
      this.tell(message)
      if (this.value && name === 'NotFoundError') this.onGone?.()
      return false
    } finally {
      if (turn === this.asked)
        runInAction(() => {
          this.isLoading = false
        })
    }
  }

  /**
   * Loads the record again and puts what is new there into `value`; throws if the request fails. Returns `value` at once: the
   * news may turn the form read-only, which then drops what was typed (`undo`).
   */
  async renew() {
    const { loaded, asked } = this
    if (!loaded) return this.value
    const { data } = await this.fetch()
    if (!data) throw new Error('Có lỗi xảy ra')
    if (asked === this.asked) this.takeOver(data)
    return this.value
  }
  /**
   * For a save, which sends the whole record: as it stands there now, with what was typed here. Once the session has ended it
   * would be sent as whoever has logged in since.
   */
  async merged() {
    const value = await this.renew()
    if (this.life.isReplaced) throw new DOMException('Phiên đã kết thúc', 'AbortError')
    this.sent = toJS(value)
    return value!
  }
  /** Takes over what has changed there; what was typed here stays. */
  private takeOver(data: T) {
    const keys = (Object.keys(data) as (keyof T)[]).filter(key => !compareStructural(data[key], this.loaded![key]))
    const fields = (read: (key: keyof T) => unknown) => Object.fromEntries(keys.map(key => [key, read(key)])) as Partial<T>
    const there = fields(key => data[key])
    const shown = fields(key => this.shownNext(key, data[key]))
    if (Array.isArray(data)) this.value = data
    else if (this.hasTyped || isBegun(this.value!)) {
      takeIn(this.value!, there)
      Object.assign(this.value!, shown)
    } else if (keys.length) this.value = { ...this.value!, ...shown } // also for parts that follow no single field
    this.loaded = data
    this.sent = null
  }
  private shownNext(key: keyof T, there: unknown): unknown {
    const [here, before, sent] = [this.value![key], this.loaded![key], this.sent?.[key]]
    if (compareStructural(there, here)) return here // the very object: an editor may be open for it
    if (this.sent && hasArrived(before, sent, there)) return withIds(sent, here, there)
    return this.isTyped(key) ? merge<unknown>(before, here, there) : there
  }
  private isTyped(key: keyof T) {
    const [here, before] = [this.value![key], this.loaded![key]]
    return !compareStructural(here, before) && ![here, before].every(value => isNothing(JSON.stringify(value)))
  }
  /** Its user has changed something since it came, or since its form began; nothing where neither has happened. */
  get hasTyped() {
    if (this.value && isBegun(this.value)) return isChanged(this.value)
    return this.loaded ? (Object.keys(this.loaded) as (keyof T)[]).some(key => this.isTyped(key)) : undefined
  }

  /** As it stands there, without what was typed. */
  get stored() {
    return toJS(this.loaded)
  }
  /** For one that can't be changed any more: what was typed makes way for what stands there. */
  undo() {
    this.value = this.stored
  }

  private tell(fault: string) {
    this.fault = fault
    LumoAlert.showError(fault)
  }

  /** As the reply to another request has brought it: newer than any load on its way. */
  receive(value: T) {
    this.asked++
    this.value = this.loaded = value
    this.sent = null
    this.isLoading = false
  }

  /** Asks anew for what may have changed elsewhere; what was typed here stays. */
  refresh() {
    return this.hasTyped ? this.renew().catch(error => this.tell((error as Error).message)) : this.load()
  }
  /** The same when a screen that was opened from this one is left, saved or not. Hands on what the screen gave back. */
  async refreshAfter<R>(left: Promise<R>) {
    const result = await left
    if (!this.life.isOver) this.refresh() // else this record's page was left together with that screen
    return result
  }

  /** The same for the record's own editor. What was deleted there takes its page with it, and so does what is done with. */
  async followEditor(route: Route, left: Promise<unknown>) {
    const outcome = await left
    if (outcome === 'deleted' || outcome === 'done') route.close()
    else this.load()
  }
}

/** One that is asked for at once. */
export function loadedRecord<T extends object>(...how: ConstructorParameters<typeof RemoteRecord<T>>) {
  const record = new RemoteRecord<T>(...how)
  record.load()
  return record
}
