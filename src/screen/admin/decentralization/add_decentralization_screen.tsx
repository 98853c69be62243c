/*
 * Serves as one form for two cases: with an id it loads a role and updates it, without one it
 * starts from a blank role and adds it.
 */
import { done } from '~/data/remote/done'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { editor } from '~/kit/form/editor'
import { RecordForm } from '~/kit/form/record_form'
import { useController } from '~/kit/navigator/navigator_view'
import { Decentralization } from '~/model/decentralization'
import { RoleFields } from './role_fields'

/** A new role, or the one of this id. */
export default function AddDecentralizationScreen({ id }: { id?: number }) {
  // The key holds the id, so "ROLE_FORM 7" and "ROLE_FORM undefined" for a new role stay apart.
  const { record, save } = useController(route =>
    editor(route, {
      key: `ROLE_FORM ${id}`,
      from: id ? () => AdminManageRepository.getDecentralization({ id }) : Decentralization(),
      // The two calls resolve to different types, which Promise<unknown> brings together.
      send: (record): Promise<unknown> =>
        id
          ? done(AdminManageRepository.updateDecentralization({ id, record }))
          : AdminManageRepository.addDecentralization({ record }),
    }),
  )
  return (
    <RecordForm
      title={id ? 'Sửa phân quyền' : 'Thêm phân quyền'}
      record={record}
      buttons={[{ text: id ? 'Cập nhật phân quyền' : 'Thêm phân quyền', press: save }]}
    >
      {role => <RoleFields role={role} isNew={!id} />}
    </RecordForm>
  )
}
