/*
 * Shows a menu with two rows, leading to the help categories and the help posts.
 */
import { MenuPage } from '~/kit/menu_page/menu_page'
import { CategoryScreen, HelpPostScreen } from './screens'

/** What users read when they need help. */
export default function SupportScreen() {
  return (
    <MenuPage
      title="Hỗ trợ"
      rows={[
        ['Quản lý danh mục bài đăng hỗ trợ', CategoryScreen],
        ['Quản lý bài đăng hỗ trợ', HelpPostScreen],
      ]}
    />
  )
}
