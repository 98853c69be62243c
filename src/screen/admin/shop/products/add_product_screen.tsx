import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { draftOf } from '~/kit/form/draft'
import { newRecord } from '~/kit/form/editors'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { ServiceSell } from '~/model/service_sell'
import { ProductFields } from './product_fields'

export default function AddProductScreen({ categoryId }: { categoryId: number }) {
  const { record, save } = useController(route =>
    newRecord(route, draftOf(ServiceSell({ categoryServiceSellId: categoryId })), {
      send: record => AdminManageRepository.addServiceSell({ record }),
    }),
  )
  return (
    <RecordForm title="Thêm sản phẩm" buttons={[{ text: 'Thêm sản phẩm', press: save }]}>
      <ProductFields product={record} />
    </RecordForm>
  )
}
