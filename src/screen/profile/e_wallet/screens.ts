import { screen } from '~/kit/navigator/navigator'

export const WithdrawalHistoriesScreen = screen(() => import('./withdrawal_histories_screen'))
export const UserWithdrawalDetailScreen = screen(() => import('./user_withdrawal_detail_screen'))
