import type { ReactNode } from 'react'
import { postCount, postStatus } from '~/const/status'
import type { MotelPost } from '~/model/motel_post'
import type { PostFindRoom } from '~/model/post_find_room'
import type { PostRoommate } from '~/model/post_roommate'
import type { DateTime } from '~/utils/date_time'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import styles from './post_item.module.css'
import { PostPicture } from './post_picture'
import {
  fullAddress,
  isTower,
  money,
  monthlyWish,
  postArea,
  postCapacity,
  postPrice,
  range,
  roomPrice,
  sharedCapacity,
} from './post_text'
import { Facts, Line, PlaceName, Price, RoomSummary, Texts, Title } from './room_summary'

// Posts as their hosts and administrators look after them.

/** What all lists of them have in common. */
export const postsByStatus = {
  tabs: postStatus.tabs(),
  count: ({ status }: { status?: number }) => postCount.label(status),
  search: 'Tìm kiếm bài đăng',
  empty: 'Không có bài đăng',
}

interface PostSummaryProps {
  post: MotelPost
  /** Tells how often it was looked at. */
  hasViews?: boolean
  price?: string
  children?: ReactNode
}
/** A room post with its facts, in its writer's own spelling. */
export const PostSummary = ({ post, hasViews, price = postPrice(post), children }: PostSummaryProps) => (
  <RoomSummary
    picture={<PostPicture post={post} hasViews={hasViews} />}
    title={<AsWritten>{post.title}</AsWritten>}
    isVip={post.hostRank === 2}
    area={postArea(post)}
    capacity={postCapacity(post)}
    sex={post.sex}
    price={price}
    address={fullAddress(post)}
  >
    {children}
  </RoomSummary>
)

interface ManagedPostProps {
  post: MotelPost
  /** It stands among those of others. */
  hasHost?: boolean
}
export const ManagedPost = ({ post, hasHost }: ManagedPostProps) => (
  <PostSummary post={post}>
    {hasHost && (
      <>
        <Line>Chủ nhà: {post.host?.name}</Line>
        <Line icon="phone">{post.phoneNumber}</Line>
      </>
    )}
    <Fate time={post.updatedAt}>Số lần gọi đến : {post.numberCalls} </Fate>
  </PostSummary>
)

/** Among posts of one host, which may look alike: it says which room it is for. */
export const PostOfRoom = ({ post }: { post: MotelPost }) => (
  <PostSummary post={post} hasViews price={isTower(post) ? `${range(post, 'money').map(money).join('-')}đ` : postPrice(post)}>
    <Line icon="phone">{post.phoneNumber}</Line>
    <PlaceName post={post} isWhole />
    <Fate time={post.createdAt}>Số lần gọi đến : {post.numberCalls} </Fate>
  </PostSummary>
)

/** `isOwn`: it stands among the writer's own ones. */
export const ManagedRoommatePost = ({ post, isOwn }: { post: PostRoommate; isOwn?: boolean }) => (
  <RoomSummary
    picture={<PostPicture post={post} />}
    title={<AsWritten>{post.title}</AsWritten>}
    isVip={!isOwn}
    area={`${post.area ?? ''} m2`}
    capacity={sharedCapacity(post)}
    sex={post.sex}
    price={roomPrice(post)}
    address={fullAddress(post)}
  >
    {!isOwn && (
      <>
        <Line>Số người tìm ghép: {post.numberFindTenant}</Line>
        <Line icon="phone">{post.phoneNumber}</Line>
      </>
    )}
    <Fate time={post.createdAt}>{isOwn && `Số lần gọi đến : ${post.numberCalls ?? ''} `}</Fate>
  </RoomSummary>
)

export const ManagedFindRoomPost = ({ post }: { post: PostFindRoom }) => (
  <Texts>
    <Title>{post.title}</Title>
    <Facts capacity={post.capacity ?? 0} sex={post.sex} />
    <Price>{monthlyWish(post)}</Price>
    <Line icon="place">{fullAddress(post)}</Line>
    <Line icon="phone">{post.phoneNumber}</Line>
    <Fate time={post.createdAt}>Số lần gọi đến : {post.numberCalls} </Fate>
  </Texts>
)

/** Whoever decides about a title must see its own capitals. */
const AsWritten = ({ children }: { children: string | null }) => <span className={styles.written}>{children}</span>

/** When a post was written or changed, and what came of it. */
const Fate = ({ time, children }: { time: DateTime | null; children?: ReactNode }) => (
  <span className={styles.fate}>
    <span>{LumoDateUtils.getDDMMYY3(time ?? new Date())}</span>
    <span>{children}</span>
  </span>
)
