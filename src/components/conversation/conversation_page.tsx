/*
 * Frames a `Chat` with the avatar and name of the other person. It observes the conversation, so
 * the title follows when a loaded page replaces `toUser`. The conversation serves as the chat's
 * list; other chat props are passed through.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { Chat, type ChatProps } from '~/components/chat/chat'
import { PersonName } from '~/components/person/person'
import { Avatar } from '~/kit/image/avatar'
import { Scaffold } from '~/kit/scaffold/scaffold'
import type { Conversation } from './conversation'
import styles from './conversation_page.module.css'

/**
 * `list` and `userId` are left out because both are taken from the conversation.
 */
interface ConversationPageProps extends Omit<ChatProps, 'list' | 'userId'> {
  conversation: Conversation
  onTitlePressed?: () => void
  actions?: ReactNode
}

/** A conversation under the name of the other one. */
export const ConversationPage = observer(({ conversation, onTitlePressed, actions, ...chat }: ConversationPageProps) => {
  const { toUser, userId } = conversation
  const title = (
    <span className={styles.title}>
      <Avatar src={toUser.avatarImage} />
      <PersonName user={{ ...toUser, name: toUser.name ?? 'Chưa đặt tên' }} />
    </span>
  )
  // Someone opened by a notification has no name yet.
  const isKnown = toUser.name !== null || !conversation.isLoading
  // The title stays away while a nameless person is still loading. If loading ends without a name,
  // even by failing, the substitute name appears.
  return (
    <Scaffold
      title={
        isKnown &&
        (onTitlePressed ? (
          <button type="button" onClick={onTitlePressed}>
            {title}
          </button>
        ) : (
          title
        ))
      }
      actions={actions}
    >
      <Chat list={conversation} userId={userId} {...chat} />
    </Scaffold>
  )
})
