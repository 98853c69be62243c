import type { ReactNode } from 'react'
import { MdAttachMoney, MdOutlinePerson, MdOutlinePlace } from 'react-icons/md'
import { roomSex } from '~/const/people'
import { Navigator } from '~/kit/navigator/navigator'
import { IconLine } from '~/kit/scaffold/card_parts'
import { Section } from '~/kit/scaffold/section'
import type { PostFindRoom } from '~/model/post_find_room'
import { ListFindRoomPostScreen } from '~/screen/screens'
import { LumoStringUtils } from '~/utils/lumo_string_utils'
import { Amenities } from './amenities'
import styles from './find_room_detail.module.css'
import { Author } from './parts'
import { SexSign } from './sex_sign'

const money = (amount: number | null) => LumoStringUtils.convertToUnit(amount ?? 0)

/** What someone wishes for who looks for a room. */
export const FindRoomDetail = ({ post }: { post: PostFindRoom }) => (
  <>
    <Section>
      <h2 className={styles.title}>{post.title}</h2>
      <Wish title="Khu vực mong muốn" icon={<MdOutlinePlace />}>
        {post.wardsName} - {post.districtName} - {post.provinceName}
      </Wish>
      <Wish title="Khoảng giá phòng cần tìm" icon={<MdAttachMoney />}>
        {money(post.moneyFrom)} - {money(post.moneyTo)} VNĐ/Tháng
      </Wish>
      <Wish title="Số lượng người ở" icon={<MdOutlinePerson />}>
        {post.capacity ?? 'Chưa có thông tin'}
      </Wish>
      <Wish title="Giới tính" icon={<SexSign sex={0} />}>
        {roomSex.wanted.label(post.sex)}
      </Wish>
    </Section>
    <Author
      user={post.user}
      total={post.user?.totalPostFindMotel}
      onPressed={() => Navigator.push(ListFindRoomPostScreen, { phoneNumber: post.user?.phoneNumber })}
    />
    <Amenities of={post} />
  </>
)

const Wish = ({ title, icon, children }: { title: string; icon: ReactNode; children: ReactNode }) => (
  <div className={styles.wish}>
    <h3>{title}</h3>
    <IconLine icon={icon}>{children}</IconLine>
  </div>
)
