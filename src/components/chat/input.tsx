import { type KeyboardEvent, type ReactNode, useLayoutEffect, useState } from 'react'
import { MdAdd } from 'react-icons/md'
import '~/kit/text_field/keyboard'
import styles from './input.module.css'
import { typedRunsOf } from './text_runs'

export interface InputProps {
  /** What stands there whenever the page comes into view: typed before, maybe on another page, and not sent. */
  draft?: () => string
  onChanged?: (text: string) => void
  onSendPressed: (text: string) => void
  onAttachmentPressed?: () => void
  /** Goes out with the next message. */
  attached?: ReactNode
}

/** Where messages are typed. Under the field's own text lies the same one, which shows its styles and gives the height. */
export function Input({ draft, onChanged, onSendPressed, onAttachmentPressed, attached }: InputProps) {
  const [text, setText] = useState('')
  useLayoutEffect(() => {
    if (draft) setText(draft())
  }, [draft])
  const change = (text: string) => {
    setText(text)
    onChanged?.(text)
  }
  const send = () => {
    const content = text.trim()
    if (!content) return
    change('')
    onSendPressed(content)
  }
  /** The Enter key of a real keyboard; that of a phone begins a new line. */
  const press = (event: KeyboardEvent) => {
    if (event.code !== 'Enter' || event.shiftKey || event.nativeEvent.isComposing) return
    event.preventDefault()
    if (!event.repeat) send()
  }

  return (
    <footer className={styles.bar}>
      {attached}
      <div className={styles.box}>
        {onAttachmentPressed && (
          <button type="button" className={styles.attach} aria-label="Đính kèm" onClick={onAttachmentPressed}>
            <MdAdd />
          </button>
        )}
        <div className={styles.field} data-typed>
          <div className={styles.typed}>
            <p aria-hidden>
              {typedRunsOf(text).map(({ text, style }, at) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: runs have nothing else that tells them apart
                <span key={at} className={style && styles[style]}>
                  {text}
                </span>
              ))}{' '}
            </p>
            <textarea
              rows={1}
              value={text}
              placeholder="Tin nhắn"
              autoCapitalize="sentences"
              onChange={({ target }) => change(target.value)}
              onKeyDown={press}
            />
          </div>
        </div>
        {text.trim() && <SendButton onPressed={send} />}
      </div>
    </footer>
  )
}

/** Leaves the focus in the field, and with it the keyboard on the screen. */
const SendButton = ({ onPressed }: { onPressed: () => void }) => (
  <button
    type="button"
    className={styles.send}
    title="Send"
    aria-label="Gửi"
    onMouseDown={event => event.preventDefault()}
    onClick={onPressed}
  />
)
