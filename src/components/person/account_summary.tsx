import type { ReactNode } from 'react'
import type { User } from '~/model/user'
import { PersonSummary } from './person'
import styles from './person.module.css'

interface AccountSummaryProps {
  user: Pick<User, 'name' | 'phoneNumber' | 'avatarImage' | 'kycStatus'> | null
  isVip?: boolean
  /** Leads its page, white on the colours of the bar above. */
  isHead?: boolean
  /** Behind the name. */
  note?: ReactNode
  /** At the right end. */
  end?: ReactNode
  /** More lines beside the picture. */
  children?: ReactNode
}

/** An account as those who run the service see it. */
export const AccountSummary = ({ user, isHead, ...rest }: AccountSummaryProps) => (
  <div className={isHead ? styles.head : styles.account}>
    <PersonSummary person={user} size={70} noName="Chưa có tên" noPhone="" {...rest} />
  </div>
)

/** For a host, how long a problem waits for its end. */
export const ResolvingTime = ({ user }: { user: User }) =>
  user.isHost && <p>Thời gian giải quyết sự cố (phút) : {user.avgMinutesResolvedProblem ?? 0}</p>

/** An account among those to choose from. */
export const AccountChoice = ({ user, end }: { user: User; end?: ReactNode }) => (
  <AccountSummary user={{ ...user, kycStatus: null }} note={user.isHost && '(Chủ nhà)'} end={end}>
    <ResolvingTime user={user} />
  </AccountSummary>
)
