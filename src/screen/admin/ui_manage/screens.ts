import { screen } from '~/kit/navigator/navigator'

export const BannerManageScreen = screen(() => import('./banners/banner_manage_screen'))
export const AddBannerScreen = screen(() => import('./banners/add_banner_screen'))
export const UpdateBannerScreen = screen(() => import('./banners/update_banner_screen'))
