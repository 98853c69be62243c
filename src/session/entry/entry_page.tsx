import { observer } from 'mobx-react-lite'
import { type ReactNode, useState } from 'react'
import { MdArrowBackIosNew } from 'react-icons/md'
import { AppBarButton } from '~/kit/appbar/lumo_appbar'
import { LumoButtonFullParent } from '~/kit/button/lumo_button'
import { LumoLoadingWidget } from '~/kit/loading/loading_widget'
import { useRoute } from '~/kit/navigator/navigator_view'
import type { RecordAction } from '~/kit/record_action/record_action'
import { Form, FormKey } from '~/kit/text_field/form_key'
import styles from './entry.module.css'

interface EntryFormProps {
  button: string
  /** What the button does once all fields are right; a waiting sign takes its place meanwhile. */
  action: Pick<RecordAction, 'run' | 'isRunning'>
  children: ReactNode
}

/** The few things that stand between someone and the app, and one button. */
export const EntryForm = observer(({ button, action, children }: EntryFormProps) => {
  const [formKey] = useState(() => new FormKey())
  const submit = async () => {
    // What the back-end refuses is mostly a mistyped number or code: the next key corrects it.
    if (formKey.validate() && !(await action.run())) [...formKey.fields].at(-1)?.focus()
  }
  return (
    <Form formKey={formKey}>
      {/* biome-ignore lint/a11y/noStaticElementInteractions: hears the keys of its fields */}
      <section
        className={styles.form}
        // The key that has led to the next field sends nothing yet.
        onKeyDown={event =>
          event.key === 'Enter' && !event.defaultPrevented && event.target instanceof HTMLInputElement && submit()
        }
      >
        {children}
        <div className={styles.action}>
          {action.isRunning ? <LumoLoadingWidget /> : <LumoButtonFullParent text={button} onPressed={submit} />}
        </div>
      </section>
    </Form>
  )
})

/** A picture that gives way to the keyboard, and a card on its lower edge. */
export function EntryPage(props: { picture: ReactNode; isShowBack?: boolean; footer?: ReactNode; children: ReactNode }) {
  const route = useRoute()
  return (
    <div className={styles.page}>
      <div className={styles.column}>
        <header className={styles.header}>
          {props.picture}
          {props.isShowBack && (
            <div className={styles.back}>
              <AppBarButton label="Quay lại" icon={<MdArrowBackIosNew />} onPressed={() => route.back()} />
            </div>
          )}
        </header>
        <main className={styles.card}>{props.children}</main>
        {props.footer}
      </div>
    </div>
  )
}
