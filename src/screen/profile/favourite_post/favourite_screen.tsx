import { AsWritten } from '~/components/post_item/managed_post'
import { PostPicture } from '~/components/post_item/post_picture'
import { fullAddress, isTower, postArea, postCapacity, postPrice } from '~/components/post_item/post_text'
import { RoomSummary } from '~/components/post_item/room_summary'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { RoomInformationScreen } from '~/screen/screens'
import { FavouriteDetailsScreen } from '../screens'

/** The room posts that the user keeps. Those of a building open where its rooms can be looked at one by one. */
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
          title={<AsWritten>{post.title}</AsWritten>}
          isVip={post.hostRank === 2}
          area={postArea(post)}
          capacity={postCapacity(post)}
          sex={post.sex}
          price={postPrice(post)}
          address={fullAddress(post)}
        />
      )}
      open={post => Navigator.push(isTower(post) ? RoomInformationScreen : FavouriteDetailsScreen, { id: post.id! })}
    />
  )
}
