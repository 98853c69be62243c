/*
 * Lists the facts of an account below its portrait, with a common text where one is missing.
 * `canCopy` switches three things together: the dialling code before the number, the button that
 * copies it, and the way the date of birth is read. Lines passed as children follow in the same
 * section.
 */
import type { ReactNode } from 'react'
import { MdCake, MdContentCopy, MdEmail, MdPerson, MdPhone, MdWc } from 'react-icons/md'
import { accountSex } from '~/const/people'
import { copyAndTell } from '~/kit/alert/copy_and_tell'
import { IconButton } from '~/kit/button/icon_button'
import { Avatar } from '~/kit/image/avatar'
import { Row } from '~/kit/scaffold/row'
import { Section } from '~/kit/scaffold/section'
import type { User } from '~/model/user'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { PersonName } from './person'
import styles from './person.module.css'

type Profile = Pick<User, 'name' | 'phoneNumber' | 'email' | 'dateOfBirth' | 'sex' | 'avatarImage' | 'kycStatus'> & {
  /**
   * Optional, so an account without it fits too; with `canCopy` the brackets before the number are
   * then empty.
   */
  areaCode?: string | null
}
const none = 'Chưa có thông tin'

interface ProfileLinesProps {
  user: Profile
  /** The number bears its dialling code, and can be copied. */
  canCopy?: boolean
  /** More lines. */
  children?: ReactNode
}

/** An account as administrators see it. */
export function ProfileLines({ user, canCopy, children }: ProfileLinesProps) {
  // `kycStatus` is left out here because it reaches PersonName with the whole user, for the
  // verified mark.
  const { name, areaCode, phoneNumber, email, dateOfBirth, sex, avatarImage } = user
  // Copies the number alone: where the row reads "(+84) 901", the clipboard is meant to get "901".
  const copy = () => copyAndTell(phoneNumber, 'Copy thành công')
  return (
    <>
      <div className={styles.portrait}>
        <Avatar src={avatarImage} size={100} />
      </div>
      <Section flush>
        <Row icon={<MdPerson />} title={<PersonName user={{ ...user, name: name ?? none }} />} />
        <Row
          icon={<MdPhone />}
          title={phoneNumber === null ? none : canCopy ? `(${areaCode ?? ''}) ${phoneNumber}` : phoneNumber}
          end={canCopy && <IconButton icon={<MdContentCopy />} label="Sao chép số điện thoại" onPressed={copy} />}
        />
        <Row icon={<MdEmail />} title={email ?? none} />
        <Row icon={<MdCake />} title={LumoDateUtils.getDDMMYY(dateOfBirth, canCopy ? 'as received' : 'local') || none} />
        <Row icon={<MdWc />} title={accountSex.label(sex)} />
        {children}
      </Section>
    </>
  )
}
