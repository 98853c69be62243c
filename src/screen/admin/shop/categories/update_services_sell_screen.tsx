/*
 * Edits a stored category by id: the record is fetched, bound to the shared inputs, checked with
 * faultsOf and sent back through the save button.
 */
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { storedRecord } from '~/kit/form/editors'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { CategoryFields, faultsOf } from './category_fields'

export default function UpdateServicesSellScreen({ id }: { id: number }) {
  const { record, save } = useController(route =>
    storedRecord(route, {
      get: () => AdminManageRepository.getAdminCategory({ id }),
      checks: faultsOf,
      // The id comes from the screen's props, not from the edited record, so an edit can't
      // redirect the update.
      send: record => AdminManageRepository.updateAdminCategory({ id, record }),
    }),
  )
  return (
    <RecordForm title="Cập nhật dịch vụ" record={record} buttons={[{ text: 'Cập nhật danh mục', press: save }]}>
      {category => <CategoryFields category={category} />}
    </RecordForm>
  )
}
