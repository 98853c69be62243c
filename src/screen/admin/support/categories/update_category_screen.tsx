/*
 * Edits or deletes a stored help category by id, with the shared inputs and the picture check.
 * Unlike a form for both uses, it requires an id, so its requests need no branch.
 */
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { DeleteButton } from '~/kit/appbar/delete_button'
import { storedRecord } from '~/kit/form/editors'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { CategoryFields, hasPicture } from './category_fields'

export default function UpdateCategoryScreen({ id }: { id: number }) {
  const { record, save, remove } = useController(route =>
    storedRecord(route, {
      get: () => AdminManageRepository.getCategoryHelp({ id }),
      checks: hasPicture,
      // The later isShow wins over the one spread from the record, so saving a category also makes
      // it shown.
      send: record => AdminManageRepository.updateCategoryHelp({ id, record: { ...record, isShow: true } }),
      remove: { ask: 'Bạn có chắc muốn xoá bài đăng này', send: () => AdminManageRepository.deleteCategoryHelp({ id }) },
    }),
  )
  return (
    <RecordForm
      title="Cập nhật danh mục"
      actions={<DeleteButton onPressed={remove} />}
      record={record}
      buttons={[{ text: 'Cập nhật danh mục bài dăng hỗ trợ', press: save }]}
    >
      {category => <CategoryFields category={category} hint="Nhập tiêu đề danh mục" />}
    </RecordForm>
  )
}
