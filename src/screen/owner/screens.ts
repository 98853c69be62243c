/*
 * Each screen's module is imported only when its function is called.
 */
import { screen } from '~/kit/navigator/navigator'

export const AddServiceScreen = screen(() => import('./service/add_service/add_service_screen'))
export const ChooseTowerOrRoomScreen = screen(() => import('./post_management/choose_tower_or_room_screen'))
