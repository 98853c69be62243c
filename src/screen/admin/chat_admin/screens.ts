/*
 * Names both screens by dynamic import, which avoids a static import cycle.
 */
import { screen } from '~/kit/navigator/navigator'

export const ChatListAdminScreen = screen(() => import('./chat_list_admin_screen'))
export const ChatDetailAdminScreen = screen(() => import('./chat_detail_admin_screen'))
