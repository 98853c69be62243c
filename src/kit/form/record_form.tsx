import { observer } from 'mobx-react-lite'
import { type ReactNode, useState } from 'react'
import { LumoButtonFullParent } from '~/kit/button/lumo_button'
import type { RecordAction } from '~/kit/record_action/record_action'
import { RecordBody } from '~/kit/record_page/record_body'
import type { RemoteRecord } from '~/kit/record_page/remote_record'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { Form, FormKey } from '~/kit/text_field/form_key'

interface RecordFormProps<T> {
  title: ReactNode
  actions?: ReactNode
  /** The label of the button that sends the record; without one it can only be looked at. */
  button?: string
  /** Runs once no field finds a fault; its own checks come after that. */
  save: RecordAction<[], any>
  /** More buttons, beside it. */
  more?: ReactNode
  /** Where the record must be asked for first; the fields are then given as a function of it. */
  record?: RemoteRecord<T>
  children: ReactNode | ((value: T) => ReactNode)
}

/** A page whose fields write into a record, and one button that sends it. The button waits for pictures on their way. */
export const RecordForm = observer(<T,>({ button, save, more, record, children, ...frame }: RecordFormProps<T>) => {
  const [formKey] = useState(() => new FormKey())
  const isHere = !record || !!record.value
  return (
    <Form formKey={formKey}>
      <Scaffold
        {...frame}
        bottom={
          isHere &&
          (button || more) && (
            <>
              {button && (
                <LumoButtonFullParent
                  text={button}
                  isLoading={save.isRunning || formKey.waiting > 0}
                  onPressed={() => formKey.validate() && save.run()}
                />
              )}
              {more}
            </>
          )
        }
      >
        {typeof children === 'function' ? record && <RecordBody record={record}>{children}</RecordBody> : children}
      </Scaffold>
    </Form>
  )
}) as <T>(props: RecordFormProps<T>) => ReactNode
