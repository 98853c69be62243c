import { observable, runInAction, toJS } from 'mobx'
import { DateTime } from '~/utils/date_time'

/** A copy of a record to edit: whoever leaves without saving has changed nothing. */
export const draftOf = <T extends object>(record: T): T => observable(toJS(record))

/** As JSON, in which a date is still told from a text. */
const pack = (value: unknown) =>
  JSON.stringify(value, function (this: Record<string, unknown>, key, plain) {
    return this[key] instanceof DateTime ? { dateTime: plain } : plain
  })
export const unpack = (text: string) =>
  JSON.parse(text, (_, value) => (value?.dateTime === undefined ? value : DateTime.parse(value.dateTime)))

type Texts = Map<string, string>
/** By its fields. */
export const textsOf = (draft: object): Texts => new Map(Object.entries(toJS(draft)).map(([name, value]) => [name, pack(value)]))
/** An emptied field, or something turned off again, is as good as one that was never touched. */
export const isNothing = (text = 'null') => ['null', '""', '[]', 'false'].includes(text)
export const changesSince = (before: Texts, draft: object) =>
  [...textsOf(draft)].filter(([name, text]) => {
    const old = before.get(name)
    return text !== old && !(isNothing(text) && isNothing(old))
  })

/** What each draft would hold if its user had done nothing. */
export const untouched = new WeakMap<object, Texts>()
/** A form is open for this very object. */
export const isKept = (draft: object) => untouched.has(draft)
/** What each draft began with: only what differs from that is kept. */
export const begun = new WeakMap<object, Texts>()
/** For what has changed in the stored record since then: nobody here has typed it, and tomorrow it may have changed again. */
export function takeIn<T extends object>(draft: T, values: Partial<T>) {
  for (const [name, value] of Object.entries(values)) begun.get(draft)?.set(name, pack(toJS(value)))
  fillIn(draft, values)
}
/** For what a form fills in by itself. */
export function fillIn<T extends object>(draft: T, values: Partial<T>) {
  for (const [name, value] of Object.entries(values)) untouched.get(draft)?.set(name, pack(toJS(value)))
  runInAction(() => Object.assign(draft, values))
}
