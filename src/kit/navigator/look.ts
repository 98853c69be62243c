import { flushSync } from 'react-dom'

/** What somebody sees there: the words, the pictures, and what stands in the fields. */
export function lookOf(part: Element) {
  flushSync(() => {}) // what has changed is drawn
  const parts = part.querySelectorAll<HTMLImageElement | HTMLInputElement>('img, input, textarea')
  return [part.textContent, ...Array.from(parts, one => one.src || (one as HTMLInputElement).value)].join('\n')
}
