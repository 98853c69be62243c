import { makeAutoObservable, observableRef } from 'mobx'
import { AreaChoice } from '~/components/address/area_choice'
import { showBottomFilter } from '~/components/filter/show_bottom_filter'
import { filterQuery, MotelPostReq } from '~/data/remote/response_request/search'
import { PagedList, type PageReply } from '~/kit/list/paged_list'
import { EasyDebounce } from '~/kit/navigator/easy_debounce'
import type { LocationAddress } from '~/model/location_address'

/** What a search begins with. */
export interface SearchStart {
  province?: LocationAddress
  district?: LocationAddress
  /** Whose posts to show. Where it is named but has no value, there are none. */
  phoneNumber?: string | null
  sortBy?: 'updated_at' | 'created_at'
  /** Whoever tapped a search box goes on in this one. */
  isTyping?: boolean
}
type Call = ReturnType<typeof filterQuery> & { page: number; search?: string; phoneNumber?: string | null }

/** A search among public posts: what it is narrowed to, and what it found. */
export class FindRoomController<T> {
  readonly area = new AreaChoice()
  readonly posts: PagedList<T>
  searchText?: string // absent until someone types, then sent even when empty
  /** What is ticked in the filter sheet stands here at once, applied or not; it goes out with the next page 1. */
  private filter: MotelPostReq
  /** The filter that the rows answer. */
  asked = MotelPostReq()
  private readonly typing = new EasyDebounce()

  constructor(
    private readonly fetch: (call: Call) => Promise<PageReply<T>>,
    readonly start: SearchStart = {},
  ) {
    makeAutoObservable<this, 'fetch' | 'filter'>(this, {
      fetch: false,
      start: false,
      filter: false,
      asked: observableRef,
    })
    this.filter = MotelPostReq({ sortBy: start.sortBy })
    this.area.set(start.province ?? null, start.district)
    this.posts = new PagedList((page, isAgain) => this.load(page, isAgain))
    this.posts.refresh()
  }

  chooseArea() {
    return this.area.choose(() => this.posts.restart())
  }
  async chooseFilter() {
    const filter = await showBottomFilter(this.filter)
    if (filter) this.narrow(filter)
  }
  narrow(change: Partial<MotelPostReq>) {
    this.filter = { ...this.filter, ...change }
    return this.posts.restart()
  }
  clearFilter() {
    const { sortBy, descending } = this.asked
    return this.narrow(MotelPostReq({ sortBy, descending }))
  }
  /** Asks once the typing pauses. */
  search(text: string, pause = 300) {
    this.typing.debounce(pause, () => this.searchFor(text))
  }
  private searchFor(text: string) {
    this.searchText = text
    return this.posts.restart()
  }

  private async load(page: number, isAgain?: boolean) {
    const { phoneNumber } = this.start
    if ('phoneNumber' in this.start && !phoneNumber) return { data: { items: [] } }
    const before = this.asked
    if (page === 1 && !isAgain) this.asked = { ...this.filter, ...this.area.ids }
    const { asked } = this
    try {
      return await this.fetch({ ...filterQuery(asked), page, search: this.searchText, phoneNumber })
    } catch (error) {
      this.keepAsking(before, asked)
      throw error
    }
  }
  /** After a pull that failed the old rows stay, and more of them may follow: with what they were asked for. */
  private keepAsking(before: MotelPostReq, asked: MotelPostReq) {
    if (this.asked === asked && !this.posts.isStale) this.asked = before
  }
}
