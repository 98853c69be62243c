import { reaction, runInAction } from 'mobx'
import { askToDelete } from '~/kit/dialog/questions'
import { Lifetime } from '~/kit/navigator/lifetime'
import { DraftStore } from '~/platform/draft_store'
import { begun, changesSince, textsOf, unpack, untouched } from './draft'

const open = new Set<string>()

export const askToDrop = () => askToDelete('Những gì vừa nhập sẽ mất, bạn có chắc muốn thoát không?')

/**
 * Phones end an app in the background, already while its user takes a picture. What was changed in a draft by then is there
 * again when the same form opens next. Whoever leaves the form himself leaves nothing behind, and is asked before that.
 * The changes must survive as JSON: no files.
 */
export function keepWhileOpen(key: string, draft: object, ask: () => Promise<unknown> = askToDrop) {
  const life = Lifetime.current
  const before = textsOf(draft)
  untouched.set(draft, new Map(before))
  begun.set(draft, before)
  const isChanged = () => changesSince(untouched.get(draft)!, draft).length > 0
  life.question = () => (isChanged() ? ask() : undefined)
  const letGo = () => {
    life.question = undefined
  }
  if (open.has(key)) return { isChanged, forget: letGo } // the same form lies below this one

  open.add(key)
  const kept = JSON.parse(DraftStore.get(key) ?? '[]') as [string, string][]
  runInAction(() => Object.assign(draft, Object.fromEntries(kept.map(([name, text]) => [name, unpack(text)]))))
  const stop = reaction(
    () => (isChanged() ? JSON.stringify(changesSince(before, draft)) : null),
    text => DraftStore.set(key, text),
    { delay: 300 },
  )
  /** Once the draft is saved, though its form stays a while. */
  const forget = () => {
    letGo()
    stop()
    open.delete(key)
    DraftStore.set(key, null)
  }
  life.onEnd(forget)
  return { isChanged, forget }
}

/**
 * The same for a record in its form, new or stored, whenever it has come or come anew. Gives what begins anew with all that
 * stands there: for one that is saved, though its form stays.
 */
export function keepEdits(key: string, record: { readonly value: object | null }) {
  const life = Lifetime.current
  let kept: ReturnType<typeof keepWhileOpen> | undefined
  const begin = () => {
    if (life.isOver) return
    kept?.forget()
    kept = record.value ? life.make(() => keepWhileOpen(key, record.value!)) : undefined
  }
  reaction(() => record.value, begin, { fireImmediately: true, signal: life.signal })
  return begin
}
