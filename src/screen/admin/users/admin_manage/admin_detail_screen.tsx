/*
 * Shows one account with its role and its administrator switch. The switch changes the loaded
 * record, whereas the picked role is kept in the controller, and each has a button that saves it.
 */
import { observer } from 'mobx-react-lite'
import { MdBadge } from 'react-icons/md'
import { ProfileLines } from '~/components/person/profile_lines'
import { SwitchField } from '~/kit/form/switch_field'
import { useController } from '~/kit/navigator/navigator_view'
import { RecordPage } from '~/kit/record_page/record_page'
import { Row } from '~/kit/scaffold/row'
import { Part } from '~/kit/text_field/told'
import { AdminDetailController } from './admin_detail_controller'

/** Whether an account is an administrator, and what it may do. */
export default observer(function AdminDetailScreen({ userId }: { userId: number }) {
  const controller = useController(route => new AdminDetailController(route, userId))
  // These are read during the observed render, so a new pick redraws the row. chooseRole may be
  // taken out of the controller because it is bound there.
  const { adminUser, decentralizationChoose, decentralizationAdmin, updateUser, chooseRole } = controller
  const role = decentralizationChoose?.name ?? 'Chọn phân quyền'
  // Only ProfileLines gets a copy, with kycStatus blanked; the switch needs the record itself, as
  // a change to the copy would not reach it.
  return (
    <RecordPage
      title="Thông tin chi tiết"
      record={adminUser}
      buttons={[
        { text: 'Cập nhật phân quyền', press: decentralizationAdmin, leads: true },
        { text: 'Cập nhật admin', press: updateUser, leads: true },
      ]}
    >
      {user => (
        <ProfileLines user={{ ...user, kycStatus: null }} canCopy>
          <Part at="systemPermission">
            <Row icon={<MdBadge />} title={role} onPressed={chooseRole} />
          </Part>
          <SwitchField title="Cài đặt tài khoản này là admin" of={user} at="isAdmin" />
        </ProfileLines>
      )}
    </RecordPage>
  )
})
