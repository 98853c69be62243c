/*
 * Searches the posts of people who want to share a room, and shows them as brief tiles.
 */
import { PostFindRoomItem } from '~/components/post_item/post_item'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import type { LocationAddress } from '~/model/location_address'
import { PostSearch } from '../post_search/post_search'

interface ListPostRoommateScreenProps {
  province?: LocationAddress
  phoneNumber?: string | null
  /**
   * Sorts by created_at, whereas the room search uses updated_at; left out, no sort order is
   * given.
   */
  newestFirst?: boolean
}

/** People who look for someone to share a room with. */
export default ({ newestFirst, ...start }: ListPostRoommateScreenProps) => (
  <PostSearch
    start={{ ...start, sortBy: newestFirst ? 'created_at' : undefined }}
    load={call => UserManageRepository.getAllPostRoommate({ ...call, isAll: true })}
    shape="tiles"
    row={post => <PostFindRoomItem post={post} isBrief />}
  />
)
