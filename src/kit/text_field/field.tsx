import { observer } from 'mobx-react-lite'
import { type CSSProperties, type FocusEvent, type ReactNode, type SyntheticEvent, useId, useRef, useState } from 'react'
import { MdExpandMore } from 'react-icons/md'
import { LabelValue } from '~/kit/scaffold/row'
import styles from './field.module.css'
import { useFault, useReadOnly, useTyping, type Validator } from './form_key'
import { joined, type Kind, kinds, type TextInputType } from './input_kinds'
import './keyboard'
import { leave, nextOf, type Typed } from './next_field'
import { grouped } from './thousands'
import { Told, useTold } from './told'

type Value = string | number | null | undefined

export interface FieldProps {
  labelText?: string
  /** The field of the record that it is about, where it is not bound to it. */
  at?: string
  /** Shows the red star; what is checked is said by `validator`. */
  isRequired?: boolean
  value: Value
  onChanged?: (text: string) => void
  /** The cursor has come into it. */
  onBegun?: () => void
  validator?: Validator
  /** Told as well when the form's check finds a fault here. */
  toast?: string
  /** Shows a fault from the first change on, not only once the form was checked. */
  live?: boolean
  textInputType?: TextInputType
  hintText?: string
  /** Shows what it is and holds, as a row that is no field. */
  readOnly?: boolean
  /** Without it the field begins with one line and grows with its text. */
  maxLines?: number
  /** Makes the field a button that opens a choice; no keyboard comes. */
  onTap?: () => void
  /** The keyboard's own key leads to the next field that says so, in place of the one right below. */
  goesOn?: boolean
  suffixText?: string
  suffix?: ReactNode
  /** In place of the arrow of a choice. */
  icon?: ReactNode
  textAlign?: CSSProperties['textAlign']
  autoFocus?: boolean
  /** What the screen reader says where there is no label; the hint otherwise. */
  ariaLabel?: string
}

type LookProps = FieldProps & { look: string }

export const Field = (props: LookProps) => {
  const isReadOnly = useReadOnly() || props.readOnly
  return isReadOnly ? <Fact {...props} /> : <Entry {...props} />
}

const shown = ({ value, textInputType }: FieldProps) =>
  typeof value === 'number' && (textInputType === 'money' || textInputType === 'price') ? grouped(value) : `${value ?? ''}`

const Fact = (props: FieldProps) => (
  <div className={styles.fact} data-at={props.at}>
    <LabelValue label={props.labelText} value={shown(props) && `${shown(props)} ${props.suffixText ?? ''}`} />
    {props.at && <Told at={props.at} />}
  </div>
)

const Entry = observer((props: LookProps) => {
  const { value, maxLines, hintText } = props
  const id = useId()
  const input = useRef<HTMLInputElement & HTMLTextAreaElement & HTMLButtonElement>(null)
  const kind: Kind = props.textInputType ? kinds[props.textInputType] : {}
  const [draft, setDraft] = useDraft(value)
  const text = draft ?? shown(props)
  const told = useTold(props.at)
  const tellTyping = useTyping()
  const fault = useFault(text, props.validator, () => input.current?.focus(), props.live, props.toast) ?? told

  const change = ({ currentTarget: target, nativeEvent }: SyntheticEvent<Typed>) => {
    const { isComposing, inputType } = nativeEvent as InputEvent
    const format = kind.format ?? (inputType === 'insertFromPaste' && joined)
    // While a keyboard composes, its part of the text is its own: changed under its hands, it would be written twice.
    if (format && !isComposing) {
      const [formed, caret] = format(target.value, target.selectionStart ?? target.value.length)
      if (formed !== target.value) {
        target.value = formed
        target.setSelectionRange(caret, caret)
      }
    }
    if (kind.format && typeof value !== 'string') setDraft(target.value)
    tellTyping(id, text, target.value)
    props.onChanged?.(target.value)
  }
  const common = {
    id,
    ref: input,
    'aria-invalid': !!fault,
    'aria-describedby': fault && `${id}fault`,
    'aria-label': props.labelText ? undefined : (props.ariaLabel ?? hintText),
    style: { textAlign: props.textAlign },
  }
  const typed = {
    ...common,
    value: text,
    onChange: change,
    onCompositionEnd: kind.format && change,
    'aria-required': props.isRequired,
    placeholder: hintText,
    inputMode: kind.inputMode,
    autoComplete: kind.autoComplete ?? 'off',
    autoFocus: props.autoFocus,
    'data-goes-on': props.goesOn,
    onFocus({ target }: FocusEvent<Typed>) {
      props.onBegun?.()
      if (props.textInputType || maxLines === 1) target.enterKeyHint = nextOf(target) ? 'next' : 'done'
      // A 0 makes way for what is typed, and comes back when nothing was.
      if (value === 0) setDraft('')
      // Who is asked for a number mostly types a new one.
      if (props.autoFocus && kind.format) target.select()
    },
    onBlur: () => setDraft(),
  }
  return (
    <div className={`${styles.field} ${props.look}`} data-at={props.at} data-opens={!!props.onTap} data-faulty={!!fault}>
      {props.labelText && (
        <label id={`${id}label`} className={styles.label} htmlFor={id}>
          {props.labelText} {props.isRequired && <b aria-hidden>*</b>}
        </label>
      )}
      <div className={styles.line}>
        {props.onTap ? (
          <button
            type="button"
            {...common}
            aria-labelledby={props.labelText && `${id}label ${id}`}
            className={styles.choice}
            data-empty={!text || undefined}
            onClick={props.onTap}
          >
            {text || hintText}
          </button>
        ) : maxLines === 1 || kind.inputMode ? (
          <input {...typed} onKeyDown={leave} />
        ) : (
          <span className={styles.grow} data-text={maxLines ? undefined : `${text} `}>
            <textarea
              {...typed}
              autoComplete={kind.autoComplete} // "off" would turn off the keyboard's own suggestions on Android
              rows={maxLines ?? 1}
              enterKeyHint="enter"
              onKeyDown={props.textInputType && leave}
            />
          </span>
        )}
        {props.suffixText && <span className={styles.unit}>{props.suffixText}</span>}
        {props.suffix}
        {props.icon || (props.onTap && <MdExpandMore className={styles.icon} />)}
      </div>
      {fault && (
        <p id={`${id}fault`} className={styles.fault}>
          {fault}
        </p>
      )}
    </div>
  )
})

/**
 * What stands in the field of a number while it is typed: "2.", or nothing at all, of which the record has made something
 * else. Another change of the record takes its place.
 */
function useDraft(value: Value) {
  const [draft, setDraft] = useState<{ text?: string; made?: Value }>({})
  if (!('made' in draft)) draft.made = value
  return [draft.made === value ? draft.text : undefined, (text?: string) => setDraft({ text })] as const
}
