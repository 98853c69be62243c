/*
 * Names the screens about accounts, each behind a dynamic import, so that a module is loaded only
 * when its loader is called.
 */
import { screen } from '~/kit/navigator/navigator'

export const UsersScreen = screen(() => import('./users_screen'))
export const UserKycDetailScreen = screen(() => import('./user_kyc/user_kyc_detail_screen'))
export const ManageAdminScreen = screen(() => import('./admin_manage/manage_admin_screen'))
export const AdminDetailScreen = screen(() => import('./admin_manage/admin_detail_screen'))
export const ChooseDecentralizationScreen = screen(() => import('./admin_manage/choose_decentralization_screen'))
