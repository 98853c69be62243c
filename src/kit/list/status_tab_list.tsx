import { observer } from 'mobx-react-lite'
import { type ReactNode, useEffect, useRef, useState } from 'react'
import { MdAdd, MdCalendarMonth, MdSearch } from 'react-icons/md'
import { AppBarButton } from '~/kit/appbar/lumo_appbar'
import { useController, useRoute } from '~/kit/navigator/navigator_view'
import { FloatingButton, Scaffold, SpeechBubble } from '~/kit/scaffold/scaffold'
import { Card } from '~/kit/scaffold/section'
import { LumoTextFieldSearch } from '~/kit/text_field/lumo_text_field_search'
import type { Shape } from './list_skeleton'
import { PagedListView } from './paged_list_view'
import { askForRange, RangeRow } from './range_row'
import { ListContext } from './row_button'
import { SearchTitle } from './search_title'
import { everyTab, StatusList, type StatusRequest } from './status_list'
import styles from './status_tab_list.module.css'
import { TabBar } from './tab_bar'

export interface StatusTabListProps<T, C> extends StatusRequest<T, C> {
  title: ReactNode
  /** The tab that is open at first. */
  initTab?: number
  /** The hint of the search box. */
  search?: string
  /** An icon in the app bar changes the title into the search box. */
  searchInBar?: boolean
  /** The tabs give way to what was searched for; the chosen one still counts. */
  searchHidesTabs?: boolean
  /** Lets the user narrow the list to some days: by an icon in the app bar, or by a row that bears this text. */
  range?: boolean | string
  actions?: ReactNode
  shape?: Shape
  empty?: ReactNode
  /** What stands in the card of a row; for `tiles` it is the whole tile. */
  card: (item: T, list: StatusList<T>) => ReactNode
  /** Puts something around the card. */
  around?: (card: ReactNode, item: T) => ReactNode
  /** What a tap on a card opens; page 1 reloads when that closes, saved or not. A record that it tells of as gone leaves at once. */
  open?: (item: T, list: StatusList<T>) => unknown
  /** Where some cards open nothing. */
  canOpen?: (item: T) => boolean
  /** What is opened changes nothing in the list: it does not reload. */
  isKept?: boolean
  /** What the "+" opens; page 1 reloads when that closes. */
  add?: (list: StatusList<T>) => Promise<unknown>
  canAdd?: (list: StatusList<T>) => boolean
  /** What screen readers call the "+". */
  addLabel?: string
  /** Points at the "+" while there are no rows. */
  invite?: string
  /** Opens what the "+" opens at once, over the list. */
  isNext?: boolean
  /** Stays above the tabs. */
  top?: ReactNode
  /** Stands above the rows and scrolls with them. */
  header?: (list: StatusList<T>) => ReactNode
  /** Stays at the foot. */
  bottom?: (list: StatusList<T>) => ReactNode
  /** Of a controller that reloads or changes it from elsewhere; then only its own request counts. */
  list?: StatusList<T>
  /** The rows are there to be ticked: a tap does that, and screen readers hear whether one is. */
  isTicked?: (item: T) => boolean
}

/** What every list can be opened with: it is looked through for one record, wherever that stands by now. */
interface Searched {
  isSearched?: boolean
}

/** What screens give back about a record that is no longer where it was opened from. */
const isGone = (result: unknown) => result === 'gone' || result === 'deleted'

/** A list screen: one declaration says what it asks for, what its rows look like, and what opens from it. */
export const StatusTabList = observer(<T, C>(props: StatusTabListProps<T, C>) => {
  const { title, tabs, count, search, range, shape = 'cards', open, add, canAdd } = props
  const latest = useRef(props)
  latest.current = props
  const { isSearched } = (useRoute().props ?? {}) as Searched
  const before = isSearched ? [{ label: 'Tất cả' }] : [] // stands for `everyTab`
  const list = useController(() => {
    const list = props.list ?? new StatusList<T>(() => latest.current, isSearched ? everyTab : props.initTab)
    if (isSearched && list.tab !== everyTab) list.chooseTab(everyTab)
    return list
  })
  const openNew = () => list.pages.refreshAfter(latest.current.add!(list))
  // Later than the first frame, and once: effects run again each time the page is uncovered.
  useState(() => props.isNext && setTimeout(openNew))

  const [isSearching, showSearch] = useState(false)

  const query = JSON.stringify(props.query)
  const asked = useRef(query)
  useEffect(() => {
    if (asked.current === query) return // the page is uncovered again
    asked.current = query
    list.pages.restart()
  }, [query, list])

  const row = (item: T) => {
    const content = props.card(item, list)
    if (shape === 'tiles') return content
    const tap = () => {
      const left = open!(item, list)
      if (!(left instanceof Promise) || props.isKept) return
      list.pages.refreshAfter(left, item).then(result => isGone(result) && list.pages.remove(item))
    }
    const card = (
      <Card
        line={shape === 'lines'}
        onPressed={open && (props.canOpen?.(item) ?? true) ? tap : undefined}
        isOn={props.isTicked?.(item)}
        row={list.pages.keyOf(item)}
      >
        {content}
      </Card>
    )
    return props.around?.(card, item) ?? card
  }

  return (
    <Scaffold
      title={
        props.searchInBar ? (
          <SearchTitle title={title} hint={search} isOpen={isSearching} list={list} onLeave={showSearch} />
        ) : (
          title
        )
      }
      actions={
        <>
          {props.searchInBar && <AppBarButton label="Tìm kiếm" icon={<MdSearch />} onPressed={() => showSearch(!isSearching)} />}
          {!isSearching && ( // a whole name needs their place
            <>
              {range === true && (
                <AppBarButton label="Chọn khoảng thời gian" icon={<MdCalendarMonth />} onPressed={() => askForRange(list)} />
              )}
              {props.actions}
            </>
          )}
        </>
      }
      top={
        <>
          {props.top}
          {tabs && !(props.searchHidesTabs && list.search) && (
            <TabBar tabs={[...before, ...tabs]} at={list.tab + before.length} onTap={at => list.chooseTab(at - before.length)} />
          )}
          {search !== undefined && !props.searchInBar && (
            <LumoTextFieldSearch hintText={search} onChanged={text => list.typed(text)} onClose={() => list.searchFor('')} />
          )}
          {(typeof range === 'string' || list.range) && <RangeRow list={list} text={range} />}
        </>
      }
      floating={
        add &&
        !isSearched &&
        (canAdd?.(list) ?? true) && (
          <>
            {props.invite && !list.pages.isFirst && !list.pages.rows.length && <SpeechBubble>{props.invite}</SpeechBubble>}
            <FloatingButton label={props.addLabel ?? 'Thêm'} icon={<MdAdd />} onPressed={openNew} />
          </>
        )
      }
      bottom={props.bottom?.(list)}
    >
      <ListContext value={list.pages}>
        <PagedListView
          list={list.pages}
          shape={shape}
          empty={props.empty}
          header={
            <>
              {count && list.tab !== everyTab && <Total label={count(tabs?.[list.tab]?.send ?? {})} list={list} />}
              {props.header?.(list)}
            </>
          }
          row={row}
        />
      </ListContext>
    </Scaffold>
  )
}) as <T, C>(props: StatusTabListProps<T, C>) => ReactNode

const Total = observer(({ label, list }: { label: string; list: StatusList<any> }) => (
  <p className={styles.total}>
    <b>{label}</b>
    {!list.pages.isStale && list.pages.total}
  </p>
))
