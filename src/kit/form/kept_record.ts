import { RemoteRecord } from '~/kit/record_page/remote_record'
import { keepEdits } from './keep_while_open'

export type Get<T> = () => Promise<{ data: T | null }>

/** A record in its form: a new one, or a stored one, which is asked for at once. What is typed there is kept under `key`. */
export function keptRecord<T extends object>(key: string, from: T | Get<T>) {
  const record = new RemoteRecord(from as Get<T>)
  if (typeof from === 'function') record.load()
  else record.value = from
  keepEdits(key, record)
  return record
}
