import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { TextButton } from '~/kit/button/lumo_button'
import { DialogFrame } from '~/kit/dialog/dialog_frame'
import { useRoute } from '~/kit/navigator/navigator_view'
import { type ActionButton, ActionButtons } from '~/kit/record_action/action_buttons'
import { Form } from '~/kit/text_field/form_key'
import styles from './form_dialog.module.css'
import { useForm } from './use_form'

interface FormDialogProps {
  title?: ReactNode
  /** Sends or hands back what was typed, once no field finds a fault. It closes nothing by itself. */
  yes: ActionButton
  /** Leaves the dialog without a result. */
  no?: string
  children: ReactNode
}

/** A dialog made of a few fields. What it edits is a draft of its own, which it gives back. */
export const FormDialog = observer(({ title, yes, no, children }: FormDialogProps) => {
  const route = useRoute()
  const formKey = useForm()
  return (
    <Form formKey={formKey}>
      <DialogFrame title={title} centred>
        <div className={styles.fields}>{children}</div>
        <footer className={styles.answers}>
          {no && <TextButton text={no} color="var(--text-soft)" onPressed={() => route.close()} />}
          <ActionButtons buttons={[yes]} isValid={() => formKey.validate()} isWaiting={formKey.waiting > 0} />
        </footer>
      </DialogFrame>
    </Form>
  )
})
