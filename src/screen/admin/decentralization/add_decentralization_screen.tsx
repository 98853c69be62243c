import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { draftOf } from '~/kit/form/draft'
import { newRecord } from '~/kit/form/editors'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { Decentralization } from '~/model/decentralization'
import { RoleFields } from './role_fields'

export default function AddDecentralizationScreen() {
  const { record, save } = useController(route =>
    newRecord(route, draftOf(Decentralization()), { send: record => AdminManageRepository.addDecentralization({ record }) }),
  )
  return (
    <RecordForm title="Thêm phân quyền" buttons={[{ text: 'Thêm phân quyền', press: save }]}>
      <RoleFields role={record} isNew />
    </RecordForm>
  )
}
