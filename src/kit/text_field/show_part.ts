/** Brings the part of a form that is about one field of its record into view, and the cursor into it. */
export function showPart(at: string) {
  const part = [...document.querySelectorAll<HTMLElement>(`[data-at="${at}"]`)]
    .filter(part => part.getClientRects().length) // those of pages below are hidden
    .at(-1)
  part?.querySelector<HTMLElement>('input, textarea')?.focus({ preventScroll: true })
  part?.scrollIntoView({ block: 'start', behavior: 'smooth' }) // toasts stand in the middle
  part?.animate({ backgroundColor: ['#fde2ea', '#fde2ea', ''] }, 2000)
}
