import { flushSync } from 'react-dom'

const look = (node: Node): string | null => {
  if (node instanceof HTMLElement && 'beside' in node.dataset) return node.dataset.look ?? ''
  if (node instanceof HTMLImageElement) return node.src
  if (node instanceof HTMLInputElement || node instanceof HTMLTextAreaElement) return node.value
  return node.hasChildNodes() ? Array.from(node.childNodes, look).join('') : node.textContent
}

/**
 * What somebody sees there of the record: the words, the pictures, and what stands in the fields. `data-beside` marks what changes
 * without it: other records, visits, the age of a post, how far a film has played, the sign for a picture that has not come.
 * Where that hides something of the record, too, `data-look` tells it.
 */
export function lookOf(part: Element) {
  flushSync(() => {}) // what has changed is drawn
  return look(part)
}
