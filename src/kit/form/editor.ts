import type { Route } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import type { Fault } from '~/kit/text_field/faults'
import { letGo } from './draft'
import { type Get, keptRecord } from './kept_record'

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
  const record = route.life.make(() => keptRecord(key, from))
  const goOn = () => {
    letGo(record.value!)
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
