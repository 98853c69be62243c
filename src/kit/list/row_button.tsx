import { observer } from 'mobx-react-lite'
import { createContext, type ReactNode, use } from 'react'
import { IconButton, type IconButtonProps } from '~/kit/button/icon_button'
import type { RecordAction } from '~/kit/record_action/record_action'
import { SmallButton, type SmallButtonProps } from '~/kit/scaffold/card_parts'
import type { PagedList } from './paged_list'

/** The list that a row stands in. */
export const ListContext = createContext<PagedList<any> | null>(null)

interface RowActionProps<T> {
  action: RecordAction<[T], any>
  about: T
  /**
   * Page 1 loads again once it is done. `always`: after a refusal, too, since a colleague may have been quicker; and what is
   * done leaves at once, before the reply is here.
   */
  reload?: boolean | 'always'
}
function useRowAction<T>({ action, about, reload }: RowActionProps<T>) {
  const list = use(ListContext)
  return async () => {
    const isDone = await action.run(about)
    if (reload === 'always' ? isDone !== undefined : reload && isDone) list?.refresh(about)
    if (isDone && reload === 'always') list?.remove(about)
  }
}

type RowButtonProps<T> = RowActionProps<T> & Omit<SmallButtonProps, 'isLoading' | 'onPressed'>

/** Does something to the record of its row; the other rows' buttons go on working. */
export const RowButton = observer(<T,>({ action, about, reload, ...look }: RowButtonProps<T>) => (
  <SmallButton {...look} isLoading={action.isRunningFor(about)} onPressed={useRowAction({ action, about, reload })} />
)) as <T>(props: RowButtonProps<T>) => ReactNode

/** The same as a sign, at the head of the card. */
export const RowIcon = <T,>({ action, about, reload, ...look }: RowActionProps<T> & Omit<IconButtonProps, 'onPressed'>) => (
  <IconButton {...look} onPressed={useRowAction({ action, about, reload })} />
)
