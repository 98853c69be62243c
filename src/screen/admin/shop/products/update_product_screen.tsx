/*
 * Edits a stored product by id, from fetching it through the shared inputs to sending the update.
 */
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { storedRecord } from '~/kit/form/editors'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { ProductFields } from './product_fields'

export default function UpdateProductScreen({ id }: { id: number }) {
  const { record, save } = useController(route =>
    storedRecord(route, {
      get: () => AdminManageRepository.getServiceSell({ id }),
      // No record-level checks are passed here; the required fields are marked by the validators
      // inside ProductFields.
      send: record => AdminManageRepository.updateServiceSell({ id, record }),
    }),
  )
  return (
    <RecordForm title="Sửa sản phẩm" record={record} buttons={[{ text: 'Cập nhật', press: save }]}>
      {product => <ProductFields product={product} />}
    </RecordForm>
  )
}
