import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { draftOf } from '~/kit/form/draft'
import { newRecord } from '~/kit/form/editors'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { Category } from '~/model/category'
import { CategoryFields, faultsOf } from './category_fields'

export default function AddServicesSellScreen() {
  const { record, save } = useController(route =>
    newRecord(route, draftOf(Category()), {
      checks: faultsOf,
      send: record => AdminManageRepository.addCategory({ record }),
    }),
  )
  return (
    <RecordForm title="Thêm dịch vụ bán" buttons={[{ text: 'Thêm danh mục', press: save }]}>
      <CategoryFields category={record} />
    </RecordForm>
  )
}
