import { type ReactNode, useRef, useState } from 'react'
import { MdClose, MdSearch } from 'react-icons/md'
import styles from './field.module.css'

interface SearchFieldProps {
  hintText?: string
  icon?: ReactNode
  autoFocus?: boolean
  onChanged: (text: string) => void
  onClose: () => void
}

/** The search box over a list. It reports every change; `onClose` tells that it was emptied. */
export function LumoTextFieldSearch(props: SearchFieldProps) {
  const [text, setText] = useState('')
  const input = useRef<HTMLInputElement>(null)
  return (
    <label className={styles.search}>
      <span>
        {props.icon ?? <MdSearch />}
        <input
          ref={input}
          value={text}
          placeholder={props.hintText}
          aria-label={props.hintText}
          // biome-ignore lint/a11y/noAutofocus: whoever asks for it has tapped a search box to come here
          autoFocus={props.autoFocus}
          enterKeyHint="search"
          autoComplete="off"
          onChange={event => {
            setText(event.target.value)
            props.onChanged(event.target.value)
          }}
          onKeyDown={event => event.key === 'Enter' && event.currentTarget.blur()}
        />
        <button
          type="button"
          aria-label="Xoá"
          onClick={() => {
            setText('')
            props.onClose()
            input.current!.focus()
          }}
        >
          <MdClose />
        </button>
      </span>
    </label>
  )
}
