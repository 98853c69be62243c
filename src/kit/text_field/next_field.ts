import type { KeyboardEvent } from 'react'
import styles from './field.module.css'

export type Typed = HTMLInputElement | HTMLTextAreaElement
/** Where the keyboard's own key leads from a field of one line: to the one after it, or along those that go on. */
export function nextOf(typed: Typed) {
  const chain = [...document.querySelectorAll<Typed>('[data-goes-on]:read-write')]
  if (chain.includes(typed)) return chain[chain.indexOf(typed) + 1]
  const fields = [...(typed.closest('section, form, [role="dialog"]')?.querySelectorAll(`.${styles.field}`) ?? [])]
  return fields[fields.indexOf(typed.closest(`.${styles.field}`)!) + 1]?.querySelector<Typed>(':is(input, textarea):read-write')
}
/** What a press of that key does. */
export function leave(event: KeyboardEvent<Typed>) {
  if (event.key !== 'Enter') return
  const next = nextOf(event.currentTarget)
  if (next || event.currentTarget instanceof HTMLTextAreaElement) event.preventDefault() // else it sends its form
  next ? next.focus() : event.currentTarget.blur()
}
