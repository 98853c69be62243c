/**
 * Marks what lies over a list as `data-away` while that runs down; on the way up it is back. Takes the list's scroll
 * events, also those of several lists in turn.
 */
export function giveWay(bar: HTMLElement, mayLeave: (scroller: HTMLElement) => boolean) {
  let scroller: EventTarget | null = null
  let last = 0
  return ({ target }: Event) => {
    const { scrollTop, scrollHeight, clientHeight } = target as HTMLElement
    if (scrollHeight <= clientHeight) return // it is pushed sideways
    if (target !== scroller) last = 0
    scroller = target
    if (Math.abs(scrollTop - last) < 8) return
    bar.toggleAttribute('data-away', scrollTop > last && mayLeave(target as HTMLElement))
    last = scrollTop
  }
}
