import { PostPicture } from '~/components/post_item/post_picture'
import { fullAddress, roomPrice } from '~/components/post_item/post_text'
import { RoomSummary } from '~/components/post_item/room_summary'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { FavouriteDetailsScreen } from '../screens'

/** The room posts that the user keeps. */
export default function FavouriteScreen() {
  return (
    <StatusTabList
      title="Bài đăng yêu thích"
      load={UserManageRepository.getAllFavouritePost}
      shape="pictures"
      empty="Không có bài đăng"
      card={post => (
        <RoomSummary
          picture={<PostPicture post={post} hasViews />}
          title={post.title}
          isVip={post.hostRank === 2}
          area={`${post.area ?? ''} m2`}
          capacity={post.capacity ?? 0}
          sex={post.sex}
          price={roomPrice(post)}
          address={fullAddress(post)}
        />
      )}
      open={({ id }) => Navigator.push(FavouriteDetailsScreen, { id: id! })}
    />
  )
}
