import { observer } from 'mobx-react-lite'
import { type RefObject, useEffect, useRef } from 'react'
import { TextButton } from '~/kit/button/lumo_button'
import { LumoLoadingWidget } from '~/kit/loading/loading_widget'
import styles from './paged_list_view.module.css'

interface ListEndProps {
  list: {
    rows: readonly unknown[]
    isLoading: boolean
    isStale?: boolean
    hasFailed: boolean
    more(): unknown
    retry(): unknown
  }
  scroller: RefObject<HTMLElement | null>
}

/** Asks for more as it comes near to view. */
export const ListEnd = observer(({ list, scroller }: ListEndProps) => {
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
