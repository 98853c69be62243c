/*
 * Lays out a `BoxList` as a searchable list page. Loading, rows and deletion come from the
 * `BoxList`, while the caller decides how a row looks and what opening it does. Each card is
 * wrapped in a row that can be swiped to delete.
 */
import type { ReactNode } from 'react'
import { MdChat } from 'react-icons/md'
import { EmptyView } from '~/kit/empty/empty_view'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { SwipeRow } from '~/kit/list/swipe_row'
import type { BoxChat } from '~/model/box_chat'
import type { User } from '~/model/user'
import type { BoxList } from './box_list'

interface BoxListPageProps {
  boxes: BoxList
  card: (box: BoxChat) => ReactNode
  /** The ground of a row, where it is not white. */
  tint?: (box: BoxChat) => string | undefined
  /**
   * Called with the other person, not the conversation; a row whose `toUser` is missing does not
   * open.
   */
  open: (user: User) => unknown
  /** Stands above the rows. */
  header?: () => ReactNode
}

/** The conversations of an account. */
export const BoxListPage = ({ boxes, card, tint, open, header }: BoxListPageProps) => (
  <StatusTabList
    title="Chat"
    load={boxes.load}
    list={boxes.list}
    searchInBar
    shape="lines"
    empty={<EmptyView icon={<MdChat aria-label="Chưa có tin nhắn" />} />}
    card={card}
    header={header}
    open={({ toUser }) => toUser && open(toUser)}
    isKept
    around={(card, box) => (
      <SwipeRow color={tint?.(box)} onDelete={() => boxes.remove.run(box)}>
        {card}
      </SwipeRow>
    )}
  />
)
