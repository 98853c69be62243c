import type { Route } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import type { Fault } from '~/kit/text_field/faults'
import { keepEdits } from './keep_while_open'

type Get<T> = () => Promise<{ data: T | null }>
interface Editing<T> {
  /** What a new record begins as, or the request for a stored one. */
  from: T | Get<T>
  /** Tells this form from all others: under it, what was typed outlives the app. */
  key: string
  /** What is wrong beyond the fields' own faults, in the order in which it is told. */
  checks?: (record: T) => Fault[]
  send: (record: T) => Promise<unknown>
  done?: string
  /** The form stays open after saving; else it gives true. */
  stays?: boolean
}

/** A record in its form, new or stored. */
export function editor<T extends object>(route: Route, { from, key, checks, send, done = 'Thành công', stays }: Editing<T>) {
  const record = new RemoteRecord(from as Get<T>)
  if (typeof from === 'function') record.load()
  else record.value = from

  const keepAnew = route.life.make(() => keepEdits(key, record))
  const goOn = () => {
    keepAnew()
    return record.renew()
  }
  const save = new RecordAction({
    checks: () => checks?.(record.value!) ?? [],
    send: async () => send(await record.merged()),
    done,
    after: () => (stays ? goOn() : route.close(true)),
  })
  return { record, save }
}
