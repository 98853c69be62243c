/*
 * Gives the screens of this section the names by which they push one another. Each wraps a dynamic
 * import, so a module is loaded when its loader runs, and screens that lead to each other need no
 * static import of each other's modules.
 */
import { screen } from '~/kit/navigator/navigator'

export const BannerManageScreen = screen(() => import('./banners/banner_manage_screen'))
export const AddBannerScreen = screen(() => import('./banners/add_banner_screen'))

export const DiscoverManageScreen = screen(() => import('./discover/discover_manage_screen'))
export const AddDiscoverScreen = screen(() => import('./discover/add_discover_screen'))
export const UpdateAdminDiscoverScreen = screen(() => import('./discover/update_discover_screen'))
export const DiscoverItemScreen = screen(() => import('./discover/discover_item_screen'))
export const AddDiscoverItemScreen = screen(() => import('./discover/add_discover_item_screen'))
export const UpdateDiscoverItemScreen = screen(() => import('./discover/update_discover_item_screen'))

export const IntroManageScreen = screen(() => import('./intro/intro_manage_screen'))
