/*
 * Shows one favourite room post with its details, a heart, similar posts and a bar for contacting
 * the host. The controller starts two independent loads as soon as it is made, one for the post
 * and one for the similar posts, and the screen draws from both as they arrive. The page frame,
 * actions and contact bar are there before the post is, so they take a post that may be missing.
 */
import { observer } from 'mobx-react-lite'
import { ContactBar } from '~/components/post_detail/contact_bar'
import { DetailSkeleton } from '~/components/post_detail/detail_skeleton'
import { Favourite } from '~/components/post_detail/favourite'
import { Heart } from '~/components/post_detail/heart'
import { PostActions } from '~/components/post_detail/post_actions'
import { RoomDetail } from '~/components/post_detail/room_detail'
import { roomOf } from '~/components/post_detail/room_post'
import { SimilarPosts } from '~/components/post_detail/similar_posts'
import { RoomPostRepository } from '~/data/repository/room_post_repository'
import { PagedList } from '~/kit/list/paged_list'
import { Navigator } from '~/kit/navigator/navigator'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordPage } from '~/kit/record_page/record_page'
import { RemoteRecord } from '~/kit/record_page/remote_record'
import { ChatListLockScreen, FindRoomScreen, ReservationMotelScreen } from '~/screen/screens'

/**
 * Lives as long as the screen's route needs it and is built for a single id; another post needs
 * another controller.
 */
class FavouriteDetailsController {
  /**
   * The id is read inside the function, when the load runs, and not while the fields are being set
   * up.
   */
  readonly motelPost = new RemoteRecord(() => RoomPostRepository.getRoomPost({ id: this.id }))
  /** Only their first page is asked for. */
  readonly listSimilar = new PagedList(page => RoomPostRepository.getAllRoomPostSimilar({ id: this.id, page }))
  /** It is opened from among the kept ones, so it is one of them until the user says otherwise. */
  readonly favourite: Favourite

  constructor(private readonly id: number) {
    this.favourite = new Favourite(id, () => true, 'Đã bỏ bài đăng yêu thích')
    // Neither load waits for the other, so slow similar posts do not hold back the details.
    this.motelPost.load()
    this.listSimilar.refresh()
  }
}

export default observer(function FavouriteDetailsScreen({ id }: { id: number }) {
  const { motelPost, listSimilar, favourite } = useController(() => new FavouriteDetailsController(id))
  // Empty until the first load has finished. The bar and the actions outside the page body use
  // this one, while the body gets its own `post` that is present.
  const post = motelPost.value
  // Chat and reservation are wired up before loading ends, hence the optional reads: without a
  // post the host id is passed as null. The reservation takes the post's id from the screen's own
  // parameter, which is known from the start.
  return (
    <RecordPage
      title="Chi tiết phòng"
      actions={<PostActions kind="post" id={id} pictures={post} />}
      bottom={
        <ContactBar
          kind="post"
          id={id}
          post={post}
          onChat={() => Navigator.push(ChatListLockScreen, { toUser: post?.user })}
          onReserve={() => Navigator.push(ReservationMotelScreen, { moPostId: id, hostId: post?.userId ?? null })}
          onCalled={() => {}}
        />
      }
      record={motelPost}
      skeleton={<DetailSkeleton pictures />}
    >
      {post => (
        <>
          <RoomDetail
            post={post}
            room={roomOf(post)}
            heart={<Heart favourite={favourite} />}
            total={post.user?.totalPost}
            onAuthor={() => Navigator.push(FindRoomScreen, { phoneNumber: post.user?.phoneNumber })}
          />
          <SimilarPosts list={listSimilar} />
        </>
      )}
    </RecordPage>
  )
})
