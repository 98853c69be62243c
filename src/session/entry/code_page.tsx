/*
 * Shows the form for a one-time code. Each change of the digits goes into the owner's otp, and the
 * button or Enter runs the action once the field holds a whole code.
 */
import { useBack, useRoute } from '~/kit/navigator/navigator_view'
import type { RecordAction } from '~/kit/record_action/record_action'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { write } from '~/kit/text_field/bound'
import { TextFieldInputOtp } from '~/session/otp/text_field_input_otp'
import styles from './entry.module.css'
import { EntryForm } from './entry_page'

interface CodePageProps {
  title: string
  phone: string
  /** Asks for no code when it opens. */
  isNotSend?: boolean
  /**
   * Changed in place on every keystroke, so it may hold fewer than six digits until the form is
   * submitted.
   */
  owner: { otp: string }
  action: Pick<RecordAction, 'run' | 'isRunning'>
}

/** Takes the code that was sent to a phone number. */
export function CodePage({ title, phone, isNotSend, owner, action }: CodePageProps) {
  const route = useRoute()
  // While the action runs, going back leaves the route open.
  useBack(() => action.isRunning || route.close())
  return (
    <Scaffold title={title}>
      <div className={styles.code}>
        <EntryForm button="Hoàn thành" action={action}>
          <TextFieldInputOtp phone={phone} isNotSend={isNotSend} onChanged={code => write(owner, 'otp', code)} />
        </EntryForm>
      </div>
    </Scaffold>
  )
}
