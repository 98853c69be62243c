import type { ReactNode } from 'react'
import { MdAttachMoney, MdOutlinePerson, MdOutlinePlace, MdOutlineSquareFoot } from 'react-icons/md'
import { roomSex } from '~/const/people'
import styles from './post_item.module.css'

interface RoomSummaryProps {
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
  /** What one kind of list adds under it. */
  children?: ReactNode
}

/** A room or a room post as lists show it: its picture at the left, the facts beside it. */
export const RoomSummary = (props: RoomSummaryProps) => (
  <span className={styles.summary} data-small={props.isSmall || undefined}>
    {props.picture}
    <span className={styles.texts}>
      <Title isVip={props.isVip}>{props.title}</Title>
      <span className={styles.facts}>
        <MdOutlineSquareFoot /> {props.area}
        <MdOutlinePerson /> {props.capacity}
        <span>{roomSex.card.label(props.sex)}</span>
      </span>
      <Price isQuiet={props.isQuietPrice}>{props.price}</Price>
      <Line icon={<MdOutlinePlace />}>{props.address}</Line>
      {props.children}
    </span>
  </span>
)

export const Title = ({ isVip, children }: { isVip?: boolean; children: ReactNode }) => (
  <b className={styles.title} data-vip={isVip || undefined}>
    {children}
  </b>
)
export const Line = ({ icon, children }: { icon?: ReactNode; children: ReactNode }) => (
  <span className={styles.line}>
    {icon}
    <span>{children}</span>
  </span>
)
export const Price = ({ isQuiet, children }: { isQuiet?: boolean; children: string }) => (
  <span className={styles.price} data-quiet={isQuiet || undefined}>
    <MdAttachMoney />
    <span>{children}</span>
  </span>
)
