import { makeAutoObservable, observableShallow, runInAction } from 'mobx'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Lifetime } from '~/kit/navigator/lifetime'
import { keyOf } from './key_of'

interface Page<T> {
  items: T[] | null
  nextPageUrl?: string | null
  total?: number | null
}
/** The reply to the request for one page; a plain list is all there is. */
export interface PageReply<T> {
  data: Page<T> | T[] | null
}

const pageIn = <T>(data: PageReply<T>['data']): Page<T> | null =>
  Array.isArray(data) ? { items: data, total: data.length } : data

interface PageRules<T> {
  /** The screen shows the total, so a page without one is a failure. */
  isCounted?: boolean
  /** Where it is not the "id" that tells one row from another. */
  keyOf?: (row: T) => unknown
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
  /** How many rows a page holds, and how many follow the last one that was read: that stays so when others come or go above. */
  private size = 0
  private rest = 0
  /** Where each row came from, by what tells it from another. */
  private readonly pageOf = new Map<unknown, number>()
  private asked = 0
  private renewed = 0
  private readonly life = Lifetime.current

  constructor(
    private readonly fetch: (page: number, isAgain?: boolean) => Promise<PageReply<T>>,
    private readonly rules: PageRules<T> = {},
  ) {
    makeAutoObservable<this, 'fetch' | 'rules' | 'pageOf' | 'asked' | 'renewed'>(this, {
      rows: observableShallow,
      fetch: false,
      rules: false,
      pageOf: false,
      asked: false,
      renewed: false,
    })
  }

  /** What tells one row from another. */
  keyOf(row: T) {
    return (this.rules.keyOf ?? keyOf)(row)
  }
  /** Puts a newer copy of a row in its place; nothing when it has gone meanwhile. */
  replace(row: T) {
    const key = this.keyOf(row)
    this.rows = this.rows.map(other => (this.keyOf(other) === key ? row : other))
  }
  remove(row: T) {
    const key = this.keyOf(row)
    const rows = this.rows.filter(other => this.keyOf(other) !== key)
    // The first of the next page has moved up into the last one.
    if (rows.length < this.rows.length) this.next = this.pageOf.get(this.keyOf(this.rows.at(-1)!)) ?? this.next
    this.rows = rows
  }
  /** Puts a row on top; an older copy of it goes. */
  add(row: T) {
    this.remove(row)
    this.rows.unshift(row)
  }

  /**
   * Page 1 again. For whoever opened or changed a row further down, the page that holds it comes along, and the others stay: he
   * keeps his place.
   */
  async refresh(row?: T) {
    if (!row || !(this.pageOf.get(this.keyOf(row))! > 1)) return this.load(1)
    const tell = (error: Error) => LumoAlert.showError(error.message)
    await Promise.all([this.renew(), this.renewRow(row).catch(tell)])
  }
  /** Asks anew for one row, and gives it: it changes, or goes. Fails where that stays open. */
  async renewRow(row: T) {
    const key = this.keyOf(row)
    const page = this.pageOf.get(key)
    if (!page) return
    const { asked } = this
    // Others may have come or gone above it.
    for (const near of [page, page + 1, page - 1].filter(near => near > 0)) {
      const reply = pageIn((await this.fetch(near)).data)
      if (asked === this.asked) runInAction(() => (this.total = reply?.total ?? null))
      const items = reply?.items ?? []
      for (const item of items) this.replace(item)
      const found = items.find(item => this.keyOf(item) === key)
      if (found) return found
    }
    if (this.pageOf.get(key) === page) this.remove(row) // else it has come with another page meanwhile
  }
  /** Page 1 of another question: a tab, a search text, a filter has changed. */
  restart() {
    this.isStale = !this.isFirst
    this.next = 1
    return this.load(1)
  }
  /**
   * Page 1 as it came by itself, newer than any reply on its way. The rows behind it stay, so that nobody loses his place, unless
   * so many have come that others lie between.
   */
  receive(page: Page<T>) {
    this.asked++
    this.renewed++
    this.hasFailed = false
    const { rows, next, rest } = this
    const items = page.items ?? []
    const isJoined = !items.length || this.unseen(items).length < items.length
    const hasRest = page.nextPageUrl != null && !this.isStale && isJoined
    this.take(1, page)
    if (!hasRest) return
    this.rows.push(...this.unseen(rows))
    if (next > 2) Object.assign(this, { next, rest })
  }
  /** Asks for what has come in since: unlike `refresh`, it takes nobody's place away, and a failure changes nothing. */
  async renew() {
    const turn = ++this.renewed
    const reply = await this.fetch(1).catch(() => null)
    const page = reply && pageIn(reply.data)
    if (page?.items && turn === this.renewed && !this.life.isOver) this.receive(page)
  }
  /** The end of the rows has come into view. */
  async more() {
    if (!this.isLoading && !this.isEnd && !this.hasFailed) await this.load(this.next)
  }
  retry() {
    return this.load(this.isStale ? 1 : this.next)
  }
  /** Reloads when a screen that was opened from the list, or from `row`, is left, saved or not. Hands on what it gave back. */
  async refreshAfter<R>(left: Promise<R>, row?: T) {
    const result = await left
    if (!this.life.isOver) this.refresh(row) // else the list was left together with that screen
    return result
  }

  /** Where `isAgain`, a page was read before: what has moved up into it since joins the rows. */
  private async load(page: number, isAgain = false): Promise<void> {
    const turn = ++this.asked // a newer request overtakes this one: its reply will not count
    if (page === 1) this.renewed++
    this.isLoading = true
    this.hasFailed = false
    try {
      const reply = pageIn((await this.fetch(page, isAgain)).data)
      if (turn !== this.asked || this.life.isOver) return
      if (!reply?.items || (this.rules.isCounted && reply.total == null)) throw new Error('Có lỗi xảy ra')
      // As rows above have gone, the first unread ones may have moved up into an earlier page.
      const read = Math.max(0, (reply.total ?? Number.POSITIVE_INFINITY) - this.rest)
      if (read < (page - 1) * this.size) return await this.load(Math.floor(read / this.size) + 1, true)
      runInAction(() => this.take(page, reply, isAgain))
      if (!this.rows.length && !this.isEnd) await this.load(this.next)
    } catch (error) {
      if (turn !== this.asked || this.life.isOver) return
      runInAction(() => {
        this.isLoading = false
        this.hasFailed = page > 1 || isAgain || this.isFirst || this.isStale
      })
      LumoAlert.showError((error as Error).message)
    }
  }

  private take(page: number, { items, nextPageUrl, total }: Page<T>, isAgain = false) {
    if (page === 1 && !isAgain) this.rows = []
    const added = this.unseen(items ?? [])
    for (const row of added) this.pageOf.set(this.keyOf(row), page)
    this.rows.push(...added)
    this.total = total ?? null
    this.isEnd = nextPageUrl == null
    this.next = page + 1
    if (page === 1) this.size = items?.length ?? 0
    this.rest = (total ?? 0) - page * this.size
    this.isLoading = false
    // A page may be empty though others follow: those tell whether there is anything.
    if (this.rows.length || this.isEnd) this.isFirst = this.isStale = false
  }
  /** New records at the top push others down into the next page: those are here already. */
  private unseen(items: T[]) {
    const seen = new Set(this.rows.map(row => this.keyOf(row)))
    return items.filter(item => this.keyOf(item) == null || !seen.has(this.keyOf(item)))
  }
}
