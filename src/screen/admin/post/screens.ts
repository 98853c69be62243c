/*
 * Turns three post pages into navigation targets, each behind a dynamic import of its module.
 */
import { screen } from '~/kit/navigator/navigator'

export const PostScreen = screen(() => import('./post_screen'))
export const FindRoomPostAdminScreen = screen(() => import('./find_room_post_admin_screen'))
export const PostRoommateAdminScreen = screen(() => import('./post_roommate_admin_screen'))
