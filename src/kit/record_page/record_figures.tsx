import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { RecordSkeleton } from '~/kit/loading/record_skeleton'
import { NotLoaded, RecordBody, type RecordBodyProps } from './record_body'
import styles from './record_page.module.css'

interface RecordFiguresProps<T extends object> extends Pick<RecordBodyProps<T>, 'record' | 'children'> {
  isWaiting?: boolean
  hasFailed?: boolean
}

/** Figures of a time that is chosen. Until those of a new one are here, the last ones stay, faintly: they are not of that time. */
export const RecordFigures = observer(<T extends object>(props: RecordFiguresProps<T>) => {
  const { record, isWaiting = record.isLoading, hasFailed = record.fault !== null, children } = props
  return (
    <>
      {record.value && record.fault !== null && <NotLoaded record={record} />}
      <div className={styles.figures} data-old={!!record.value && (isWaiting || hasFailed)}>
        {isWaiting && !record.value ? <RecordSkeleton /> : <RecordBody record={record}>{children}</RecordBody>}
      </div>
    </>
  )
}) as <T extends object>(props: RecordFiguresProps<T>) => ReactNode
