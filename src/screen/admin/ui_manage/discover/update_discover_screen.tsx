import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { draftOf } from '~/kit/form/draft'
import { editor } from '~/kit/form/editor'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import type { AdminDiscover } from '~/model/admin_discover'
import { DiscoverFields } from './discover_fields'

export default function UpdateAdminDiscoverScreen({ discover }: { discover: AdminDiscover }) {
  const { record, save } = useController(route =>
    editor(route, {
      key: `AREA_FORM ${discover.id}`,
      from: draftOf(discover),
      send: record => AdminManageRepository.updateDiscover({ id: record.id, record }),
    }),
  )
  return (
    <RecordForm title="Chỉnh sửa" record={record} buttons={[{ text: 'Cập nhật khám phá', press: save }]}>
      {area => <DiscoverFields of={area} />}
    </RecordForm>
  )
}
