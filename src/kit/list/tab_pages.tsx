import { type ReactNode, useEffect, useRef, useState } from 'react'
import type { Tone } from '~/kit/scaffold/chip'
import { TabBar } from './tab_bar'
import styles from './tab_pages.module.css'

interface TabPage {
  label: string
  tone?: Tone
  /** The first time that it comes into view, and at every tap on its tab. */
  load?: () => unknown
  /** At a tap on its tab only, not when it is swiped in. */
  onTap?: () => void
  /** Fills the page and scrolls by itself, as a list does. */
  view: ReactNode
}

/** Pages side by side, each under a tab of its own: a tap or a swipe leads from one to the next. */
export function TabPages({ tabs, initTab = 0, onShown }: { tabs: TabPage[]; initTab?: number; onShown?: (tab: number) => void }) {
  const [at, setAt] = useState(initTab)
  const strip = useRef<HTMLDivElement>(null)
  const seen = useRef(new Set<number>())
  /** Where a tap leads: the pages on the way there are not chosen. */
  const aim = useRef<number>(undefined)
  const latest = useRef(tabs)
  latest.current = tabs

  const load = (tab: number) => {
    seen.current.add(tab)
    latest.current[tab]?.load?.()
  }
  const show = (tab: number, behavior: ScrollBehavior) => {
    strip.current!.scrollTo({ left: tab * strip.current!.clientWidth, behavior })
  }
  // Also when the page is uncovered again: a hidden strip has forgotten where it was.
  useEffect(() => {
    show(at, 'instant')
  }, [])
  useEffect(() => {
    if (!seen.current.has(at)) load(at)
    onShown?.(at)
  }, [at])

  const scrolled = () => {
    const { scrollLeft, clientWidth } = strip.current!
    const near = scrollLeft / clientWidth
    const tab = Math.round(near)
    if (Math.abs(near - tab) >= 0.02 || (aim.current ?? tab) !== tab) return
    aim.current = undefined
    setAt(tab)
  }
  const takeOver = () => {
    aim.current = undefined
  }
  return (
    <div className={styles.frame}>
      <div className={styles.bar}>
        <TabBar
          tabs={tabs}
          at={at}
          onTap={tab => {
            load(tab)
            tabs[tab]?.onTap?.()
            setAt(tab)
            aim.current = tab
            show(tab, 'smooth')
          }}
        />
      </div>
      <div ref={strip} className={styles.strip} onScroll={scrolled} onPointerDown={takeOver} onWheel={takeOver}>
        {tabs.map(({ label, view }, tab) => (
          <div key={label} className={styles.page} inert={tab !== at}>
            {view}
          </div>
        ))}
      </div>
    </div>
  )
}
