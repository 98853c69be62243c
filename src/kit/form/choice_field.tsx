import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { ChoiceSheet } from '~/kit/dialogs'
import { Navigator } from '~/kit/navigator/navigator'
import { type Bound, write } from '~/kit/text_field/bound'
import type { FieldProps } from '~/kit/text_field/field'
import { LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'

interface ChoiceFieldProps<T>
  extends Bound<T, number | null>,
    Pick<FieldProps, 'labelText' | 'isRequired' | 'hintText' | 'validator' | 'readOnly'> {
  /** In the order in which they are offered: a table of codes has them as `all`. */
  choices: readonly { code: number; label: string }[]
  /** Over the choices; the label otherwise. */
  title?: string
  /** A question that offers the choices in its own words. */
  ask?: (current: number | null) => Promise<number | undefined>
  /** What a value among none of them is shown as. */
  other?: string
  onChanged?: () => void
}

/** A code of a record, shown by its label: a tap opens the choices. */
export const ChoiceField = observer(<T extends object>(props: ChoiceFieldProps<T>) => {
  const { of, at, choices, title = props.labelText, ask, other = '', onChanged, ...field } = props
  const value = of[at] as number | null
  const choose = async () => {
    const code = await (ask ? ask(value) : Navigator.push(ChoiceSheet, { title, choices, current: value }))
    if (code === undefined) return
    write(of, at, code)
    onChanged?.()
  }
  return (
    <LumoTextFieldNoBorder
      {...field}
      at={String(at)}
      value={choices.find(({ code }) => code === value)?.label ?? other}
      onTap={choose}
    />
  )
}) as <T extends object>(props: ChoiceFieldProps<T>) => ReactNode
