/*
 * Adds a district to an area. A new item is made that already bears the area's id; the place row
 * and the picture field then fill in the rest, and save sends the item.
 */
import { SelectAvatarImage } from '~/components/image_picker/record_image'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { editor } from '~/kit/form/editor'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { Section } from '~/kit/scaffold/section'
import type { AdminDiscover } from '~/model/admin_discover'
import { AdminDiscoverItem } from '~/model/admin_discover_item'
import { PlaceRow } from './place_row'

/**
 * The area is needed whole: its id ties the new item to it, and its province limits the districts
 * on offer.
 */
export default function AddDiscoverItemScreen({ discover }: { discover: AdminDiscover }) {
  // The key differs by area, "DISTRICT_FORM 5" for area 5.
  const { record, save } = useController(route =>
    editor(route, {
      key: `DISTRICT_FORM ${discover.id}`,
      from: AdminDiscoverItem({ adminDiscoverId: discover.id }),
      send: record => AdminManageRepository.addDiscoverItem({ record }),
    }),
  )
  return (
    <RecordForm title="Thêm chi tiết khám phá" record={record} buttons={[{ text: 'Thêm chi tiết khám phá', press: save }]}>
      {item => (
        <>
          <PlaceRow of={item} at="district" idProvince={discover.province} />
          <Section>
            <SelectAvatarImage of={item} at="image" />
          </Section>
        </>
      )}
    </RecordForm>
  )
}
