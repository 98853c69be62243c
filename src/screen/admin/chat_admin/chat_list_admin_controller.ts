/*
 * Feeds the conversation list of one watched account and opens single conversations from it.
 */
import { BoxList } from '~/components/conversation/box_list'
import { ChatRepository } from '~/data/repository/chat_repository'
import { Navigator } from '~/kit/navigator/navigator'
import type { User } from '~/model/user'
import { ChatDetailAdminScreen } from './screens'

/** The conversations of an account that an administrator watches. */
export class ChatListAdminController {
  readonly boxes: BoxList
  private openUserId: number | null = null

  constructor(private readonly monitoredUser: User) {
    const ownerId = monitoredUser.id
    this.boxes = new BoxList({
      userId: ownerId,
      // The watched account's id comes last in the spread, so it wins over a userId that the list
      // itself might pass.
      load: call => ChatRepository.getAllBoxChatAdmin({ ...call, userId: ownerId }),
      deleteBoxUSer: userId => ChatRepository.deleteBoxOf({ userId, ownerId }),
      isOpen: ({ vsUserId }) => vsUserId === this.openUserId,
    })
  }

  async open(user: User) {
    // Set before the push, as isOpen is answered from it while the conversation is on top; cleared
    // before renew, so that the renewed list no longer counts it as open.
    this.openUserId = user.id
    await Navigator.push(ChatDetailAdminScreen, { user, monitoredUser: this.monitoredUser })
    this.openUserId = null
    this.boxes.renew()
  }
}
