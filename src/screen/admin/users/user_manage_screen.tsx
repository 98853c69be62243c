/*
 * Shows a menu that leads to hosts, renters, identity checks and admins; hosts and renters share
 * UsersScreen, and only the isHost argument tells them apart.
 */
import { MenuPage } from '~/kit/menu_page/menu_page'
import { UsersKycScreen } from '~/screen/screens'
import { ManageAdminScreen, UsersScreen } from './screens'

/** The accounts of the service, by what they are. */
export default function UserManageSceen() {
  return (
    <MenuPage
      title="Quản lý người dùng"
      rows={[
        ['Quản lý chủ nhà', UsersScreen, { isHost: true }],
        ['Quản lý khách thuê', UsersScreen],
        ['Quản lý người dùng KYC', UsersKycScreen],
        ['Quản lý admin', ManageAdminScreen],
      ]}
    />
  )
}
