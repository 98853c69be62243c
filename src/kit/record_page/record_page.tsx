import type { ReactNode } from 'react'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { RecordBody, type RecordBodyProps } from './record_body'

interface RecordPageProps<T> extends RecordBodyProps<T> {
  title: ReactNode
  actions?: ReactNode
  bottom?: ReactNode
}

/** A page about one record. */
export const RecordPage = <T,>({ title, actions, bottom, ...body }: RecordPageProps<T>) => (
  <Scaffold title={title} actions={actions} bottom={bottom}>
    <RecordBody {...body} />
  </Scaffold>
)
