import { observer } from 'mobx-react-lite'
import { HomeController } from '~/components/home_content/home_controller'
import { Navigator } from '~/kit/navigator/navigator'
import type { MotelPost } from '~/model/motel_post'
import type { PostFindRoom } from '~/model/post_find_room'
import type { PostRoommate } from '~/model/post_roommate'
import { PostFindRoomScreen, PostRoommateScreen, RoomInformationScreen } from '~/screen/screens'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import type { DateTime } from '~/utils/date_time'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import { Icon } from './icon'
import styles from './post_item.module.css'
import { PostPicture } from './post_picture'
import {
  areaAddress,
  fullAddress,
  type Place,
  postArea,
  postCapacity,
  postPrice,
  roomPrice,
  sharedCapacity,
  shortAddress,
  wantedPrice,
} from './post_text'
import { Line, PlaceName, Price, RoomSummary, Title } from './room_summary'

const openPost = (post: MotelPost, closed = () => {}) =>
  post.id !== null && Navigator.push(RoomInformationScreen, { id: post.id, known: post }).then(closed)
/** The hearts given there, and what was changed, show in the feed. */
const reloadFeed = () => void HomeController.getAllHomeApp()
const openRoommate = (post: PostRoommate) => post.id !== null && Navigator.push(PostRoommateScreen, { id: post.id, known: post })

interface TileProps<T> {
  post: T
  /** Shows no more of the address than the district, whoever looks. */
  isBrief?: boolean
}

/** A room post on its own tile: it fills the column of a grid, or stands as one of a row that is pushed sideways (`narrow`). */
export const PostItem = observer(
  ({ post, isBrief, narrow, width }: TileProps<MotelPost> & { narrow?: boolean; width?: number }) => (
    <button
      type="button"
      className={styles.tile}
      data-narrow={narrow}
      style={{ width }}
      onClick={() => openPost(post, reloadFeed)}
    >
      <PostPicture post={post} ratio={4 / 3} />
      <span className={styles.texts}>
        <Age time={post.updatedAt} capacity={postCapacity(post)} sex={post.sex} />
        <Title isVip={post.hostRank === 2}>{post.title}</Title>
        <Line icon="area">{postArea(post)}</Line>
        <Price>{postPrice(post)}</Price>
        <Line icon="place">{isBrief ? shortAddress(post) : addressFor(post)}</Line>
        <PlaceName post={post} />
      </span>
    </button>
  ),
)

/** A post of someone who looks for a roommate. */
export const PostFindRoomItem = observer(({ post, isBrief }: TileProps<PostRoommate>) => (
  <button type="button" className={styles.tile} onClick={() => openRoommate(post)}>
    <PostPicture post={post} ratio={4 / 3} />
    <span className={styles.texts}>
      <Age time={post.createdAt} capacity={sharedCapacity(post)} sex={post.sex} />
      <Title isVip>{post.title}</Title>
      <Price>{roomPrice(post)}</Price>
      <Line icon="place">{isBrief ? shortAddress(post) : addressFor(post)}</Line>
    </span>
  </button>
))

/** A room post as wide as the page, its picture at the left. */
export const PostItemHot = observer(({ post }: { post: MotelPost }) => (
  <button type="button" className={styles.wide} onClick={() => openPost(post, reloadFeed)}>
    <RoomSummary
      picture={<PostPicture post={post} ratio={13 / 12} />}
      title={post.title}
      isVip={post.hostRank === 2}
      area={postArea(post)}
      capacity={postCapacity(post)}
      sex={post.sex}
      price={postPrice(post, ' đ')}
      isQuietPrice={post.hostRank !== 2}
      address={addressFor(post)}
    >
      <PlaceName post={post} />
    </RoomSummary>
  </button>
))

/** A post of someone who looks for a room. */
export const ItemFindRoomPost = observer(({ post }: { post: PostFindRoom }) => (
  <button
    type="button"
    className={`${styles.wide} ${styles.texts}`}
    onClick={() => post.id !== null && Navigator.push(PostFindRoomScreen, { id: post.id, known: post })}
  >
    <Title isVip>{post.title}</Title>
    <Price>{wantedPrice(post)}</Price>
    <Line icon="place">{(DataAppController.isLogin ? areaAddress : shortAddress)(post)}</Line>
  </button>
))

/** A room post that came with a chat message. */
export const PostItemChat = ({ post }: { post: MotelPost }) => (
  <button type="button" className={styles.wide} onClick={() => openPost(post)}>
    <RoomSummary
      picture={<PostPicture post={post} isSmall />}
      title={post.title}
      isVip={post.hostRank === 2}
      isSmall
      area={`${post.area ?? ''} m2`}
      capacity={post.capacity ?? 0}
      sex={post.sex}
      price={postPrice(post, ' đ')}
      isQuietPrice={post.hostRank !== 2}
      address={fullAddress(post)}
    >
      <PlaceName post={post} />
    </RoomSummary>
  </button>
)

/** Who has not signed in sees no more than the district. */
export const addressFor = (place: Place) => (DataAppController.isLogin ? fullAddress : shortAddress)(place)

interface AgeProps {
  time: DateTime | null
  capacity: number
  sex: number | null
}
const Age = observer(({ time, capacity, sex }: AgeProps) => (
  <span className={styles.age}>
    <span data-beside>{LumoStringUtils.displayTimeAgoFromTime(time ?? new Date())}. </span>
    <Icon name="person" label="Sức chứa" />
    {capacity}
    {(sex === 0 || sex === 1) && <Icon name="male" label="Nam" />}
    {(sex === 0 || sex === 2) && <Icon name="female" label="Nữ" />}
  </span>
))
