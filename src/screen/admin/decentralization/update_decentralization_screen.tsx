/*
 * Loads the role of a given id into the shared role fields and sends it back under that id.
 */
import { done } from '~/data/remote/done'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { storedRecord } from '~/kit/form/editors'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { RoleFields } from './role_fields'

export default function UpdateDecentralizationScreen({ id }: { id: number }) {
  // The id comes from the route's arguments for both calls, so what is edited in the record can't
  // redirect the update to another role.
  const { record, save } = useController(route =>
    storedRecord(route, {
      get: () => AdminManageRepository.getDecentralization({ id }),
      send: record => done(AdminManageRepository.updateDecentralization({ id, record })),
    }),
  )
  // Without isNew, the fields take the order and labels of the edit form.
  return (
    <RecordForm title="Sửa phân quyền" record={record} buttons={[{ text: 'Cập nhật phân quyền', press: save }]}>
      {role => <RoleFields role={role} />}
    </RecordForm>
  )
}
