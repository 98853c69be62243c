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

/** Asks for more as it comes near to view. It looks for itself: an `IntersectionObserver` now and then misses that in Chromium. */
export const ListEnd = observer(({ list, scroller }: ListEndProps) => {
  const end = useRef<HTMLDivElement>(null)
  const count = list.rows.length
  useEffect(() => {
    const box = scroller.current!
    const look = () => {
      const [seen, own] = [box.getBoundingClientRect(), end.current!.getBoundingClientRect()]
      if (seen.height && own.top < seen.bottom + near && own.bottom > seen.top - near) list.more()
    }
    let next: ReturnType<typeof setTimeout> | undefined
    const lookSoon = () => {
      next ??= setTimeout(() => {
        next = undefined
        look()
      }, 100)
    }
    lookSoon() // after each page, too: a short one may leave the end in view
    box.addEventListener('scroll', lookSoon, { passive: true })
    return () => {
      clearTimeout(next)
      box.removeEventListener('scroll', lookSoon)
    }
  }, [list, scroller, count, list.isLoading])
  return (
    <div ref={end} className={styles.end}>
      {list.isLoading && !list.isStale && <LumoLoadingWidget size={20} />}
      {list.hasFailed && !list.isStale && <TextButton text="Thử lại" onPressed={() => list.retry()} />}
    </div>
  )
})
