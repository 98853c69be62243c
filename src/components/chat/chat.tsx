import { observer } from 'mobx-react-lite'
import { type MouseEvent, useRef, useState } from 'react'
import { FailedView } from '~/kit/empty/failed_view'
import { ShowImage } from '~/kit/image/show_image'
import { LumoLoadingFullScreen } from '~/kit/loading/loading_full_screen'
import styles from './chat.module.css'
import { chatLayout } from './chat_layout'
import { ChatList } from './chat_list'
import type { ChatMessage } from './chat_message'
import { Input, type InputProps } from './input'
import type { MessageActions } from './message'

/** The messages, newest first, which arrive page by page. */
export interface MessagePages {
  rows: readonly ChatMessage[]
  isLoading: boolean
  hasFailed: boolean
  more(): unknown
  retry(): unknown
}
export interface ChatProps extends InputProps, Partial<Pick<MessageActions, 'sendAgain' | 'discard'>> {
  list: MessagePages
  /** Whose messages stand at the right. */
  userId: string
  /** Hears of each tap and each long press on a message. */
  onMessageTap?: () => void
}

/** One conversation: its messages, and under them where one writes. */
export const Chat = observer((props: ChatProps) => {
  const { list, userId, onMessageTap, sendAgain, discard, ...input } = props
  const latest = useRef(props)
  latest.current = props
  const [calculateChatMessages] = useState(chatLayout)
  // The same ones for good: else each message would be drawn anew.
  const [actions] = useState<MessageActions>(() => ({
    seeImage: message => seeImages(latest.current.list.rows, message),
    sendAgain: message => latest.current.sendAgain?.(message),
    discard: message => latest.current.discard?.(message),
  }))
  const touch = ({ target }: MouseEvent) => (target as Element).closest('article') && onMessageTap!()

  return (
    <div className={styles.chat}>
      <div className={styles.messages} {...(onMessageTap && { onClick: touch, onContextMenu: touch })}>
        {list.rows.length ? (
          <ChatList list={list} entries={calculateChatMessages(list.rows, userId)} actions={actions} />
        ) : list.isLoading ? (
          <LumoLoadingFullScreen />
        ) : list.hasFailed ? (
          <FailedView text="Chưa tải được nội dung" onRetry={() => list.retry()} />
        ) : (
          <p className={styles.empty}>No messages here yet</p>
        )}
      </div>
      <Input {...input} />
    </div>
  )
})

/** Leafs through all pictures that are here, the oldest first. */
function seeImages(messages: readonly ChatMessage[], message: ChatMessage) {
  const images = messages.filter(other => other.type === 'image').reverse()
  ShowImage.seeImage(
    images.findIndex(({ id }) => id === message.id),
    images.map(({ uri }) => uri),
  )
}
