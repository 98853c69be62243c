import { makeAutoObservable, observableRef } from 'mobx'
import type { DateRange } from '~/kit/form/date_range_dialog'
import { EasyDebounce } from '~/kit/navigator/easy_debounce'
import type { Tone } from '~/kit/scaffold/chip'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { keyOf } from './key_of'
import { PagedList, type PageReply } from './paged_list'

interface StatusTab<C> {
  label: string
  tone?: Tone
  /** What its rows are asked for with. */
  send: Partial<NonNullable<C>>
}
/** What a status-tab list asks for. */
export interface StatusRequest<T, C> {
  load: (call: C) => Promise<PageReply<T>>
  /** Sent with every page, beside what the tab, the search box and the date range add. */
  query?: Partial<NonNullable<C>>
  tabs?: StatusTab<C>[]
  /** What stands above the rows, before their total; told what the tab sends. */
  count?: (sent: Record<string, any>) => string
  /** Where it is not the "id" that tells one row from another. */
  keyOf?: (row: T) => unknown
}

/** In place of a tab: the first rows of each, newest first. */
export const everyTab = -1

function together<T>(replies: PageReply<T>[]): PageReply<T> {
  const rows = replies.flatMap(({ data }) => (Array.isArray(data) ? data : (data?.items ?? [])))
  return { data: rows.toSorted((a, b) => Number(keyOf(b)) - Number(keyOf(a))) }
}

/** The rows and the filters of one status-tab list. */
export class StatusList<T> {
  readonly pages: PagedList<T>
  search?: string // absent until someone types, then sent even when empty
  range?: DateRange
  /** Whose rows are on show: after a tap on another tab, still the old one's until the reply is here. */
  rowsTab: number
  private readonly typing = new EasyDebounce()

  /** `request` is read anew for each page. */
  constructor(
    private readonly request: () => StatusRequest<T, any>,
    public tab = 0,
  ) {
    makeAutoObservable<this, 'request' | 'typing'>(this, { pages: false, range: observableRef, request: false, typing: false })
    this.rowsTab = tab
    this.pages = new PagedList(page => this.load(page), { isCounted: !!request().count, keyOf: request().keyOf })
    this.pages.refresh()
  }

  chooseTab(tab: number) {
    this.showTab(tab)
    return this.pages.restart()
  }
  /** For a list that reloads by itself in a moment. */
  showTab(tab: number) {
    this.tab = tab
  }
  /** Without one, all days count again. */
  chooseRange(range?: DateRange) {
    this.range = range
    return this.pages.restart()
  }
  /** Asks once the typing pauses. */
  typed(text: string, pause = 300) {
    this.typing.debounce(pause, () => this.ask(text))
  }
  /** At once; what was typed before is forgotten. */
  searchFor(text: string) {
    this.typed(text, 0)
  }
  /** As a list is reloaded from elsewhere. */
  refresh(row?: T) {
    return this.pages.refresh(row)
  }
  private ask(text: string) {
    this.search = text
    this.pages.restart()
  }

  private async load(page: number) {
    const { load, query, tabs } = this.request()
    const { tab } = this
    const ask = (sent?: object) =>
      load({
        ...query,
        ...sent,
        page,
        search: this.search ?? (query as { search?: string } | undefined)?.search,
        dateFrom: this.range && LumoDateUtils.getYYMMDD(this.range.from),
        dateTo: this.range && LumoDateUtils.getYYMMDD(this.range.to),
      })
    const reply = await (tab === everyTab && tabs
      ? Promise.all(tabs.map(({ send }) => ask(send))).then(together)
      : ask(tabs?.[tab]?.send))
    if (tab === this.tab) this.showRowsOf(tab) // else this reply was overtaken
    return reply
  }
  private showRowsOf(tab: number) {
    this.rowsTab = tab
  }
}
