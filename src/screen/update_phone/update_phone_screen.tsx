/*
 * Asks for a phone number on a single question page: the field is bound to the controller's phone,
 * its validator wants at least ten characters of whatever kind, and the page's action is the
 * controller's record action that sends it.
 */
import { observer } from 'mobx-react-lite'
import { useController } from '~/kit/navigator/navigator_view'
import { OutlinedTextField } from '~/kit/text_field/lumo_text_field'
import { QuestionPage } from '~/session/entry/question_page'
import { UpdatePhoneController } from './update_phone_controller'

export default observer(function UpdatePhoneScreen() {
  const controller = useController(() => new UpdatePhoneController())
  return (
    <QuestionPage title="Cập nhật thông tin" action={controller.updatePhoneProfile}>
      <OutlinedTextField
        hintText="Số điện thoại"
        textInputType="phone"
        autoFocus
        of={controller}
        at="phone"
        validator={text => (text.length >= 10 ? null : 'Số điện thoại không hợp lệ')}
      />
    </QuestionPage>
  )
})
