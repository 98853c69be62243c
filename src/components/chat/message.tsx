/*
 * Lays out one entry of the conversation: its date, avatar, bubble and status, and two buttons
 * under a message that failed. Inside the bubble, `Content` draws what belongs to the type, and
 * the text follows for every type but a file. Drawing is skipped while `entry` and `actions` are
 * the same objects as before, so a changed message must come in a new entry, and new actions on
 * each render would undo the saving.
 */
import { memo } from 'react'
import { PostItemChat } from '~/components/post_item/post_item'
import { TextButton } from '~/kit/button/lumo_button'
import { type ChatEntry, getVerboseDateTimeRepresentation } from './chat_layout'
import type { ChatMessage } from './chat_message'
import { FileMessage } from './file_message'
import { ImageMessage } from './image_message'
import styles from './message.module.css'
import { TextMessage } from './text_message'
import { isConsistsOfEmojis } from './text_runs'
import { UserAvatar } from './user'

export interface MessageActions {
  /** Opens the pictures of the conversation at this one. */
  seeImage: (message: ChatMessage) => void
  /** For a message that was not sent. */
  sendAgain: (message: ChatMessage) => void
  discard: (message: ChatMessage) => void
}
interface MessageProps {
  entry: ChatEntry
  actions: MessageActions
}

/**
 * Three statuses share one label for screen readers; which of them it is still reaches the styles
 * through `data-status`.
 */
const statuses = { delivered: 'Đã gửi', sent: 'Đã gửi', seen: 'Đã gửi', sending: 'Đang gửi', error: 'Chưa gửi được' }

/** One message, under the time where a new stretch of the conversation begins. */
export const Message = memo(({ entry, actions }: MessageProps) => {
  // `isDated` may be set only where `createdAt` is known, as the time is read without a check.
  // `nextMessageInGroup` leaves the avatar out but keeps its span, so the avatar shows only at the
  // last message of a group.
  const { message, isOwn, nextMessageInGroup } = entry
  const { author, status } = message
  // Only a message of the type text can be bare: a picture with an emoji under it keeps its own
  // kind.
  const isBare = message.type === 'text' && isConsistsOfEmojis(message.text)
  return (
    <article className={styles.entry} data-own={isOwn} data-joined={nextMessageInGroup} data-leaving={message.isLeaving}>
      {entry.isDated && <time className={styles.date}>{getVerboseDateTimeRepresentation(new Date(message.createdAt!))}</time>}
      <div className={styles.row}>
        {!isOwn && <span className={styles.avatar}>{!nextMessageInGroup && <UserAvatar author={author} />}</span>}
        <div className={styles.bubble} data-kind={isBare ? 'bare' : message.type}>
          <Content entry={entry} actions={actions} />
          {message.type !== 'file' && message.text && (
            <TextMessage author={author} text={message.text} showName={entry.showName} />
          )}
        </div>
        {isOwn && status && <i className={styles.status} data-status={status} role="img" aria-label={statuses[status]} />}
      </div>
      {status === 'error' && (
        <div className={styles.failed}>
          <TextButton text="Xoá" color="var(--text-soft)" onPressed={() => actions.discard(message)} />
          <TextButton text="Thử lại" onPressed={() => actions.sendAgain(message)} />
        </div>
      )}
    </article>
  )
})

/** What stands above the text. */
function Content({ entry: { message }, actions }: MessageProps) {
  // A plain text has no case and gives nothing here, since `Message` draws the text itself.
  switch (message.type) {
    case 'image':
      return (
        <button type="button" aria-label="Xem ảnh" onClick={() => actions.seeImage(message)}>
          <ImageMessage {...message} />
        </button>
      )
    case 'file':
      return <FileMessage {...message} />
    case 'custom':
      // Posts are told apart by their id, so one message must not list the same post twice.
      return message.listRoom.map(post => <PostItemChat key={post.id} post={post} />)
  }
}
