import { observer } from 'mobx-react-lite'
import { MdOutlineChat, MdOutlinePhone } from 'react-icons/md'
import { chatWith } from '~/components/person/chat_with'
import { IconButton } from '~/kit/button/icon_button'
import { Avatar } from '~/kit/image/avatar'
import type { User } from '~/model/user'
import { Call } from '~/utils/call'
import styles from './renter.module.css'

interface PersonHeadProps {
  person: { imageUrl?: string | null; avatarImage?: string | null; phoneNumber: string | null } | null
  /** Adds the ways to reach the person: by phone, and by chat with this account; null where there is none yet. */
  contact?: User | null
}

/** The head of a page about one person. */
export const PersonHead = observer(({ person, contact }: PersonHeadProps) => (
  <header className={styles.head}>
    <Avatar src={person?.imageUrl ?? person?.avatarImage} size={100} />
    {contact !== undefined && (
      <span className={styles.ways}>
        <IconButton icon={<MdOutlinePhone />} label="Gọi" hasText onPressed={() => Call.call(person?.phoneNumber ?? '')} />
        <IconButton icon={<MdOutlineChat />} label="SMS" hasText onPressed={() => chatWith(contact)} />
      </span>
    )}
  </header>
))
