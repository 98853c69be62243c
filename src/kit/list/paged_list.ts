import { makeAutoObservable, observableShallow, runInAction } from 'mobx'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Lifetime } from '~/kit/navigator/lifetime'

interface Page<T> {
  items: T[] | null
  nextPageUrl?: string | null
  total?: number | null
}
/** The reply to the request for one page; a plain list is all there is. */
export interface PageReply<T> {
  data: Page<T> | T[] | null
}

/** The rows of a list that arrives page by page. It asks for nothing until `refresh` is called. */
export class PagedList<T> {
  rows: T[] = []
  total: number | null = null
  isLoading = false
  /** Nothing has arrived yet. */
  isFirst = true
  /** The rows still answer what was asked before the last `restart`. */
  isStale = false
  /** Rows are missing since a request failed: nothing more is sent by itself until someone tries again. */
  hasFailed = false
  isEnd = false
  private next = 1
  private asked = 0
  private readonly life = Lifetime.current

  /** `isCounted`: the screen shows the total, so a page without one is a failure. */
  constructor(
    private readonly fetch: (page: number) => Promise<PageReply<T>>,
    private readonly isCounted = false,
  ) {
    makeAutoObservable<this, 'fetch' | 'asked'>(this, { rows: observableShallow, fetch: false, asked: false })
  }

  /** Page 1 again; the rows stay until it is here. */
  refresh() {
    return this.load(1)
  }
  /** Page 1 of another question: a tab, a search text, a filter has changed. */
  restart() {
    this.isStale = !this.isFirst
    this.next = 1
    return this.load(1)
  }
  /** The end of the rows has come into view. */
  async more() {
    if (!this.isLoading && !this.isEnd && !this.hasFailed) await this.load(this.next)
  }
  retry() {
    return this.load(this.next)
  }
  /** Reloads page 1 when a screen that was opened from the list is left, saved or not. Hands on what the screen gave back. */
  async refreshAfter<R>(left: Promise<R>) {
    const result = await left
    this.refresh()
    return result
  }

  private async load(page: number) {
    const turn = ++this.asked // a newer request overtakes this one: its reply will not count
    this.isLoading = true
    this.hasFailed = false
    try {
      const { data } = await this.fetch(page)
      if (turn !== this.asked || this.life.isOver) return
      const reply = Array.isArray(data) ? { items: data, total: data.length } : data
      if (!reply || (this.isCounted && reply.total == null)) throw new Error('Có lỗi xảy ra')
      runInAction(() => this.take(page, reply))
    } catch (error) {
      if (turn !== this.asked || this.life.isOver) return
      runInAction(() => {
        this.isLoading = false
        this.hasFailed = page > 1 || this.isFirst || this.isStale
      })
      LumoAlert.showError((error as Error).message)
    }
  }

  private take(page: number, { items, nextPageUrl, total }: Page<T>) {
    if (page === 1) this.rows = items ?? []
    else this.rows.push(...this.unseen(items ?? []))
    this.total = total ?? null
    this.isEnd = nextPageUrl == null
    this.next = page + 1
    this.isLoading = this.isFirst = this.isStale = false
  }
  /** New records at the top push others down into the next page: those are here already. */
  private unseen(items: T[]) {
    const seen = new Set(this.rows.map(keyOf))
    return items.filter(item => keyOf(item) == null || !seen.has(keyOf(item)))
  }
}

export const keyOf = (row: unknown) => (row as { id?: string | number | null } | null)?.id
