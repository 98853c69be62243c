import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { draftOf } from '~/kit/form/draft'
import { newRecord } from '~/kit/form/editors'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { CategoryHelpPost } from '~/model/category_help_post'
import { CategoryFields, hasPicture } from './category_fields'

export default function AddCategoryHelpPostScreen() {
  const { record, save } = useController(route =>
    newRecord(route, draftOf(CategoryHelpPost({ isShow: true })), {
      checks: hasPicture,
      send: record => AdminManageRepository.addCategoryHelpPost({ record }),
    }),
  )
  return (
    <RecordForm title="Thêm danh mục bài đăng hỗ trợ" buttons={[{ text: 'Thêm danh mục bài dăng hỗ trợ', press: save }]}>
      <CategoryFields category={record} hint="Nhập tên danh mục" />
    </RecordForm>
  )
}
