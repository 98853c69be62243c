/*
 * Shows who wrote a message, by picture or by name; the name is joined from the parts that are
 * known, and without them nothing is drawn.
 */
import { Avatar } from '~/kit/image/avatar'
import type { ChatUser } from './chat_message'
import styles from './message.module.css'

const getUserName = ({ firstName, lastName }: ChatUser) => `${firstName ?? ''} ${lastName ?? ''}`.trim()

export const UserAvatar = ({ author }: { author: ChatUser }) => <Avatar src={author.imageUrl} size={30} />

/** Above the first text of what someone says. */
export function UserName({ author }: { author: ChatUser }) {
  const name = getUserName(author)
  return name && <b className={styles.name}>{name}</b>
}
