/*
 * Takes the code sent to the user's phone and, with it, asks for the withdrawal. The field writes
 * into the `WithdrawController` handed in by the caller, and the button runs that controller's
 * request, so the amount chosen earlier and the code meet in one object.
 */
import { observer } from 'mobx-react-lite'
import type { Gives } from '~/kit/navigator/navigator'
import { ActionButtons } from '~/kit/record_action/action_buttons'
import { Scaffold } from '~/kit/scaffold/scaffold'
import { Section } from '~/kit/scaffold/section'
import { write } from '~/kit/text_field/bound'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'
import { TextFieldInputOtp } from '~/session/otp/text_field_input_otp'
import type { WithdrawController } from './withdraw_controller'

/** Only who has the phone can take money out. Gives true where an earlier try turns out to have done that. */
export default observer(function WithdrawOTPEntryPage({ withdrawal }: { withdrawal: WithdrawController } & Gives<true>) {
  const { createWithdrawRequest } = withdrawal
  // With five characters typed this gives `false` and nothing is sent. The button's `!!` turns
  // that, or whatever the request resolves to, into a plain boolean.
  const send = () => withdrawal.otp.length === 6 && createWithdrawRequest.run()
  return (
    <Scaffold
      title="Xác thực"
      bottom={
        <ActionButtons
          buttons={[
            { text: 'Tiếp tục', press: { run: async () => !!(await send()), isRunning: createWithdrawRequest.isRunning } },
          ]}
        />
      }
    >
      <Section>
        <TextFieldInputOtp
          phone={DataAppController.user.phoneNumber ?? ''}
          type={4}
          onChanged={code => write(withdrawal, 'otp', code)}
        />
      </Section>
    </Scaffold>
  )
})
