/*
 * Edits the content and picture of one area, which is looked up by id in the list of all areas.
 */
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { editor } from '~/kit/form/editor'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { DiscoverFields } from './discover_fields'

/** No request gives one area by itself. */
const getArea = async (id: number) => {
  const { data } = await AdminManageRepository.getAllAdminDiscover()
  // Gives null as data both when no area has the id and when the answer held no list. The object
  // has the shape of a repository answer, which editor gets on the other screens.
  return { data: data?.find(area => area.id === id) ?? null }
}

export default function UpdateAdminDiscoverScreen({ id }: { id: number }) {
  const { record, save } = useController(route =>
    editor(route, {
      key: `AREA_FORM ${id}`,
      from: () => getArea(id),
      send: record => AdminManageRepository.updateDiscover({ id, record }),
    }),
  )
  return (
    <RecordForm title="Chỉnh sửa" record={record} buttons={[{ text: 'Cập nhật khám phá', press: save }]}>
      {area => <DiscoverFields of={area} />}
    </RecordForm>
  )
}
