/*
 * A menu in which each row pairs a caption with the screen it leads to.
 */
import { MenuPage } from '~/kit/menu_page/menu_page'
import { BannerManageScreen, DiscoverManageScreen, IntroManageScreen } from './screens'

/** What the home page shows. */
export default function UIManage() {
  return (
    <MenuPage
      title="Quản lý giao diện"
      rows={[
        ['Quản lý banner', BannerManageScreen],
        ['Quản lý khám phá', DiscoverManageScreen],
        ['Quản lý intro', IntroManageScreen],
      ]}
    />
  )
}
