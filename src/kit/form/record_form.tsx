import { type ReactNode, useEffect } from 'react'
import { RecordSkeleton } from '~/kit/loading/record_skeleton'
import { RecordBody } from '~/kit/record_page/record_body'
import { type RecordButtonList, RecordButtons } from '~/kit/record_page/record_buttons'
import type { RemoteRecord } from '~/kit/record_page/remote_record'
import { useRenewal } from '~/kit/record_page/use_renewal'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { Form, type FormKey } from '~/kit/text_field/form_key'
import { useForm } from './use_form'

interface RecordFormProps<T extends object> {
  title: ReactNode
  /** In the app bar. */
  actions?: ReactNode
  /** At the foot. Without any, the record can only be looked at. */
  buttons?: RecordButtonList<T>
  isReadOnly?: boolean
  /** Of a controller that saves the record by itself, too. */
  formKey?: FormKey
  /** Where the record must be asked for first; the fields are then given as a function of it. */
  record?: RemoteRecord<T>
  /** The shape of the fields, until then. */
  skeleton?: ReactNode
  /** What to say when it does not come. */
  missing?: string
  children: ReactNode | ((value: T) => ReactNode)
}

/**
 * A page whose fields write into a record, and buttons that send it: once no field finds a fault, and no picture is on its
 * way any more. The checks of the actions themselves come after that. Whoever goes back is asked before it drops what he typed.
 */
export function RecordForm<T extends object>(props: RecordFormProps<T>) {
  const { buttons, isReadOnly, record, skeleton, missing, children, ...frame } = props
  useRenewal(record)
  const formKey = useForm(props.formKey)
  // A deposit that was paid while its host typed another one: what can't be sent any more must not stand there like a fact.
  useEffect(() => {
    if (isReadOnly && record?.hasTyped) record.undo()
  }, [isReadOnly, record])
  return (
    <Form formKey={formKey} isReadOnly={isReadOnly}>
      <Scaffold {...frame} bottom={buttons && <RecordButtons buttons={buttons} record={record} formKey={formKey} />}>
        {typeof children === 'function'
          ? record && (
              <RecordBody record={record} skeleton={skeleton ?? <RecordSkeleton fields />} missing={missing}>
                {children}
              </RecordBody>
            )
          : children}
      </Scaffold>
    </Form>
  )
}
