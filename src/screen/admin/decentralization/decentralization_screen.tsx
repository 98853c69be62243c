/*
 * Lists the roles and offers to edit, delete or add one. Editing and adding push the same form,
 * with or without an id; deleting goes through a shared action that asks first.
 */
import { firstPage } from '~/data/remote/reply'
import { AdminManageRepository } from '~/data/repository/admin_manage_repository'
import { RowButton } from '~/kit/list/row_button'
import { StatusTabList } from '~/kit/list/status_tab_list'
import { Navigator } from '~/kit/navigator/navigator'
import { RecordAction } from '~/kit/record_action/record_action'
import { CardActions, CardHead, SmallButton } from '~/kit/scaffold/card_parts'
import type { Decentralization } from '~/model/decentralization'
import styles from './decentralization.module.css'
import { AddDecentralizationScreen } from './screens'

/**
 * One action serves all rows, because the role is handed in with each run.
 */
const deleteDecentralization = new RecordAction({
  // A role named "Kế toán" is asked about by that name; one whose name is null reads "phân quyền
  // này".
  askToDelete: ({ name }: Decentralization) => `Bạn có chắc muốn xoá phân quyền ${name ?? 'này'}`,
  send: ({ id }: Decentralization) => AdminManageRepository.deleteDecentralization({ id }),
  done: 'Thành công',
})

/**
 * Asks for page 1 whatever the list passes to its loader, and firstPage turns the reply into what
 * the list takes.
 */
const getRoles = () => AdminManageRepository.getAllDecentralization({ page: 1 }).then(firstPage)

/** The roles that administrators can have. */
export default function DecentralizationScreen() {
  // The edit button hands the pending push to refreshAfter together with its role, so the list can
  // tie the refresh to that row.
  return (
    <StatusTabList
      title="Quản lý phân quyền"
      load={getRoles}
      empty="Chưa có phần quyền nào"
      card={(role, { pages }) => (
        <>
          <CardHead title={`Phân quyền: ${role.name ?? ' '}`} />
          <p className={styles.about}>Mô tả: {role.description}</p>
          <CardActions>
            <SmallButton
              text="Sửa"
              onPressed={() => pages.refreshAfter(Navigator.push(AddDecentralizationScreen, { id: role.id! }), role)}
            />
            <RowButton text="Xoá" tone="danger" action={deleteDecentralization} about={role} leaves />
          </CardActions>
        </>
      )}
      add={() => Navigator.push(AddDecentralizationScreen)}
    />
  )
}
