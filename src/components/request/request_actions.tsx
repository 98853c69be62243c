import { MdCheck, MdDelete, MdOutlineChat, MdOutlinePhone } from 'react-icons/md'
import { RowButton } from '~/kit/list/row_button'
import { Navigator } from '~/kit/navigator/navigator'
import type { RecordAction } from '~/kit/record_action/record_action'
import { CardActions, SmallButton } from '~/kit/scaffold/card_parts'
import type { User } from '~/model/user'
import { ChatListLockScreen } from '~/screen/screens'
import { Call } from '~/utils/call'

interface Request {
  /** Whoever has no account can only be called. */
  user: User | null
  phoneNumber?: string | null
}
interface RequestActionsProps<T extends Request> {
  request: T
  /** It stands among those that were dealt with: what is left to do is to delete it. */
  isDone: boolean
  /** What dealing with it is called. */
  label: string
  /** Without it, the request is somebody else's to deal with. */
  finish?: RecordAction<[T], any> | false
  remove: RecordAction<[T], any>
}

/** At the foot of the card of a request: the ways to reach who sent it, and the one step that is next. */
export function RequestActions<T extends Request>({ request, ...steps }: RequestActionsProps<T>) {
  const { user, phoneNumber = user?.phoneNumber } = request
  return (
    <CardActions>
      <SmallButton text="Gọi" icon={<MdOutlinePhone />} onPressed={() => Call.call(phoneNumber ?? '')} />
      {user && (
        <SmallButton
          text="Chat"
          icon={<MdOutlineChat />}
          onPressed={() => Navigator.push(ChatListLockScreen, { toUser: user })}
        />
      )}
      {steps.finish &&
        (steps.isDone ? (
          <RowButton text="Xoá" icon={<MdDelete />} tone="danger" action={steps.remove} about={request} leaves />
        ) : (
          <RowButton text={steps.label} icon={<MdCheck />} tone="done" action={steps.finish} about={request} leaves />
        ))}
    </CardActions>
  )
}
