import { computed, type IComputedValue, observable, runInAction, toJS } from 'mobx'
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
/** Whoever types changes one field: the others, such as all rooms of a building, need not be written anew. */
const fields = new WeakMap<object, Record<string, IComputedValue<string>>>()
function textOf(draft: object, name: string) {
  const texts = fields.get(draft) ?? {}
  fields.set(draft, texts)
  return (texts[name] ??= computed(() => pack(toJS(draft[name as keyof object])))).get()
}
/** By its fields. */
const textsOf = (draft: object): Texts => new Map(Object.keys(draft).map(name => [name, textOf(draft, name)]))
const changesSince = (before: Texts, draft: object) => [...textsOf(draft)].filter(([name, text]) => text !== before.get(name))
export const isNothing = (text = 'null') => ['null', '""', '[]', 'false'].includes(text)

/** What each draft began with: only what differs from that is kept. */
const begun = new WeakMap<object, Texts>()
/** What each draft would hold if its user had done nothing. */
const untouched = new WeakMap<object, Texts>()

/** A form opens for this very object. */
export function begin(draft: object) {
  begun.set(draft, textsOf(draft))
  untouched.set(draft, observable.map(textsOf(draft)))
}
export const isBegun = (draft: object) => begun.has(draft)
/** One field of it as it was then, or as it was last saved from here. */
export const storedIn = <T extends object, K extends keyof T & string>(draft: T, name: K): T[K] =>
  unpack(begun.get(draft)?.get(name) ?? 'null')
/** By its user, since then. An emptied field, or something turned off again, is as good as one that was never touched. */
export function isChanged(draft: object) {
  const before = untouched.get(draft)!
  return changesSince(before, draft).some(([name, text]) => !isNothing(text) || !isNothing(before.get(name)))
}
/** What is to be there again when the form opens next: name, text, and the text that the form began with. */
export const changesOf = (draft: object) => {
  const before = begun.get(draft)!
  return changesSince(before, draft).map(([name, text]) => [name, text, before.get(name) ?? 'null'] as const)
}

/** For what a form fills in by itself. */
export function fillIn<T extends object>(draft: T, values: Partial<T>) {
  runInAction(() => {
    for (const [name, value] of Object.entries(values)) untouched.get(draft)?.set(name, pack(toJS(value)))
    Object.assign(draft, values)
  })
}
/** For what has changed in the stored record since then: nobody here has typed it, and tomorrow it may have changed again. */
export function takeIn<T extends object>(draft: T, values: Partial<T>) {
  for (const [name, value] of Object.entries(values)) begun.get(draft)?.set(name, pack(toJS(value)))
  fillIn(draft, values)
}
/** What was sent is kept no longer, nor asked about, though its form stays a while. */
export const letGo = (draft: object, sent = draft) =>
  runInAction(() => {
    for (const [name, text] of textsOf(sent)) for (const texts of [begun, untouched]) texts.get(draft)?.set(name, text)
  })
