import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { FailedView } from '~/kit/empty/failed_view'
import { RecordSkeleton } from '~/kit/loading/record_skeleton'
import type { RemoteRecord } from './remote_record'

export interface RecordBodyProps<T extends object> {
  record: RemoteRecord<T>
  /** The shape of what comes. */
  skeleton?: ReactNode
  /** What to say when it does not come. */
  missing?: string
  children: (value: T) => ReactNode
}

/** A record, once it is here. Where it did not come, it can be asked for again. */
export const RecordBody = observer(<T extends object>({ record, skeleton, missing, children }: RecordBodyProps<T>) => {
  if (record.value) return children(record.value)
  if (record.isLoading) return skeleton ?? <RecordSkeleton />
  return <FailedView text={missing ?? 'Chưa tải được nội dung'} onRetry={() => record.load()} />
}) as <T extends object>(props: RecordBodyProps<T>) => ReactNode
