import type { ReactNode } from 'react'
import type { User } from '~/model/user'
import { PersonSummary } from './person'

/** An account among those that an administrator chooses from. */
export const AccountSummary = ({ user, end }: { user: User; end?: ReactNode }) => (
  <PersonSummary person={user} size={70} noName="Chưa có tên" noPhone="" note={user.isHost && '(Chủ nhà)'} end={end}>
    {user.isHost && <p>Thời gian giải quyết sự cố (phút) : {user.avgMinutesResolvedProblem ?? 0}</p>}
  </PersonSummary>
)
