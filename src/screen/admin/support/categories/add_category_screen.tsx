/*
 * Adds, edits or deletes a category of help posts, the presence of an id telling a stored category
 * from a new one. The controller merges the editor's record and save with a separate remove
 * action, and the form takes all three from there. Saving and deleting use different requests, but
 * both act on the id given to the screen.
 */
import { SelectAvatarImage } from '~/components/image_picker/record_image'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { DeleteButton } from '~/kit/appbar/delete_button'
import { editor } from '~/kit/form/editor'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordAction } from '~/kit/record_action/record_action'
import { Section } from '~/kit/scaffold/section'
import { LumoTextField } from '~/kit/text_field/lumo_text_field'
import { notEmpty } from '~/kit/text_field/validators'
import { CategoryHelpPost } from '~/model/category_help_post'

/** A new category of help posts, or the one of this id. */
export default function AddCategoryHelpPostScreen({ id }: { id?: number }) {
  // The spread puts record and save beside remove in a single controller object, so they share one
  // route.
  const { record, save, remove } = useController(route => ({
    ...editor(route, {
      key: `HELP_CATEGORY_FORM ${id}`,
      from: id ? () => AdminManageRepository.getCategoryHelp({ id }) : CategoryHelpPost(),
      // Pairs the message with the field it concerns. Both null and an empty string count as no
      // picture, for new and stored categories alike.
      checks: ({ imageUrl }) => [!imageUrl && ['Chưa chọn ảnh', 'imageUrl']],
      // Saving forces isShow to true, so a category stored with isShow false becomes shown once it
      // is saved. The value is set on a copy, leaving the record being edited as it was.
      send: category => {
        const record = { ...category, isShow: true }
        return id
          ? AdminManageRepository.updateCategoryHelp({ id, record })
          : AdminManageRepository.addCategoryHelpPost({ record })
      },
    }),
    remove: new RecordAction({
      askToDelete: 'Bạn có chắc muốn xoá bài đăng này',
      // The assertion holds because the delete button is rendered just when there is an id.
      send: () => AdminManageRepository.deleteCategoryHelp({ id: id! }),
      done: 'Thành công',
      after: () => route.close(),
    }),
  }))
  return (
    <RecordForm
      title={id ? 'Cập nhật danh mục' : 'Thêm danh mục bài đăng hỗ trợ'}
      actions={id && <DeleteButton onPressed={remove.run} />}
      record={record}
      buttons={[{ text: id ? 'Cập nhật danh mục bài dăng hỗ trợ' : 'Thêm danh mục bài dăng hỗ trợ', press: save }]}
    >
      {category => (
        <Section flush>
          <LumoTextField
            labelText="Danh mục bài đăng hỗ trợ"
            hintText={id ? 'Nhập tiêu đề danh mục' : 'Nhập tên danh mục'}
            isRequired
            of={category}
            at="title"
            validator={notEmpty}
          />
          <LumoTextField labelText="Mô tả" hintText="Nhập mô tả" isRequired of={category} at="description" validator={notEmpty} />
          <SelectAvatarImage of={category} at="imageUrl" />
        </Section>
      )}
    </RecordForm>
  )
}
