/*
 * A form that sends one notification to a whole group of people. The editor supplies the record
 * and the save action, the fields write straight into that record, and the button saves it through
 * the repository. Nothing is loaded first: each visit is about a new notification.
 */
import { audience } from '~/const/people'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { ChoiceField } from '~/kit/form/choice_field'
import { editor } from '~/kit/form/editor'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { Section } from '~/kit/scaffold/section'
import { LumoTextField, LumoTextFieldNoBorder } from '~/kit/text_field/lumo_text_field'
import { notEmpty } from '~/kit/text_field/validators'
import { AdminNotification } from '~/model/admin_notification'

/** Tells something to all renters, hosts or administrators at once. */
export default function AdminNotificationScreen() {
  // The role is set from the start, so the choice of audience needs no validator, unlike title and
  // content, which start without text and must be filled in.
  const { record, save } = useController(route =>
    editor(route, {
      key: 'BROADCAST_FORM',
      from: AdminNotification({ role: 0 }),
      // The whole record goes out, the chosen role with it.
      send: record => AdminManageRepository.sendAdminNotification({ record }),
    }),
  )
  return (
    <RecordForm title="Thông báo" record={record} buttons={[{ text: 'Đăng thông báo', press: save }]}>
      {notification => (
        <Section flush>
          <LumoTextField
            labelText="Tiêu đề thông báo"
            hintText="Nhập tiêu đề thông báo"
            textInputType="text"
            of={notification}
            at="title"
            validator={notEmpty}
          />
          <LumoTextFieldNoBorder
            labelText="Nội dung thông báo"
            hintText="Nhập nội dung thông báo"
            maxLines={5}
            of={notification}
            at="content"
            validator={notEmpty}
          />
          <ChoiceField labelText="Gửi đến :" title="Chọn đối tượng gửi đến" choices={audience.all} of={notification} at="role" />
        </Section>
      )}
    </RecordForm>
  )
}
