/*
 * Draws one boolean of a record as a switch row and writes each flip straight back into that
 * record. The surrounding form decides whether writing is allowed.
 */
import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { SwitchRow, type SwitchRowProps } from '~/kit/scaffold/row'
import { type Bound, write } from '~/kit/text_field/bound'
import { useReadOnly } from '~/kit/text_field/form_key'

type SwitchFieldProps<T> = Bound<T, boolean | null> & Pick<SwitchRowProps, 'icon' | 'title' | 'subtitle'>

/** A flag of a record; a missing one is off. */
export const SwitchField = observer(<T extends object>({ of, at, ...row }: SwitchFieldProps<T>) => {
  const isReadOnly = useReadOnly()
  // In a read-only form `||` stops here, so the record stays untouched.
  return <SwitchRow {...row} isOn={of[at] as boolean | null} onChanged={isOn => isReadOnly || write(of, at, isOn)} />
}) as <T extends object>(props: SwitchFieldProps<T>) => ReactNode
