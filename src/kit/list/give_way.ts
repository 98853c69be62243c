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
