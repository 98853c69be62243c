import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { draftOf } from '~/kit/form/draft'
import { newRecord } from '~/kit/form/editors'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import type { AdminDiscover } from '~/model/admin_discover'
import { DiscoverFields } from './discover_fields'

export default function UpdateAdminDiscoverScreen({ discover }: { discover: AdminDiscover }) {
  const { record, save } = useController(route =>
    newRecord(route, draftOf(discover), { send: record => AdminManageRepository.updateDiscover({ id: record.id, record }) }),
  )
  return (
    <RecordForm title="Chỉnh sửa" buttons={[{ text: 'Cập nhật khám phá', press: save }]}>
      <DiscoverFields of={record} />
    </RecordForm>
  )
}
