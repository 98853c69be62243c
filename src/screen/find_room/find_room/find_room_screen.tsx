import { PostItem } from '~/components/post_item/post_item'
import { RoomPostRepository } from '~/data/repository/room_post_repository'
import type { LocationAddress } from '~/model/location_address'
import { PostSearch } from '../post_search/post_search'

interface FindRoomScreenProps {
  province?: LocationAddress
  district?: LocationAddress
  phoneNumber?: string | null
  newestFirst?: boolean
}

export default ({ newestFirst, ...start }: FindRoomScreenProps) => (
  <PostSearch
    start={{ ...start, sortBy: newestFirst ? 'updated_at' : undefined }}
    load={RoomPostRepository.getAllRoomPost}
    shape="tiles"
    row={post => <PostItem post={post} />}
  />
)
