import { toJS } from 'mobx'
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
  /** Asked before anything is sent. */
  ask?: string
  /** Done once its user has agreed, before the record is sent: a film is stored, say. */
  prepare?: (record: T) => unknown
  send: (record: T) => Promise<unknown>
  done?: string
  /** The form stays open after saving; else it gives true. */
  stays?: boolean
}

/** A record in its form, new or stored. */
export function editor<T extends object>(route: Route, how: Editing<T>) {
  const { from, key, ask, checks, prepare, send, done = 'Thành công', stays } = how
  const record = route.life.make(() => keptRecord(key, from))
  let sent: T
  const goOn = () => {
    letGo(record.value!, sent)
    return record.renew()
  }
  const save = new RecordAction({
    ask,
    checks: () => checks?.(record.value!) ?? [],
    async send() {
      await prepare?.(record.value!)
      sent = toJS(await record.merged())
      return send(sent)
    },
    done,
    after: () => (stays ? goOn() : route.close(true)),
  })
  return { record, save }
}
