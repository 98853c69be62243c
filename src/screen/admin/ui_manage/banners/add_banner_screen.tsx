import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { draftOf } from '~/kit/form/draft'
import { newRecord } from '~/kit/form/editors'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { Banners } from '~/model/banners'
import { BannerFields } from './banner_fields'

export default function AddBannerScreen() {
  const { record, save } = useController(route =>
    newRecord(route, draftOf(Banners()), {
      checks: ({ imageUrl }) => [!imageUrl && 'Chưa chọn ảnh'],
      send: record => AdminManageRepository.addBanner({ record }),
    }),
  )
  return (
    <RecordForm title="Thêm banner" buttons={[{ text: 'Thêm banner', press: save }]}>
      <BannerFields banner={record} />
    </RecordForm>
  )
}
