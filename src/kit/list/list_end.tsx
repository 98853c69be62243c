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

const near = 800 // pixels

/** Asks for more as it comes near to view. */
export const ListEnd = observer(({ list, scroller }: ListEndProps) => {
  const end = useRef<HTMLDivElement>(null)
  const count = list.rows.length
  // Watched anew after each page: a short one may leave the end in view.
  useEffect(() => {
    const watch = new IntersectionObserver(([seen]) => seen!.isIntersecting && list.more(), {
      root: scroller.current,
      rootMargin: `${near}px`,
    })
    watch.observe(end.current!)
    return () => watch.disconnect()
  }, [list, scroller, count, list.isLoading])
  // Chromium now and then misses that it has come near, and whoever stands at the very end can't scroll on to tell it again.
  useEffect(() => {
    const box = scroller.current!
    const look = () => {
      const [seen, own] = [box.getBoundingClientRect(), end.current!.getBoundingClientRect()]
      if (seen.height && own.top < seen.bottom + near && own.bottom > seen.top - near) list.more()
    }
    let rest: ReturnType<typeof setTimeout> | undefined
    const scrolled = () => {
      clearTimeout(rest)
      rest = setTimeout(look, 150)
    }
    box.addEventListener('scroll', scrolled, { passive: true })
    return () => {
      clearTimeout(rest)
      box.removeEventListener('scroll', scrolled)
    }
  }, [list, scroller])
  return (
    <div ref={end} className={styles.end}>
      {list.isLoading && !list.isStale && <LumoLoadingWidget size={20} />}
      {list.hasFailed && !list.isStale && <TextButton text="Thử lại" onPressed={() => list.retry()} />}
    </div>
  )
})
