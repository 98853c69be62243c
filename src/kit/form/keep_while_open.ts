import { reaction, runInAction, toJS } from 'mobx'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { askToDelete } from '~/kit/dialog/questions'
import { keyOf } from '~/kit/list/key_of'
import { Lifetime } from '~/kit/navigator/lifetime'
import { merge } from '~/kit/record_page/merge'
import { DraftStore } from '~/platform/draft_store'
import { begin, changesOf, isChanged, isNothing, unpack } from './draft'

/** By which page, and how its keeping stops. */
const open = new Map<string, { life: Lifetime; stop: () => void }>()

export const askToDrop = () => askToDelete('Những gì vừa nhập sẽ mất, bạn có chắc muốn thoát không?')

/** Puts back what was kept; of a list only the rows that were changed here, since a colleague may have changed others. */
function restore(draft: Record<string, any>, kept: ReturnType<typeof changesOf>) {
  runInAction(() => {
    for (const [name, here, before = 'null'] of kept) {
      const isFilledSince = [here, before].every(isNothing) && !isNothing(JSON.stringify(draft[name]))
      if (!isFilledSince) draft[name] = merge(unpack(before), unpack(here), toJS(draft[name]))
    }
  })
}

/**
 * Phones end an app in the background, already while its user takes a picture. What was changed in a draft by then is there
 * again when the same form opens next. Whoever leaves the form himself leaves nothing behind, and is asked before that.
 * The changes must survive as JSON: no files.
 */
export function keepWhileOpen(key: string, draft: object, ask: () => Promise<unknown> = askToDrop) {
  const life = Lifetime.current
  begin(draft)
  life.question = () => (isChanged(draft) ? ask() : undefined)
  const other = open.get(key)
  if (other && other.life !== life) return // the same form lies below this one
  other?.stop() // this page is drawn anew

  restore(draft, JSON.parse(DraftStore.get(key) ?? '[]'))
  // Else the rent that somebody once typed would pass for the one that was agreed.
  if (keyOf(draft) != null && isChanged(draft)) LumoAlert.showError('Có thay đổi chưa lưu, mời bạn xem lại')
  const stop = reaction(
    () => (isChanged(draft) ? JSON.stringify(changesOf(draft)) : null),
    text => DraftStore.set(key, text),
    { delay: 300, fireImmediately: true }, // what came back may have arrived meanwhile
  )
  open.set(key, { life, stop })
  const forget = () => {
    stop()
    open.delete(key)
    DraftStore.set(key, null)
  }
  life.onEnd(forget)
  return forget
}

/** The same for a record in its form, new or stored, whenever it has come or come anew. */
export function keepEdits(key: string, record: { readonly value: object | null }, ask?: () => Promise<unknown>) {
  const life = Lifetime.current
  let forget: (() => void) | undefined
  const keep = () => {
    forget?.()
    forget = record.value ? life.make(() => keepWhileOpen(key, record.value!, ask)) : undefined
  }
  keep() // at once: while a page is drawn, a reaction waits until its controller is made
  reaction(() => record.value, keep, { signal: life.signal })
}
