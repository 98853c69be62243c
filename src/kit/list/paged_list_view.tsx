import { reaction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { Fragment, type ReactNode, useEffect, useRef } from 'react'
import { EmptyView } from '~/kit/empty/empty_view'
import { FailedView } from '~/kit/empty/failed_view'
import { useController } from '~/kit/navigator/navigator_view'
import { useGroups } from './groups'
import { ListEnd } from './list_end'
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
  /** What to say when there are no rows: a text, or a view of its own. Without it a sign shows that the list has come. */
  empty?: ReactNode
}

/** Fills the height it is given and scrolls by itself; pulling down refreshes, the end of the rows asks for more. */
export const PagedListView = observer(<T,>({ list, row, shape = 'cards', header, empty }: PagedListViewProps<T>) => {
  useController(route => {
    route.record ??= {
      renew: row => list.renewRow(row as T),
      get isHere() {
        return !list.isFirst && !list.isStale
      },
    }
  })
  const scroller = useRef<HTMLDivElement>(null)
  const pulled = usePullToRefresh(scroller, () => list.refresh())
  const groups = useGroups(list.rows)
  const first = useRef<HTMLDivElement>(null)
  const hasRows = groups.length > 0

  useEffect(
    () =>
      reaction(
        () => list.isStale && !list.hasFailed,
        isWaiting => {
          if (!isWaiting) scroller.current!.scrollTop = 0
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
        !list.hasFailed && (empty === undefined || typeof empty === 'string' ? <EmptyView text={empty} /> : empty)
      )}
      {hasRows && <ListEnd list={list} scroller={scroller} />}
    </div>
  )
}) as <T>(props: PagedListViewProps<T>) => ReactNode

interface GroupProps {
  list: PagedList<any>
  items: any[]
  row: (item: any) => ReactNode
  ref?: React.Ref<HTMLDivElement>
}
const Group = observer(({ list, items, row, ref }: GroupProps) => (
  <div ref={ref} className={styles.group}>
    {items.map((item, at) => (
      <Fragment key={(list.keyOf(item) as string | undefined) ?? `at ${at}`}>{row(item)}</Fragment>
    ))}
  </div>
))
