import type { ReactNode } from 'react'
import { sharedCapacity } from '~/components/post_item/post_text'
import { Navigator } from '~/kit/navigator/navigator'
import type { PostRoommate } from '~/model/post_roommate'
import { ListPostRoommateScreen } from '~/screen/screens'
import styles from './parts.module.css'
import { RoomDetail } from './room_detail'
import { roomOf } from './room_post'

/** A room whose tenant looks for others to share it. */
export const RoommateDetail = ({ post, rest }: { post: PostRoommate; rest?: ReactNode }) => (
  <RoomDetail
    post={post}
    rest={rest}
    room={roomOf({ ...post, capacity: sharedCapacity(post) })}
    total={post.user?.totalPostRoommate}
    onAuthor={() => Navigator.push(ListPostRoommateScreen, { phoneNumber: post.user?.phoneNumber })}
  >
    <p className={styles.count}>
      SỐ NGƯỜI HIỆN TẠI:&nbsp; <b>{post.numberTenantCurrent}</b>
    </p>
    <p className={styles.count}>
      SỐ NGƯỜI TÌM GHÉP:&nbsp; <b>{post.numberFindTenant}</b>
    </p>
  </RoomDetail>
)
