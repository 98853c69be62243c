import { reaction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { Fragment, type ReactNode, useEffect, useRef } from 'react'
import { TextButton } from '~/kit/button/lumo_button'
import { EmptyView } from '~/kit/empty/empty_view'
import { FailedView } from '~/kit/empty/failed_view'
import { LumoLoadingWidget } from '~/kit/loading/loading_widget'
import { ListSkeleton, type Shape } from './list_skeleton'
import type { PagedList } from './paged_list'
import styles from './paged_list_view.module.css'
import { usePullToRefresh } from './pull_to_refresh'

interface PagedListViewProps<T> {
  list: PagedList<T>
  row: (item: T) => ReactNode
  /** What the rows look like: it sets their spacing, the columns, and what shows while they load. */
  shape?: Shape
  /** Stands above the rows and scrolls with them. */
  header?: ReactNode
  /** What to say when there are no rows: a text, or a view of its own. */
  empty?: ReactNode
}

/** Fills the height it is given and scrolls by itself; pulling down refreshes, the end of the rows asks for more. */
export const PagedListView = observer(<T,>({ list, row, shape = 'cards', header, empty }: PagedListViewProps<T>) => {
  const scroller = useRef<HTMLDivElement>(null)
  const pulled = usePullToRefresh(scroller, () => list.refresh())
  const groups = useGroups(list.rows)
  const first = useRef<HTMLDivElement>(null)
  const hasRows = groups.length > 0

  useEffect(
    () =>
      reaction(
        () => list.isStale,
        isStale => {
          if (!isStale) scroller.current!.scrollTop = 0
        },
      ),
    [list],
  )
  // What a group not seen yet is taken to measure, so that the scroll bar tells the truth.
  useEffect(() => {
    if (hasRows) scroller.current!.style.setProperty('--group', `${first.current!.offsetHeight}px`)
  }, [hasRows])

  return (
    <div ref={scroller} className={styles.scroller} data-shape={shape} aria-busy={list.isLoading}>
      {pulled}
      {header}
      {list.hasFailed && (list.isFirst || list.isStale) && (
        <FailedView text="Chưa tải được danh sách" onRetry={() => list.retry()} />
      )}
      {list.isFirst ? (
        !list.hasFailed && <ListSkeleton shape={shape} />
      ) : hasRows ? (
        <div className={styles.rows} data-stale={list.isStale || undefined} inert={list.isStale}>
          {groups.map(group => (
            <Group key={group.at} ref={group.at ? undefined : first} items={group.items} row={row} list={list} />
          ))}
        </div>
      ) : (
        !list.hasFailed && (typeof empty === 'string' ? <EmptyView text={empty} /> : empty)
      )}
      {hasRows && <End list={list} scroller={scroller} />}
    </div>
  )
}) as <T>(props: PagedListViewProps<T>) => ReactNode

const size = 20 // even, so that two columns come out

/** A group that has not changed keeps its array: React passes over it. */
function useGroups<T>(rows: T[]) {
  const last = useRef<T[][]>([])
  last.current = Array.from({ length: Math.ceil(rows.length / size) }, (_, at) => {
    const items = rows.slice(at * size, (at + 1) * size)
    const before = last.current[at]
    return before?.length === items.length && before.every((row, i) => row === items[i]) ? before : items
  })
  return last.current.map((items, at) => ({ items, at }))
}

interface GroupProps {
  list: PagedList<any>
  items: any[]
  row: (item: any) => ReactNode
  ref?: React.Ref<HTMLDivElement>
}
/** The browser skips the drawing of whole groups out of view; row by row that would cost more than it saves. */
const Group = observer(({ list, items, row, ref }: GroupProps) => (
  <div ref={ref} className={styles.group}>
    {items.map((item, at) => (
      <Fragment key={(list.keyOf(item) as string | undefined) ?? `at ${at}`}>{row(item)}</Fragment>
    ))}
  </div>
))

const End = observer(({ list, scroller }: { list: PagedList<any>; scroller: React.RefObject<HTMLElement | null> }) => {
  const end = useRef<HTMLDivElement>(null)
  const count = list.rows.length
  // Watched anew after each page: a short one may leave the end in view.
  useEffect(() => {
    const watch = new IntersectionObserver(([seen]) => seen!.isIntersecting && list.more(), {
      root: scroller.current,
      rootMargin: '800px',
    })
    watch.observe(end.current!)
    return () => watch.disconnect()
  }, [list, scroller, count, list.isLoading])
  return (
    <div ref={end} className={styles.end}>
      {list.isLoading && !list.isStale && <LumoLoadingWidget size={20} />}
      {list.hasFailed && !list.isStale && <TextButton text="Thử lại" onPressed={() => list.retry()} />}
    </div>
  )
})
