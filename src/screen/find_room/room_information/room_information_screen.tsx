/*
 * Shows a room post with its actions, a bar for contacting the host, and similar posts below.
 * RoomInformationController loads the data, RecordPage draws it from the record or the `known`
 * tile, and Body lays out the content. Chatting and calling are also reported through the
 * controller.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { ContactBar } from '~/components/post_detail/contact_bar'
import { DetailSkeleton } from '~/components/post_detail/detail_skeleton'
import { Heart } from '~/components/post_detail/heart'
import { PostActions } from '~/components/post_detail/post_actions'
import { RoomPostDetail } from '~/components/post_detail/room_post_detail'
import { SimilarPosts } from '~/components/post_detail/similar_posts'
import { addressFor } from '~/components/post_item/post_item'
import { Navigator } from '~/kit/navigator/navigator'
import { useController, useRoute } from '~/kit/navigator/navigator_view'
import { RecordPage } from '~/kit/record_page/record_page'
import type { MotelPost } from '~/model/motel_post'
import { User } from '~/model/user'
import {
  AddUpdatePostManagementScreen,
  ChatDetailLockScreen,
  ChatListLockScreen,
  PersonalInformationScreen,
  ReservationMotelScreen,
} from '~/screen/screens'
import { RoomInformationController } from './room_information_controller'
import styles from './room_information_screen.module.css'

interface RoomInformationScreenProps {
  id: number
  /**
   * Takes away the whole ContactBar, and with it chat, reservation and call.
   */
  hideBottomBar?: boolean
  /** The post as its tile shows it. */
  known?: MotelPost
}

export default observer(function RoomInformationScreen({ id, hideBottomBar, known }: RoomInformationScreenProps) {
  const route = useRoute()
  const controller = useController(() => new RoomInformationController(id, known))
  // Only the loaded post, not `known`: until it arrives, the handlers below have to do without a
  // host.
  const post = controller.post.value
  // What `push` returns goes to the record's followEditor, which ties the page to the outcome of
  // the editor.
  const edit = () => controller.post.followEditor(route, Navigator.push(AddUpdatePostManagementScreen, { id }))
  const chat = () => {
    // The conversation needs a user to talk to. If the post is not loaded or has none, the list of
    // chats opens instead.
    if (post?.user) Navigator.push(ChatDetailLockScreen, { user: post.user, motelPost: post })
    else Navigator.push(ChatListLockScreen)
    // Reported in both cases, after the navigation has begun.
    controller.addPotentialUser('message')
  }
  // Two separate reports: the first is skipped for guests, the second goes out for everyone.
  const called = () => {
    controller.addPotentialUser('call')
    controller.callRequest()
  }
  return (
    <RecordPage
      title="Chi tiết phòng"
      actions={<PostActions kind="post" id={id} pictures={post} onEdit={edit} />}
      bottom={
        !hideBottomBar && (
          <ContactBar
            kind="post"
            id={id}
            post={post}
            onChat={chat}
            onReserve={() => Navigator.push(ReservationMotelScreen, { moPostId: id, hostId: post?.userId ?? null })}
            onCalled={called}
          />
        )
      }
      record={controller.post}
      known={known}
      skeleton={<DetailSkeleton pictures={!known} />}
    >
      {(post, rest) => <Body post={post} rest={rest} controller={controller} />}
    </RecordPage>
  )
})

interface BodyProps {
  post: MotelPost
  /**
   * Handed over by RecordPage next to the post. As long as it is truthy it goes into the detail,
   * and the similar posts are held back.
   */
  rest: ReactNode
  controller: RoomInformationController
}
/**
 * An observer of its own, as it is drawn inside RecordPage's child function, where reads are not
 * tracked by the screen. An author missing from the post is replaced by an empty User, so the
 * personal page still gets an object.
 */
const Body = observer(({ post, rest, controller }: BodyProps) => (
  <div className={styles.room}>
    <RoomPostDetail
      post={post}
      address={addressFor(post)}
      heart={<Heart favourite={controller.favourite} />}
      rest={rest}
      onAuthor={() =>
        Navigator.push(PersonalInformationScreen, { phoneNumber: post.user?.phoneNumber, user: post.user ?? User() })
      }
    />
    {!rest && <SimilarPosts list={controller.similar} />}
  </div>
))
