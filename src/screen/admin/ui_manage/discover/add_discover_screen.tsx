/*
 * Adds an area, made of a province and a picture. The form starts from an empty record, and both
 * properties are checked before it is sent.
 */
import { SelectAvatarImage } from '~/components/image_picker/record_image'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { editor } from '~/kit/form/editor'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { Section } from '~/kit/scaffold/section'
import { AdminDiscover } from '~/model/admin_discover'
import { PlaceRow } from './place_row'

export default function AddDiscoverScreen() {
  const { record, save } = useController(route =>
    editor(route, {
      key: 'AREA_FORM',
      from: AdminDiscover(),
      // A filled property gives false, an unfilled one its message and the name of the property.
      // With a province but no picture the result is false and then the pair for 'image'. Only
      // null counts as unfilled.
      checks: ({ province, image }) => [
        province === null && ['Chưa chọn địa điểm', 'province'],
        image === null && ['Chưa chọn ảnh', 'image'],
      ],
      send: record => AdminManageRepository.addDiscover({ record }),
    }),
  )
  return (
    <RecordForm title="Thêm khám phá" record={record} buttons={[{ text: 'Thêm khám phá', press: save }]}>
      {area => (
        <>
          <PlaceRow of={area} at="province" />
          <Section>
            <SelectAvatarImage of={area} at="image" />
          </Section>
        </>
      )}
    </RecordForm>
  )
}
