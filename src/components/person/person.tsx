import type { ReactNode } from 'react'
import { MdCheckCircle, MdOutlineChat, MdOutlinePhone } from 'react-icons/md'
import { kycStatus } from '~/const/status'
import { IconButton } from '~/kit/button/icon_button'
import { Avatar } from '~/kit/image/avatar'
import type { User } from '~/model/user'
import { Call } from '~/utils/call'
import { chatWith } from './chat_with'
import styles from './person.module.css'

/** An account, a renter, or what else bears a name and a number. */
interface Person {
  name: string | null
  phoneNumber: string | null
  avatarImage?: string | null
  imageUrl?: string | null
  kycStatus?: number | null
}

/** With a green mark for those whose identity was checked. */
export const PersonName = ({ user }: { user: Pick<Person, 'name' | 'kycStatus'> | null }) => (
  <b className={styles.name}>
    {user?.name}&nbsp;{user?.kycStatus === kycStatus.verified && <MdCheckCircle role="img" aria-label="Đã xác thực" />}
  </b>
)

interface PersonSummaryProps {
  person: Person | null | undefined
  /** Adds buttons that call the person and chat with this account; null where there is none yet. */
  contact?: User | null
  /** What a tap on "Nhắn tin" says then. */
  noAccount?: string
  /** Of the picture. */
  size?: number
  isVip?: boolean
  /** What stands in place of a missing name or number. */
  noName?: string
  noPhone?: string
  /** Behind the name. */
  note?: ReactNode
  /** At the right end. */
  end?: ReactNode
  /** More lines beside the picture. Facts with a value at the right stand better below, on the card itself. */
  children?: ReactNode
}

/** Someone as lists and cards show them: the picture at the left, name and number beside it, the ways to reach them at the right. */
export function PersonSummary({ person, contact, size = 40, isVip, ...props }: PersonSummaryProps) {
  const { noName = 'Chưa có thông tin', noPhone = 'Chưa có thông tin', note, end, children } = props
  return (
    <div className={styles.summary}>
      <span className={styles.picture}>
        <Avatar src={person?.avatarImage ?? person?.imageUrl} size={size} />
        {isVip && <img src="/assets/vip.png" alt="VIP" />}
      </span>
      <div className={styles.texts}>
        <PersonName user={{ name: person?.name ?? noName, kycStatus: person?.kycStatus }} /> {note}
        <p className={styles.phone}>{person?.phoneNumber ?? noPhone}</p>
        {children}
      </div>
      {contact !== undefined && (
        <span className={styles.ways}>
          <IconButton icon={<MdOutlinePhone />} label="Gọi" onPressed={() => Call.call(person?.phoneNumber ?? '')} />
          <IconButton icon={<MdOutlineChat />} label="Nhắn tin" onPressed={() => chatWith(contact, props.noAccount)} />
        </span>
      )}
      {end}
    </div>
  )
}
