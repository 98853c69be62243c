/*
 * Makes the deposit payment page something Navigator can push, importing it dynamically.
 */
import { screen } from '~/kit/navigator/navigator'

export const ContractPaymentScreen = screen(() => import('./contract_payment_screen'))
