/*
 * Shows one room post in a RecordPage whose toolbar and buttons depend on how it was opened. The
 * controller is made from the route and the id, and its `post` record feeds the page, the chat
 * button and the detail body. With `onTapEdit` the toolbar offers editing and there are no
 * decision buttons; without it the toolbar offers a chat with the post's user, and the controller
 * picks the buttons for the loaded post.
 */
import { observer } from 'mobx-react-lite'
import { MdOutlineChat, MdOutlineEdit, MdOutlineShare } from 'react-icons/md'
import { DetailSkeleton } from '~/components/post_detail/detail_skeleton'
import { RoomPostDetail } from '~/components/post_detail/room_post_detail'
import { openShareSheet } from '~/components/post_detail/share_sheet'
import { DeleteButton } from '~/kit/appbar/delete_button'
import { AppBarButton } from '~/kit/appbar/lumo_appbar'
import { type Gives, Navigator } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordPage } from '~/kit/record_page/record_page'
import { ChatDetailScreen, FindRoomScreen } from '~/screen/screens'
import { PostDetailsController } from './post_details_controller'

interface PostDetailsProps {
  id: number
  /**
   * Puts sharing where deleting would be, so the toolbar has one or the other. It is independent
   * of `onTapEdit`: a caller who passes that alone gets edit and delete.
   */
  isVisibleShareIcon?: boolean
  /** Opens the host's own editor, and settles when it is closed. Without it, the one who looks is to decide about the post. */
  onTapEdit?: () => Promise<unknown>
}

/** A room post, as its host looks after it and as administrators moderate it. */
export default observer(({ id, isVisibleShareIcon, onTapEdit }: PostDetailsProps & Gives<'gone'>) => {
  const controller = useController(route => new PostDetailsController(route, id))
  // `post` is the record around the post, and `post.value` may still be empty. The chat button
  // therefore does nothing until there is a post with a user, while the body below is handed the
  // post itself.
  const { post } = controller
  return (
    <RecordPage
      title="Chi tiết bài đăng"
      actions={
        <>
          {onTapEdit ? (
            <AppBarButton label="Chỉnh sửa" icon={<MdOutlineEdit />} onPressed={() => controller.edit(onTapEdit())} />
          ) : (
            <AppBarButton
              label="Nhắn tin"
              icon={<MdOutlineChat />}
              onPressed={() => post.value?.user && Navigator.push(ChatDetailScreen, { user: post.value.user })}
            />
          )}
          {isVisibleShareIcon ? (
            <AppBarButton label="Chia sẻ" icon={<MdOutlineShare />} onPressed={() => openShareSheet('post', id)} />
          ) : (
            <DeleteButton onPressed={controller.deleteMotelPost.run} />
          )}
        </>
      }
      buttons={onTapEdit ? undefined : value => controller.buttons(value)}
      record={post}
      skeleton={<DetailSkeleton pictures />}
    >
      {value => (
        <RoomPostDetail
          post={value}
          isManaged
          onAuthor={() => Navigator.push(FindRoomScreen, { phoneNumber: value.user?.phoneNumber })}
        />
      )}
    </RecordPage>
  )
})
