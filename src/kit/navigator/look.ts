import { flushSync } from 'react-dom'

const wordsOf = (node: Node): string | null =>
  node instanceof HTMLElement && 'beside' in node.dataset
    ? ''
    : node.hasChildNodes()
      ? Array.from(node.childNodes, wordsOf).join('')
      : node.textContent

/** What somebody sees there: the words, the pictures, and what stands in the fields. `data-beside` tells of other records. */
export function lookOf(part: Element) {
  flushSync(() => {}) // what has changed is drawn
  const parts = part.querySelectorAll<HTMLImageElement | HTMLInputElement>('img, input, textarea')
  return [wordsOf(part), ...Array.from(parts, one => one.src || (one as HTMLInputElement).value)].join('\n')
}
