/*
 * Lays out the post of someone who looks for a room: title and wishes first, then the author and
 * the amenities. The area shows once, in one of two places: `isAdmin` moves it from the first wish
 * to a section of its own, beside the phone number. `rest` replaces only what follows the wishes,
 * so these are drawn in either case.
 */
import type { ReactNode } from 'react'
import { MdAttachMoney, MdOutlinePerson, MdOutlinePhone, MdOutlinePlace, MdWc } from 'react-icons/md'
import { monthlyWish } from '~/components/post_item/post_text'
import { roomSex } from '~/const/people'
import { Navigator } from '~/kit/navigator/navigator'
import { IconLine } from '~/kit/scaffold/card_parts'
import { Section } from '~/kit/scaffold/section'
import type { PostFindRoom } from '~/model/post_find_room'
import { ListFindRoomPostScreen } from '~/screen/screens'
import { Amenities } from './amenities'
import styles from './find_room_detail.module.css'
import { Author } from './parts'

interface FindRoomDetailProps {
  post: PostFindRoom
  /** For those who run the service: how to reach its author stands below the wishes. */
  isAdmin?: boolean
  /**
   * Stands in for the author and the amenities. It is tested with `??`, so null brings them back
   * as undefined does, while `false` would hide them.
   */
  rest?: ReactNode
}

/** What someone wishes for who looks for a room. */
export const FindRoomDetail = ({ post, isAdmin, rest }: FindRoomDetailProps) => (
  <>
    <Section>
      <h2 className={styles.title}>{post.title}</h2>
      {!isAdmin && (
        <Wish title="Khu vực mong muốn" icon={<MdOutlinePlace />}>
          {areaOf(post)}
        </Wish>
      )}
      <div className={isAdmin ? styles.loud : undefined}>
        <Wish title="Khoảng giá phòng cần tìm" icon={<MdAttachMoney />}>
          {monthlyWish(post)}
        </Wish>
        <Wish title="Số lượng người ở" icon={<MdOutlinePerson />}>
          {post.capacity ?? 'Chưa có thông tin'}
        </Wish>
        <Wish title="Giới tính" icon={<MdWc />}>
          {roomSex.wanted.label(post.sex)}
        </Wish>
      </div>
    </Section>
    {isAdmin && (
      <Section>
        <IconLine icon={<MdOutlinePlace />} lines="none">
          {areaOf(post)}
        </IconLine>
        <IconLine icon={<MdOutlinePhone />}>{post.phoneNumber ?? 'Chưa có thông tin'}</IconLine>
      </Section>
    )}
    {rest ?? (
      <>
        <Author
          user={post.user}
          total={post.user?.totalPostFindMotel}
          onPressed={() => Navigator.push(ListFindRoomPostScreen, { phoneNumber: post.user?.phoneNumber })}
        />
        <Amenities of={post} />
      </>
    )}
  </>
)

/**
 * A null name becomes empty text, and both separators stay: with only the province 'Hà Nội' this
 * gives ' -  - Hà Nội'.
 */
const areaOf = (post: PostFindRoom) => `${post.wardsName ?? ''} - ${post.districtName ?? ''} - ${post.provinceName ?? ''}`

/**
 * Callers pass a value that is ready to read, with any words for a missing one already chosen.
 */
const Wish = ({ title, icon, children }: { title: string; icon: ReactNode; children: ReactNode }) => (
  <div className={styles.wish}>
    <h3>{title}</h3>
    <IconLine icon={icon}>{children}</IconLine>
  </div>
)
