import { observer } from 'mobx-react-lite'
import { type ReactNode, useState } from 'react'
import { LumoButtonFullParent } from '~/components/button/lumo_button'
import type { RecordAction } from '~/components/record_action/record_action'
import { Scaffold } from '~/components/scaffold/scaffold'
import { Form, FormKey } from '~/components/text_field/form_key'

interface RecordFormProps {
  title: ReactNode
  actions?: ReactNode
  /** The label of the button that sends the record. */
  button: string
  /** Runs once no field finds a fault; its own checks come after that. */
  save: RecordAction<[], any>
  /** Something the record needs is still on its way, such as a picture. */
  isWaiting?: boolean
  /** The record itself has not arrived yet. */
  loading?: boolean
  children: ReactNode
}

/** A page whose fields write into a record, and one button that sends it. */
export const RecordForm = observer(({ button, save, isWaiting, loading, children, ...frame }: RecordFormProps) => {
  const [formKey] = useState(() => new FormKey())
  return (
    <Form formKey={formKey}>
      <Scaffold
        {...frame}
        loading={loading}
        bottom={
          !loading && (
            <LumoButtonFullParent
              text={button}
              isLoading={save.isRunning || isWaiting}
              onPressed={() => formKey.validate() && save.run()}
            />
          )
        }
      >
        {children}
      </Scaffold>
    </Form>
  )
})
