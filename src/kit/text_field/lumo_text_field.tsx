import { observer } from 'mobx-react-lite'
import { type ReactNode, useRef } from 'react'
import { MdCalendarMonth } from 'react-icons/md'
import { type Bound, write } from './bound'
import { Field, type FieldProps } from './field'
import styles from './field.module.css'
import type { TextInputType } from './input_kinds'
import { numberIn, wholeIn } from './thousands'

interface BoundProps<T> extends Omit<FieldProps, 'value' | 'at'>, Bound<T, string | number | null> {
  /** What a check calls it, where the form has several such records. */
  name?: string
  /** What an emptied number means: nothing, a number of its own, or the one that stood there before. */
  empty?: number | 'before'
}
type LookProps<T> = FieldProps | BoundProps<T>
const readers: { [type in TextInputType]?: typeof numberIn } = { number: wholeIn, money: numberIn, price: numberIn }

const look = (style = '', own?: Partial<FieldProps>) =>
  observer(<T extends object>(props: LookProps<T>) => {
    /** When the cursor came: while a number is deleted digit by digit, the record holds what is left of it. */
    const before = useRef<string | number | null>(null)
    if (!('of' in props)) return <Field {...own} {...props} look={style} />
    const { of, at, name = String(at), empty, onChanged, ...rest } = props
    const value = of[at] as string | number | null
    const change = (text: string) => {
      const read = props.textInputType && readers[props.textInputType]
      write(of, at, read ? (read(text) ?? (empty === 'before' ? before.current : (empty ?? null))) : text)
      onChanged?.(text)
    }
    const begin = () => {
      before.current = value
    }
    return <Field {...own} {...rest} at={name} value={value} onBegun={begin} onChanged={change} look={style} />
  }) as <T extends object>(props: LookProps<T>) => ReactNode

/** Short settings and admin forms. */
export const LumoTextField = look()
/** Most forms, in the same look. */
export const LumoTextFieldNoBorder = LumoTextField
/** What a dialog asks for without a label, in the same look. */
export const RiceTextField = LumoTextField
/** The shop's forms: a coloured label, and all is required. */
export const LumoTextFieldColor = look(styles.color, { isRequired: true })
/** Big, with its text in the middle: the one thing that a screen asks for. */
export const OutlinedTextField = look(styles.outlined)
/** A date or a month: a tap opens its picker. */
export const InfoInputTextField = look('', { maxLines: 1, icon: <MdCalendarMonth className={styles.icon} /> })
