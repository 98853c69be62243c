import { SelectAvatarImage } from '~/components/image_picker/record_image'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { draftOf } from '~/kit/form/draft'
import { newRecord } from '~/kit/form/editors'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { Section } from '~/kit/scaffold/section'
import { AdminDiscover } from '~/model/admin_discover'
import { PlaceRow } from './place_row'

export default function AddDiscoverScreen() {
  const { record, save } = useController(route =>
    newRecord(route, draftOf(AdminDiscover()), {
      checks: ({ province, image }) => [province === null && 'Chưa chọn địa điểm', image === null && 'Chưa chọn ảnh'],
      send: record => AdminManageRepository.addDiscover({ record }),
    }),
  )
  return (
    <RecordForm title="Thêm khám phá" buttons={[{ text: 'Thêm khám phá', press: save }]}>
      <PlaceRow of={record} at="province" />
      <Section>
        <SelectAvatarImage of={record} at="image" />
      </Section>
    </RecordForm>
  )
}
