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
  /** What is done leaves the list at once, before that has loaded again. */
  leaves?: boolean
}
function useRowAction<T>({ action, about, leaves }: RowActionProps<T>) {
  const list = use(ListContext)
  return async () => {
    if (!(await action.run(about))) return // after a failure it has loaded again already
    list?.refresh(about)
    if (leaves) list?.remove(about)
  }
}

type RowButtonProps<T> = RowActionProps<T> & Omit<SmallButtonProps, 'isLoading' | 'onPressed'>

/** Does something to the record of its row; the other rows' buttons go on working. */
export const RowButton = observer(<T,>({ action, about, leaves, ...look }: RowButtonProps<T>) => (
  <SmallButton {...look} isLoading={action.isRunningFor(about)} onPressed={useRowAction({ action, about, leaves })} />
)) as <T>(props: RowButtonProps<T>) => ReactNode

/** The same as a sign, at the head of the card. */
export const RowIcon = <T,>({ action, about, leaves, ...look }: RowActionProps<T> & Omit<IconButtonProps, 'onPressed'>) => (
  <IconButton {...look} onPressed={useRowAction({ action, about, leaves })} />
)
