/*
 * Wraps the import in a function, so the payment page loads on demand.
 */
import { screen } from '~/kit/navigator/navigator'

export const UserPaymentScreen = screen(() => import('./user_payment_screen'))
