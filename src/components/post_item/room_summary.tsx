import type { ReactNode } from 'react'
import { roomSex } from '~/const/people'
import type { MotelPost } from '~/model/motel_post'
import { Icon } from './icon'
import styles from './post_item.module.css'
import { isTower } from './post_text'

export interface RoomSummaryProps {
  /** Best a `PostPicture`. */
  picture: ReactNode
  title: ReactNode
  /** The title in capitals and in the brand's colour. */
  isVip?: boolean
  area: ReactNode
  capacity: number
  sex: number | null
  price: string
  isQuietPrice?: boolean
  address: string
  /** A small picture and a title of one line. */
  isSmall?: boolean
  /** Over the title. */
  over?: ReactNode
  /** Beside the title: a state, or a button. */
  end?: ReactNode
  /** What one kind of list adds under it. */
  children?: ReactNode
}

/** A room or a room post as lists show it: its picture at the left, the facts beside it. */
export const RoomSummary = (props: RoomSummaryProps) => (
  <span className={styles.summary} data-small={props.isSmall || undefined}>
    {props.picture}
    <Texts>
      {props.over}
      <span className={styles.head}>
        <Title isVip={props.isVip}>{props.title}</Title>
        {props.end}
      </span>
      <Facts {...props} />
      <Price isQuiet={props.isQuietPrice}>{props.price}</Price>
      {props.address && <Line icon="place">{props.address}</Line>}
      {props.children}
    </Texts>
  </span>
)

/** Lines about a post, in the size of those beside its picture. */
export const Texts = ({ children }: { children: ReactNode }) => <span className={styles.texts}>{children}</span>

export const Facts = ({ area, capacity, sex }: { area?: ReactNode; capacity: number; sex: number | null }) => (
  <span className={styles.facts}>
    {area && (
      <span>
        <Icon name="area" /> {area}
      </span>
    )}
    <span>
      <Icon name="person" label="Sức chứa" /> {capacity}
    </span>
    <span>{roomSex.card.label(sex)}</span>
  </span>
)
export const Title = ({ isVip, children }: { isVip?: boolean; children: ReactNode }) => (
  <b className={styles.title} data-vip={isVip || undefined}>
    {children}
  </b>
)
export const Line = ({ icon, children }: { icon?: 'area' | 'place' | 'phone'; children: ReactNode }) => (
  <span className={styles.line} data-icon={icon}>
    {icon && <Icon name={icon} />}
    <span>{children}</span>
  </span>
)
export const Price = ({ isQuiet, children }: { isQuiet?: boolean; children: string }) => (
  <span className={styles.price} data-quiet={isQuiet || undefined}>
    <Icon name={isQuiet ? 'priceQuiet' : 'price'} />
    <span>{children}</span>
  </span>
)
/** Which room or building a post is for. */
export const PlaceName = ({ post, isWhole }: { post: MotelPost; isWhole?: boolean }) => (
  <span className={styles.name} data-whole={isWhole}>
    {isTower(post) ? `Tên toà nhà: ${post.towerName ?? ''}` : `Số/tên phòng: ${post.motelName ?? ''}`}
  </span>
)
