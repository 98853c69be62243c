/*
 * Gathers the screens about a host's managers as values that can be pushed. Each module is reached
 * through a dynamic import, so naming a screen here doesn't load it.
 */
import { screen } from '~/kit/navigator/navigator'

export const TowerManagerDetailScreen = screen(() => import('./tower_manager_detail/tower_manager_detail_screen'))
export const MotelManageScreen = screen(() => import('./tower_manager_detail/motel_manage_screen'))
export const AddMotelManagerScreen = screen(() => import('./add_motel_manager/add_motel_manager_screen'))
export const ChooseTowerManagerScreen = screen(() => import('./add_motel_manager/choose_tower_manager_screen'))
export const ChooseRoomManageScreen = screen(() => import('./add_motel_manager/choose_room_manage_screen'))
