/*
 * Each screen's code is imported only when its loader runs, not along with this module.
 */
import { screen } from '~/kit/navigator/navigator'

export const ConfirmScreen = screen(() => import('./checkout/confirm_screen'))
export const ConfirmImmediateScreen = screen(() => import('./checkout/confirm_immediate_screen'))
export const ChooseInfoOrderScreen = screen(() => import('./checkout/choose_info_order_screen'))
