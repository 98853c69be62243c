import { dialog, screen } from '~/kit/navigator/navigator'

export const ContractPaymentScreen = screen(() => import('./contract_payment_screen'))
export const ChangeRequestDialog = dialog(() => import('./change_request_dialog'))
