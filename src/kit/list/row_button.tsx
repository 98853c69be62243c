import { observer } from 'mobx-react-lite'
import { createContext, type ReactNode, use } from 'react'
import type { RecordAction } from '~/kit/record_action/record_action'
import { SmallButton, type SmallButtonProps } from '~/kit/scaffold/card_parts'
import type { PagedList } from './paged_list'

/** The list that a row stands in. */
export const ListContext = createContext<PagedList<any> | null>(null)

interface RowButtonProps<T> extends Omit<SmallButtonProps, 'isLoading' | 'onPressed'> {
  action: RecordAction<[T], any>
  about: T
  /** Page 1 loads again once it is done; or whatever became of it. */
  reload?: boolean | 'always'
}

/** Does something to the record of its row; the other rows' buttons go on working. */
export const RowButton = observer(<T,>({ action, about, reload, ...look }: RowButtonProps<T>) => {
  const list = use(ListContext)
  const press = async () => {
    const isDone = await action.run(about)
    if (reload === 'always' || (reload && isDone)) list?.refresh()
  }
  return <SmallButton {...look} isLoading={action.isRunningFor(about)} onPressed={press} />
}) as <T>(props: RowButtonProps<T>) => ReactNode
