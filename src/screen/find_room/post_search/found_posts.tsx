/*
 * Lays out the results of a FindRoomController as a paged list, with the area and filters in a
 * floating header. Rows come from the controller's `posts`, while the caller decides their look
 * through `row` and `shape`.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { MdSearch } from 'react-icons/md'
import { TextButton } from '~/kit/button/lumo_button'
import { EmptyView } from '~/kit/empty/empty_view'
import { FloatingHeader } from '~/kit/list/floating_header'
import type { Shape } from '~/kit/list/list_skeleton'
import { PagedListView } from '~/kit/list/paged_list_view'
import { AreaAndFilters } from './area_and_filters'
import { chosenFilters } from './chosen_filters'
import type { FindRoomController } from './find_room_controller'

interface FoundPostsProps<T> {
  search: FindRoomController<T>
  shape: Shape
  row: (post: T) => ReactNode
  /** Stands above the area, and scrolls away for good. */
  header?: ReactNode
  /**
   * Passed on to AreaAndFilters. PostSearch leaves it out, because its SearchBar already holds a
   * FilterButton.
   */
  hasFilterButton?: boolean
}

/** What a search has found, under the area and the filters that it is narrowed to. */
export const FoundPosts = <T,>({ search, shape, row, header, hasFilterButton }: FoundPostsProps<T>) => (
  <PagedListView
    list={search.posts}
    shape={shape}
    header={
      <>
        {header}
        <FloatingHeader>
          <AreaAndFilters search={search} hasFilterButton={hasFilterButton} />
        </FloatingHeader>
      </>
    }
    empty={<NoPosts search={search} />}
    row={row}
  />
)

/**
 * The button appears only if a price, room type or amenity narrows the search. Clearing keeps the
 * order, the area and the typed text, so a search that is empty because of those gets no button.
 */
const NoPosts = observer(({ search }: { search: FindRoomController<any> }) => (
  <EmptyView text="Không có bài đăng" icon={<MdSearch />}>
    {chosenFilters(search.asked).length > 0 && <TextButton text="Bỏ lọc" onPressed={() => search.clearFilter()} />}
  </EmptyView>
))
