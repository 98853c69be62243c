import type { ReactNode } from 'react'
import type { MotelPost } from '~/model/motel_post'
import type { DateTime } from '~/utils/date_time'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import styles from './post_item.module.css'
import { PostPicture } from './post_picture'
import { fullAddress, postArea, postCapacity, postPrice } from './post_text'
import { RoomSummary } from './room_summary'

/** A room post on the card of those who look after it. */
export const ManagedPost = ({ post, children }: { post: MotelPost; children?: ReactNode }) => (
  <RoomSummary
    picture={<PostPicture post={post} />}
    title={post.title}
    isVip={post.hostRank === 2}
    area={postArea(post)}
    capacity={postCapacity(post)}
    sex={post.sex}
    price={postPrice(post)}
    address={fullAddress(post)}
  >
    {children}
    <PostFate time={post.updatedAt} calls={post.numberCalls} />
  </RoomSummary>
)

/** When a post was written or changed, and how many have called since. */
export const PostFate = ({ time, calls }: { time: DateTime | null; calls?: number | null }) => (
  <span className={styles.fate}>
    <span>{LumoDateUtils.getDDMMYY3(time ?? new Date())}</span>
    {calls !== undefined && <span>Số lần gọi đến : {calls} </span>}
  </span>
)
