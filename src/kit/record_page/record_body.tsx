import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { MdErrorOutline } from 'react-icons/md'
import { FailedView } from '~/kit/empty/failed_view'
import { RecordSkeleton } from '~/kit/loading/record_skeleton'
import type { RemoteRecord } from './remote_record'

export interface RecordBodyProps<T extends object> {
  record: RemoteRecord<T>
  /** The shape of what comes. */
  skeleton?: ReactNode
  /** What to say when it does not come. */
  missing?: string
  /** What the list that it was opened from knows of it: shows at once. */
  known?: T
  /** `rest` stands where the known part ends, for as long as there is no more. */
  children: (value: T, rest?: ReactNode) => ReactNode
}

export const NotLoaded = observer(({ record, missing }: Pick<RecordBodyProps<any>, 'record' | 'missing'>) => (
  <FailedView
    text={missing ?? record.fault ?? 'Chưa tải được nội dung'}
    icon={<MdErrorOutline />}
    onRetry={() => record.load()}
  />
))

/** A record, once it is here. Where it did not come, it can be asked for again. */
export const RecordBody = observer(<T extends object>({ record, skeleton, missing, known, children }: RecordBodyProps<T>) => {
  if (record.value) return children(record.value)
  const rest = record.isLoading ? (skeleton ?? <RecordSkeleton />) : <NotLoaded record={record} missing={missing} />
  return known ? children(known, rest) : rest
}) as <T extends object>(props: RecordBodyProps<T>) => ReactNode
