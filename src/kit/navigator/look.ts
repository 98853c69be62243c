import { flushSync } from 'react-dom'

const wordsOf = (node: Node): string | null =>
  node instanceof HTMLElement && 'beside' in node.dataset
    ? ''
    : node.hasChildNodes()
      ? Array.from(node.childNodes, wordsOf).join('')
      : node.textContent

/**
 * What somebody sees there: the words, the pictures, and what stands in the fields. `data-beside` tells of other records, a slider
 * only how far a film has played.
 */
export function lookOf(part: Element) {
  flushSync(() => {}) // what has changed is drawn
  const parts = part.querySelectorAll<HTMLImageElement | HTMLInputElement>('img, input:not([type=range]), textarea')
  return [wordsOf(part), ...Array.from(parts, one => one.src || (one as HTMLInputElement).value)].join('\n')
}
