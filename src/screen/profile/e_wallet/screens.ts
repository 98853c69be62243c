/*
 * Makes the withdrawal detail page available to Navigator through a dynamic import.
 */
import { screen } from '~/kit/navigator/navigator'

export const UserWithdrawalDetailScreen = screen(() => import('./user_withdrawal_detail_screen'))
