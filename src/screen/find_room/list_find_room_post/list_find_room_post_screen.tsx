import { ItemFindRoomPost } from '~/components/post_item/post_item'
import { postStatus } from '~/const/status'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import type { LocationAddress } from '~/model/location_address'
import { PostSearch } from '../post_search/post_search'

/** People who look for a room. */
export default (start: { province?: LocationAddress; phoneNumber?: string | null }) => (
  <PostSearch
    start={start}
    load={call => UserManageRepository.getAllPostFindRoom({ ...call, status: postStatus.active, isAll: true })}
    shape="cards"
    row={post => <ItemFindRoomPost post={post} />}
  />
)
