import { Avatar } from '~/kit/image/avatar'
import type { BoxChat } from '~/model/box_chat'
import styles from './box_row.module.css'

interface BoxRowProps {
  box: BoxChat
  /** Behind the name. */
  note?: string
  /** What was written last. */
  text: string
  time: string
}

/** A conversation among others; it leads the eye until it has been read. */
export const BoxRow = ({ box: { toUser, seen }, note, text, time }: BoxRowProps) => (
  <div className={styles.box} data-unread={seen === false || undefined}>
    <span className={styles.picture}>
      <Avatar src={toUser?.avatarImage} size={48} />
      {seen === false && <i role="img" aria-label="Chưa đọc" />}
    </span>
    <div className={styles.texts}>
      <b>
        {toUser?.name ?? 'Chưa đặt tên'} {note && <small>{note}</small>}
      </b>
      <p>
        <span>{text}</span>
        <time data-beside>{time}</time>
      </p>
    </div>
  </div>
)
