/*
 * Shows a post about a room or a building in two halves: the head with pictures and price, and
 * below it either the caller's `rest` or the full details. Both halves receive the same props.
 * Where a room is given, it decides what is shown of pictures, price, facts and amenities; the
 * title, phone number, services, description and author stay those of the post.
 */
import type { ReactNode } from 'react'
import { MdOutlinePlace } from 'react-icons/md'
import { fullAddress } from '~/components/post_item/post_text'
import { roomSex } from '~/const/people'
import { shownRoomType } from '~/const/room'
import { RoomImage } from '~/kit/image/room_image'
import { Later } from '~/kit/loading/later'
import { IconLine } from '~/kit/scaffold/card_parts'
import { Section } from '~/kit/scaffold/section'
import type { MotelPost } from '~/model/motel_post'
import type { MotelRoom } from '~/model/motel_room'
import type { PostRoommate } from '~/model/post_roommate'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import { Amenities } from './amenities'
import { Author, Facts, FoldedText, PhoneLine, Services } from './parts'
import styles from './room_detail.module.css'
import { monthlyPrice } from './room_post'
import { SexSign } from './sex_sign'

interface RoomDetailProps {
  /**
   * Of these two types, `monthlyPrice` treats only one with a `towerId` as a possible building.
   */
  post: MotelPost | PostRoommate
  /** Whose pictures, price, facts and amenities are on show; null before one of a building's rooms is chosen. */
  room: MotelRoom | null
  /**
   * Left undefined, it is put together from the post by `fullAddress`.
   */
  address?: string
  commission?: number | null
  /** At the end of the price. */
  heart?: ReactNode
  /** How many posts the author has. */
  total?: number | null
  /**
   * Left to the caller because the target depends on the kind of post: RoommateDetail, for one,
   * opens the author's roommate posts.
   */
  onAuthor: () => void
  /** In place of all below the price, while no more is known than what a tile tells. */
  rest?: ReactNode
  /** Stands under the phone number. */
  children?: ReactNode
}

/** All that a post says about its room. */
export const RoomDetail = (props: RoomDetailProps) => (
  <>
    <Head {...props} />
    {props.rest ?? <Rest {...props} />}
  </>
)

/**
 * Pictures and video follow the room as a whole: if a chosen room has none, those of the post
 * don't step in. The sex does fall back to the post's when the room's is null, and `??` keeps a 0,
 * which stands for both sexes. The `!!` before the commission keeps a bare 0 from being printed.
 */
const Head = ({ post, room, commission, heart }: RoomDetailProps) => (
  <>
    <RoomImage images={room ? room.images : post.images} linkVideo={room ? room.videoLink : post.linkVideo} />
    <Section>
      <p className={styles.kind}>
        <span>{shownRoomType.label(post.type ?? 0)}. </span>
        <SexSign sex={room?.sex ?? post.sex} />
        {roomSex.detail.label(room?.sex ?? post.sex)}
      </p>
      <h2 className={styles.title}>{post.title}</h2>
      <div className={styles.price}>
        <span>
          <b>{monthlyPrice(post, room)}</b>
          {post.adminVerified && (
            <span className={styles.verified}>
              <img src="/assets/icon_images/xac-thuc.png" alt="" /> Xác thực
            </span>
          )}
        </span>
        {heart}
      </div>
      {!!commission && (
        <p className={styles.commission}>
          Hoa hồng cho cộng tác viên :&nbsp; <b>{LumoStringUtils.convertToMoney(commission)} VNĐ</b>
        </p>
      )}
    </Section>
  </>
)

/**
 * Facts wait until there is a room, while amenities fall back to the post. A description of
 * nothing but spaces drops its whole section. `children` stand between phone number and facts,
 * where a building's rooms are chosen.
 */
const Rest = ({ post, room, address = fullAddress(post), total, onAuthor, children }: RoomDetailProps) => (
  <>
    <Section>
      <IconLine icon={<MdOutlinePlace />} lines="none">
        {address}
      </IconLine>
      <PhoneLine number={post.phoneNumber} />
      {children}
      {room && <Facts room={room} />}
    </Section>
    <Section title="Phí dịch vụ">
      <Services services={post.moServices} />
    </Section>
    {post.description?.trim() && (
      <Section title="Chi tiết">
        <FoldedText>{post.description}</FoldedText>
      </Section>
    )}
    <Author user={post.user} total={total} onPressed={onAuthor} />
    <Later>
      <Amenities of={room ?? post} />
    </Later>
  </>
)
