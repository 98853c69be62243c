/*
 * Edits the one contact record of the service: the editor fetches it, the form's fields are bound
 * to it, and the button sends it back whole. No id is involved, since both the fetch and the
 * update speak of the same single record.
 */
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { editor } from '~/kit/form/editor'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { Section } from '~/kit/scaffold/section'
import { LumoTextField } from '~/kit/text_field/lumo_text_field'

/** How the service itself can be reached, and where money goes to. */
export default function AdminContactScreen() {
  const { record, save } = useController(route =>
    editor(route, {
      key: 'CONTACT_FORM',
      // Called without arguments through an arrow, so nothing that the editor may pass on reaches
      // the repository.
      from: () => AdminManageRepository.getAdminContact(),
      send: record => AdminManageRepository.updateAdminContact({ record }),
      stays: true,
    }),
  )
  // Each field is tied to the record by the property name in "at", so a renamed property of the
  // model has to be renamed here too. The button's press is the editor's save, the way by which
  // this screen sends changes.
  return (
    <RecordForm title="Thông tin liên lạc" record={record} buttons={[{ text: 'Cập nhật thông tin', press: save }]}>
      {contact => (
        <Section flush>
          <LumoTextField labelText="Facebook" hintText="Nhập facebook" textInputType="text" of={contact} at="facebook" />
          <LumoTextField labelText="Zalo" hintText="Nhập zalo" textInputType="digits" of={contact} at="zalo" />
          <LumoTextField labelText="Email" hintText="Nhập email" textInputType="text" of={contact} at="email" />
          <LumoTextField
            labelText="Số điện thoại"
            hintText=" Nhập số điện thoại"
            textInputType="digits"
            of={contact}
            at="phoneNumber"
          />
          <LumoTextField
            labelText="Số tài khoản ngân hàng"
            hintText=" Nhập số tài khoản ngân hàng"
            textInputType="text"
            of={contact}
            at="bankAccountNumber"
          />
          <LumoTextField
            labelText="Tên ngân hàng"
            hintText=" Nhập tên ngân hàng"
            textInputType="text"
            of={contact}
            at="bankName"
          />
          <LumoTextField
            labelText="Tên người thụ hưởng"
            hintText=" Nhập tên người thụ hưởng"
            textInputType="text"
            of={contact}
            at="bankAccountName"
          />
        </Section>
      )}
    </RecordForm>
  )
}
