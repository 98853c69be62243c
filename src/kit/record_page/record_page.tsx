import type { ReactNode } from 'react'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { RecordBody, type RecordBodyProps } from './record_body'
import { type RecordButtonList, RecordButtons } from './record_buttons'
import { useRenewal } from './use_renewal'

interface RecordPageProps<T extends object> extends RecordBodyProps<T> {
  title: ReactNode
  /** In the app bar. */
  actions?: ReactNode
  /** What can be done with the record, at the foot. */
  buttons?: RecordButtonList<T>
  /** Something else at the foot. */
  bottom?: ReactNode
}

/** A page about one record. Pulling it down asks for the record anew. */
export function RecordPage<T extends object>({ title, actions, buttons, bottom, ...body }: RecordPageProps<T>) {
  useRenewal(body.record)
  return (
    <Scaffold
      title={title}
      actions={actions}
      bottom={buttons ? <RecordButtons buttons={buttons} record={body.record} /> : bottom}
      onRefresh={() => body.record.refresh()}
    >
      <RecordBody {...body} />
    </Scaffold>
  )
}
