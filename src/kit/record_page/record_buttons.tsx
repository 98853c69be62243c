import { observer } from 'mobx-react-lite'
import type { ReactNode } from 'react'
import { type ActionButtonList, ActionButtons } from '~/kit/record_action/action_buttons'
import type { FormKey } from '~/kit/text_field/form_key'
import styles from './record_page.module.css'
import type { RemoteRecord } from './remote_record'

/** Some depend on the record, such as on its state. */
export type RecordButtonList<T> = ActionButtonList | ((value: T) => ActionButtonList)

interface RecordButtonsProps<T extends object> {
  buttons: RecordButtonList<T>
  record?: RemoteRecord<T>
  /** Of the form that the buttons send. */
  formKey?: FormKey
}

/** The buttons of a record's page. Their place is kept while the record loads, so that nothing jumps when they come. */
export const RecordButtons = observer(<T extends object>({ buttons, record, formKey }: RecordButtonsProps<T>) => {
  const isMissing = record && !record.value
  if (isMissing && typeof buttons === 'function') return record.fault === null && <span className={styles.place} />
  return (
    <ActionButtons
      buttons={typeof buttons === 'function' ? buttons(record!.value!) : buttons}
      isValid={formKey && (() => formKey.validate())}
      isWaiting={isMissing || (formKey && formKey.waiting > 0)}
      canLeave={!formKey}
    />
  )
}) as <T extends object>(props: RecordButtonsProps<T>) => ReactNode
