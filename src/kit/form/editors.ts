import type { Route } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { loadedRecord } from '~/kit/record_page/remote_record'

interface Saving<T> {
  /** What is wrong beyond the fields' own faults, in the order in which it is told. */
  checks?: (record: T) => (string | false)[]
  send: (record: T) => Promise<unknown>
}

/** A draft that its form stores as a whole: the form closes once that has worked. */
export function newRecord<T extends object>(route: Route, record: T, { checks, send }: Saving<T>) {
  const save = new RecordAction({
    checks: () => checks?.(record) ?? [],
    send: () => send(record),
    done: 'Thành công',
    after: () => route.close(),
  })
  return { record, save }
}

interface Stored<T> extends Saving<T> {
  get: () => Promise<{ data: T | null }>
  /** The form stays open after saving. */
  stays?: boolean
  remove?: {
    ask: string
    send: () => Promise<unknown>
    /** The form closes after a deletion, after a failed one too, or not at all. */
    closes?: 'always' | 'never'
  }
}

/** A record of the back-end: asked for at once, changed in its form, or deleted there. */
export function storedRecord<T extends object>(route: Route, { get, checks, send, stays, remove }: Stored<T>) {
  const record = loadedRecord(get)
  const save = new RecordAction({
    checks: () => checks?.(record.value!) ?? [],
    send: () => send(record.value!),
    done: 'Thành công',
    after: () => stays || route.close(),
  })
  const removing = new RecordAction({
    ask: remove?.ask,
    send: async () => remove?.send(),
    done: 'Thành công',
    after: () => remove?.closes === 'never' || route.close(),
    failed: () => remove?.closes === 'always' && route.close(),
  })
  return { record, save, remove: removing.run }
}
