/*
 * Cuts a text into runs and draws each as plain words, a link or a mail address, with its style
 * around it. A text of emojis only is drawn whole instead.
 */
import type { ChatUser } from './chat_message'
import { LinkPreview } from './link_preview'
import styles from './message.module.css'
import { addressOf, isConsistsOfEmojis, type Run, runsOf } from './text_runs'
import { UserName } from './user'

interface TextMessageProps {
  author: ChatUser
  text: string
  showName: boolean
}

export function TextMessage({ author, text, showName }: TextMessageProps) {
  const runs = runsOf(text)
  // Only the first link gets a preview, however many there are; a mail address gets none.
  const link = runs.find(({ kind }) => kind === 'link')
  return (
    <div className={styles.text}>
      {showName && <UserName author={author} />}
      {isConsistsOfEmojis(text) ? (
        <span className={styles.emojis}>{text}</span>
      ) : (
        // biome-ignore lint/suspicious/noArrayIndexKey: the text of a message never changes
        runs.map((run, at) => <TextRun key={at} {...run} />)
      )}
      {link && <LinkPreview link={addressOf(link.text)} />}
    </div>
  )
}

function TextRun({ text, kind, style }: Run) {
  const content = kind ? (
    <a className={styles.link} href={kind === 'mail' ? `mailto:${text}` : addressOf(text)} target="_blank" rel="noopener">
      {text}
    </a>
  ) : (
    text
  )
  return style ? <span className={styles[style]}>{content}</span> : content
}
