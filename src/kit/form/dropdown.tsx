import { MdExpandMore } from 'react-icons/md'
import styles from './dropdown.module.css'

interface DropdownProps<C> {
  /** What a screen reader says. */
  label: string
  choices: readonly { code: C; label: string }[]
  /** One that is not offered shows nothing but the hint. */
  value: C | null | undefined
  hintText?: string
  onChosen: (code: C) => void
}

/** One of a few choices, in place: the phone opens its own wheel or list. */
export const Dropdown = <C extends string | number>({ label, choices, value, hintText, onChosen }: DropdownProps<C>) => (
  <span className={styles.dropdown}>
    <select
      aria-label={label}
      value={choices.findIndex(({ code }) => code === value)}
      onChange={event => onChosen(choices[Number(event.target.value)]!.code)}
    >
      <option value={-1} hidden>
        {hintText}
      </option>
      {choices.map(({ code, label }, at) => (
        <option key={code} value={at}>
          {label}
        </option>
      ))}
    </select>
    <MdExpandMore />
  </span>
)
