/*
 * Searches the room posts and shows them as tiles, starting from the filters it was opened with.
 */
import { PostItem } from '~/components/post_item/post_item'
import { RoomPostRepository } from '~/data/repository/room_post_repository'
import type { SearchStart } from '../post_search/find_room_controller'
import { PostSearch } from '../post_search/post_search'

interface FindRoomScreenProps extends Omit<SearchStart, 'sortBy'> {
  newestFirst?: boolean
}

/**
 * With newestFirst the search starts sorted by updated_at, otherwise without a sort order.
 */
export default ({ newestFirst, ...start }: FindRoomScreenProps) => (
  <PostSearch
    start={{ ...start, sortBy: newestFirst ? 'updated_at' : undefined }}
    load={RoomPostRepository.getAllRoomPost}
    shape="tiles"
    row={post => <PostItem post={post} />}
  />
)
