/*
 * Lists the user's own posts about a wanted room, in tabs by status and with a search. A card
 * opens its post in the form with its id; the add button opens the same form without one, which is
 * how the form knows that the post is new.
 */
import { fullAddress, monthlyWish } from '~/components/post_item/post_text'
import { Facts, Line, Price, Texts, Title } from '~/components/post_item/room_summary'
import { postStatus } from '~/const/status'
import { UserManageRepository } from '~/data/repository/user_manage_repository'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { AddCustomerPostFindRoomScreen } from '~/screen/screens'

/** The user's own posts about the room that they look for. */
export default function CustomerPostFindRoomScreen() {
  // The type of a post allows a null id for one not yet stored; the listed ones are taken to have
  // theirs.
  return (
    <StatusTabList
      title="Bài đăng tìm phòng"
      load={UserManageRepository.getAllPostFindRoom}
      tabs={postStatus.tabs()}
      search="Tìm kiếm bài đăng"
      empty="Không có bài đăng"
      card={post => (
        <Texts>
          <Title>{post.title}</Title>
          <Facts capacity={post.capacity ?? 0} sex={post.sex} />
          <Price>{`"${monthlyWish(post)}"`}</Price>
          <Line icon="phone">{post.phoneNumber}</Line>
          <Line icon="place">{fullAddress(post)}</Line>
        </Texts>
      )}
      open={({ id }) => Navigator.push(AddCustomerPostFindRoomScreen, { idPostFindRoom: id! })}
      add={() => Navigator.push(AddCustomerPostFindRoomScreen)}
    />
  )
}
