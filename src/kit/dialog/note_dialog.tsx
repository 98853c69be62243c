import { useState } from 'react'
import { TextButton } from '~/kit/button/lumo_button'
import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { RiceTextField } from '~/kit/text_field/lumo_text_field'
import styles from './dialog.module.css'
import { DialogFrame } from './dialog_frame'

/** Asks for the street and the house number. */
export default function NoteDialog({ textInput }: { textInput?: string | null } & Gives<string>) {
  const route = useRoute()
  const [text, setText] = useState(textInput ?? '')
  return (
    <DialogFrame title="Địa chỉ chi tiết" centred>
      <RiceTextField ariaLabel="Địa chỉ chi tiết" value={text} onChanged={setText} autoFocus />
      <footer className={styles.halves}>
        <TextButton text="Thoát" color="var(--waiting)" onPressed={() => route.close()} />
        <TextButton text="Lưu" color="var(--waiting)" onPressed={() => route.close(text)} />
      </footer>
    </DialogFrame>
  )
}
