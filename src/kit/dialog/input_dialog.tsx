import { useState } from 'react'
import { TextButton } from '~/kit/button/lumo_button'
import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { LumoTextFieldColor } from '~/kit/text_field/lumo_text_field'
import { grouped } from '~/kit/text_field/thousands'
import { DialogFrame } from './dialog_frame'

/** Asks for an amount; gives its text as it stands in the field, with the "," between its thousands. */
export default function InputDialog({ label, textInput }: { label: string; textInput?: string | number | null } & Gives<string>) {
  const route = useRoute()
  const [text, setText] = useState(() => (typeof textInput === 'number' ? grouped(textInput) : (textInput ?? '')))
  return (
    <DialogFrame
      actions={
        <>
          <TextButton text="Hủy" color="var(--text-soft)" onPressed={() => route.close()} />
          <TextButton text="Đồng ý" onPressed={() => route.close(text)} />
        </>
      }
    >
      <LumoTextFieldColor labelText={label} textInputType="money" value={text} onChanged={setText} autoFocus />
    </DialogFrame>
  )
}
