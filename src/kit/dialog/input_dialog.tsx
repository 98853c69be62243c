/*
 * Asks for one amount in a money field and closes its route with the text. The text lives in a
 * draft that the field writes to, and the observer draws the dialog again when it changes.
 * Agreeing runs the caller's check first.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { TextButton } from '~/kit/button/lumo_button'
import { draftOf } from '~/kit/form/draft'
import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { write } from '~/kit/text_field/bound'
import { type Fault, isRefused } from '~/kit/text_field/faults'
import { LumoTextFieldColor } from '~/kit/text_field/lumo_text_field'
import { grouped } from '~/kit/text_field/thousands'
import { DialogFrame } from './dialog_frame'

interface InputDialogProps {
  label: string
  textInput?: string | number | null
  /** What is wrong with an answer: it stays open until that is right. */
  check?: (text: string) => string | false
}

/** Asks for an amount; gives its text as it stands in the field, with the "," between its thousands. */
export default observer(function InputDialog({ label, textInput, check }: InputDialogProps & Gives<string>) {
  const route = useRoute()
  // Made once, on the first render: a later change of `textInput` does not overwrite what has been
  // typed. Null and undefined start as an empty text.
  const [answer] = useState(() => draftOf({ text: typeof textInput === 'number' ? grouped(textInput) : (textInput ?? '') }))
  // The 'text' beside the fault is the same key as the field's `at`, which ties the message to
  // that field.
  const checks = (): Fault[] => {
    const fault = check?.(answer.text)
    return [fault && [fault, 'text']]
  }
  // A refused answer ends the expression here, so the route stays open.
  const agree = () => isRefused(checks) || route.close(answer.text)
  return (
    <DialogFrame
      actions={
        <>
          <TextButton text="Hủy" color="var(--text-soft)" onPressed={() => route.close()} />
          <TextButton text="Đồng ý" onPressed={agree} />
        </>
      }
    >
      <LumoTextFieldColor
        labelText={label}
        textInputType="money"
        value={answer.text}
        at="text"
        onChanged={text => write(answer, 'text', text)}
        autoFocus
      />
    </DialogFrame>
  )
})
