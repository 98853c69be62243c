import { Conversation } from '~/components/conversation/conversation'
import { ConversationPage } from '~/components/conversation/conversation_page'
import { ChatRepository } from '~/data/repository/chat_repository'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { useController } from '~/kit/navigator/navigator_view'
import type { User } from '~/model/user'

const refuse = () => LumoAlert.showError('Bạn không có quyền nhắn tin tại đây')

/** A conversation of a watched account, whose messages stand at the right: it can only be read. */
export default function ChatDetailAdminScreen({ user, monitoredUser }: { user: User; monitoredUser: User }) {
  const conversation = useController(() => new Conversation(monitoredUser, user, ChatRepository.getAllMessAdmin))
  return (
    <ConversationPage conversation={conversation} onSendPressed={refuse} onAttachmentPressed={refuse} onMessageTap={refuse} />
  )
}
