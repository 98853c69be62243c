/*
 * Draws the conversations of one account; loading, deleting and opening are left to the
 * controller.
 */
import { BoxListPage } from '~/components/conversation/box_list_page'
import { BoxRow } from '~/components/conversation/box_row'
import { useController } from '~/kit/navigator/navigator_view'
import type { User } from '~/model/user'
import { LumoDateUtils } from '~/utils/lumo_date_utils'
import { ChatListAdminController } from './chat_list_admin_controller'

export default function ChatListAdminScreen({ user }: { user: User }) {
  const controller = useController(() => new ChatListAdminController(user))
  // A box without a last message shows an empty text, and one without updatedAt shows the present
  // time. The user given to open is the other party, not the watched account.
  return (
    <BoxListPage
      boxes={controller.boxes}
      card={box => <BoxRow box={box} text={box.lastMess ?? ''} time={LumoDateUtils.getHHMM(box.updatedAt ?? new Date())} />}
      open={user => controller.open(user)}
    />
  )
}
