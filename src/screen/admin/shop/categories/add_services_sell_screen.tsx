/*
 * Creates or edits a category of the shop with one form. The id decides throughout: with one, the
 * record is loaded and then updated; without one, the form starts from an empty `Category` and
 * adds it. The editor holds the record and saves it, while the fields write to it by name.
 */
import { RecordImage } from '~/components/image_picker/record_image'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { editor } from '~/kit/form/editor'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { Section } from '~/kit/scaffold/section'
import { LumoTextFieldColor } from '~/kit/text_field/lumo_text_field'
import { Category } from '~/model/category'

/** A new category of the shop, or the one of this id. */
export default function AddServicesSellScreen({ id }: { id?: number }) {
  // The id is part of the key, so category 7 has "CATEGORY_FORM 7" and shares it neither with
  // another category nor with a new one.
  const { record, save } = useController(route =>
    editor(route, {
      key: `CATEGORY_FORM ${id}`,
      from: id ? () => AdminManageRepository.getAdminCategory({ id }) : Category(),
      // A check that finds nothing wrong gives false; otherwise it gives the message and the field
      // concerned.
      checks: ({ name, image }) => [name === null && ['Bạn chưa nhập tên', 'name'], image === null && ['Bạn chọn ảnh', 'image']],
      send: record =>
        id ? AdminManageRepository.updateAdminCategory({ id, record }) : AdminManageRepository.addCategory({ record }),
    }),
  )
  return (
    <RecordForm
      title={id ? 'Cập nhật dịch vụ' : 'Thêm dịch vụ bán'}
      record={record}
      buttons={[{ text: id ? 'Cập nhật danh mục' : 'Thêm danh mục', press: save }]}
    >
      {category => (
        <>
          <Section flush>
            <LumoTextFieldColor labelText="Tên dịch vụ bán" hintText="Nhập tên dịch vụ bán" of={category} at="name" />
          </Section>
          <Section title="Icon dịch vụ:">
            <RecordImage of={category} at="image" type="ANOTHER_FILES_FOLDER" width={128} height={128} />
          </Section>
        </>
      )}
    </RecordForm>
  )
}
