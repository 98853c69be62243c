import { PostSummary } from '~/components/post_item/managed_post'
import { isTower } from '~/components/post_item/post_text'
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
      card={post => <PostSummary post={post} hasViews />}
      open={post => Navigator.push(isTower(post) ? RoomInformationScreen : FavouriteDetailsScreen, { id: post.id! })}
    />
  )
}
