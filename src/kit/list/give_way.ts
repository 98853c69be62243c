import { useEffect, useRef } from 'react'

/**
 * Marks what lies over a list as `data-away` while that runs down; on the way up it is back. Takes the list's scroll
 * events, also those of several lists in turn.
 */
export function giveWay(bar: HTMLElement, mayLeave: (scroller: HTMLElement) => boolean) {
  let scroller: EventTarget | null = null
  let last = 0
  return ({ target }: Event) => {
    const { scrollTop } = target as HTMLElement
    if (target !== scroller) {
      if (!scrollTop) return // among the rows, something is pushed sideways
      scroller = target
      last = 0
    }
    if (Math.abs(scrollTop - last) < 8) return
    bar.toggleAttribute('data-away', scrollTop > last && mayLeave(target as HTMLElement))
    last = scrollTop
  }
}

/** The same for whatever scrolls in the part around it. Gives the mark's place; `mayLeave` is read once. */
export function useGiveWay(mayLeave: (scroller: HTMLElement, bar: HTMLElement) => boolean) {
  const ref = useRef<HTMLDivElement>(null)
  useEffect(() => {
    const bar = ref.current!
    const around = bar.parentElement!
    const follow = giveWay(bar, scroller => mayLeave(scroller, bar))
    around.addEventListener('scroll', follow, { capture: true, passive: true })
    return () => around.removeEventListener('scroll', follow, { capture: true })
  }, [])
  return ref
}
