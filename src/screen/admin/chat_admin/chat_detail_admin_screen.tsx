import { Conversation } from '~/components/conversation/conversation'
import { ConversationPage } from '~/components/conversation/conversation_page'
import { MessageEntries } from '~/components/conversation/message_entries'
import { ChatRepository } from '~/data/repository/chat_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { useController } from '~/kit/navigator/navigator_view'
import type { Mess } from '~/model/mess'
import type { User } from '~/model/user'

const refuse = () => LumoAlert.showError('Bạn không có quyền nhắn tin tại đây')

/** Rooms are only named: what opens them offers to write to their hosts. */
const withoutRooms = (mess: Mess) =>
  mess.moPosts?.length ? { ...mess, moPosts: null, content: mess.content || 'Tin phòng đính kèm' } : mess

/** A conversation of a watched account, whose messages stand at the right: it can only be read. */
export default function ChatDetailAdminScreen({ user, monitoredUser }: { user: User; monitoredUser: User }) {
  const conversation = useController(
    () => new Conversation(monitoredUser, user, ChatRepository.getAllMessAdmin, new MessageEntries(), withoutRooms),
  )
  return (
    <ConversationPage conversation={conversation} onSendPressed={refuse} onAttachmentPressed={refuse} onMessageTap={refuse} />
  )
}
