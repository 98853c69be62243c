import { reaction, runInAction, toJS } from 'mobx'
import { Lifetime } from '~/kit/navigator/lifetime'
import { SettingsStore } from '~/platform/settings_store'
import { DateTime } from '~/utils/date_time'

const open = new Set<string>()

/** As JSON, in which a date is still told from a text. */
const pack = (value: unknown) =>
  JSON.stringify(value, function (this: Record<string, unknown>, key, plain) {
    return this[key] instanceof DateTime ? { dateTime: plain } : plain
  })
const unpack = (text: string) =>
  JSON.parse(text, (_, value) => (value?.dateTime === undefined ? value : DateTime.parse(value.dateTime)))

/**
 * Phones end an app in the background, already while its user takes a picture. What was changed in a draft by then is there
 * again when the same form opens next. Whoever leaves the form himself leaves nothing behind.
 * The changes must survive as JSON: no files.
 */
export function keepWhileOpen(key: string, draft: object) {
  const life = Lifetime.current
  const textOf = () => Object.entries(toJS(draft)).map(([name, value]) => [name, pack(value)] as const)
  const before = new Map(textOf())
  const changes = () => textOf().filter(([name, text]) => text !== before.get(name))
  const isChanged = () => changes().length > 0
  if (open.has(key)) return { isChanged, forget() {} } // the same form lies below this one

  open.add(key)
  const kept = JSON.parse(SettingsStore.get(key, 'string') ?? '[]') as [string, string][]
  runInAction(() => Object.assign(draft, Object.fromEntries(kept.map(([name, text]) => [name, unpack(text)]))))
  const stop = reaction(
    () => (isChanged() ? JSON.stringify(changes()) : null),
    text => SettingsStore.set(key, text),
    { delay: 300 },
  )
  /** Once the draft is saved, though its form stays a while. */
  const forget = () => {
    stop()
    open.delete(key)
    SettingsStore.set(key, null)
  }
  life.onEnd(forget)
  return { isChanged, forget }
}
