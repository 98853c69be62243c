/*
 * A menu with one row for each of the three kinds of post, each leading to its own moderation
 * list.
 */
import { MenuPage } from '~/kit/menu_page/menu_page'
import { FindRoomPostAdminScreen, PostRoommateAdminScreen, PostScreen } from './screens'

/** What administrators moderate. */
export default function PostAdminScreen() {
  return (
    <MenuPage
      title="Quản lý bài đăng"
      rows={[
        ['Quản lý bài đăng', PostScreen],
        ['Quản lý bài đăng tìm phòng', FindRoomPostAdminScreen],
        ['Quản lý bài đăng tìm người ở ghép', PostRoommateAdminScreen],
      ]}
    />
  )
}
