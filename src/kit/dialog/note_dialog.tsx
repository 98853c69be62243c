/*
 * Asks for a detailed address in a text field bound to a draft. Saving closes the route with the
 * text, leaving closes it with nothing, so a caller can tell an emptied address from no answer.
 */
import { observer } from 'mobx-react-lite'
import { useState } from 'react'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { TextButton } from '~/kit/button/lumo_button'
import { draftOf } from '~/kit/form/draft'
import type { Gives } from '~/kit/navigator/navigator'
import { useRoute } from '~/kit/navigator/navigator_view'
import { markFaults } from '~/kit/text_field/faults'
import { RiceTextField } from '~/kit/text_field/lumo_text_field'
import styles from './dialog.module.css'
import { DialogFrame } from './dialog_frame'

/** Asks for the street and the house number. `none`: told when there are none; else that gives an empty text. */
export default observer(function NoteDialog(props: { textInput?: string | null; none?: string } & Gives<string>) {
  const route = useRoute()
  // Null starts as an empty text, and the draft is made only once, so later props do not replace
  // what was typed.
  const [answer] = useState(() => draftOf({ text: props.textInput ?? '' }))
  const save = () => {
    const { none } = props
    if (answer.text || !none) return route.close(answer.text)
    // Reached only with an empty text and a `none`: the message marks the field and is shown as a
    // toast too, and the dialog stays open.
    markFaults(() => [!answer.text && [none, 'text']])
    LumoAlert.showToastMiddle(none)
  }
  return (
    <DialogFrame title="Địa chỉ chi tiết" centred>
      <RiceTextField ariaLabel="Địa chỉ chi tiết" of={answer} at="text" autoFocus />
      <footer className={styles.halves}>
        <TextButton text="Thoát" color="var(--waiting)" onPressed={() => route.close()} />
        <TextButton text="Lưu" color="var(--waiting)" onPressed={save} />
      </footer>
    </DialogFrame>
  )
})
