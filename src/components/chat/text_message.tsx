import { openAddress } from '~/platform/other_apps'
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

function TextRun({ text, kind }: Run) {
  if (!kind) return text
  if (kind !== 'mail' && kind !== 'link') return <span className={styles[kind]}>{text}</span>
  const open = () => openAddress(kind === 'mail' ? `mailto:${text}` : addressOf(text))
  return (
    <button type="button" className={styles.link} onClick={open}>
      {text}
    </button>
  )
}
