/*
 * Names the wallet's pages for navigation. Each sits behind a dynamic import, so its code loads on
 * demand, and pages can lead to one another through this module without importing each other
 * directly.
 */
import { screen } from '~/kit/navigator/navigator'

export const DepositEntryPage = screen(() => import('./deposit/deposit_entry_page'))
export const DepositProcessingPage = screen(() => import('./deposit/deposit_processing_page'))

export const WithdrawEntryPage = screen(() => import('./withdraw/withdraw_entry_page'))
export const WithdrawOTPEntryPage = screen(() => import('./withdraw/withdraw_otp_entry_page'))
export const WithdrawSuccessPage = screen(() => import('./withdraw/withdraw_success_page'))

export const ChooseBankPage = screen(() => import('./banks/choose_bank_page'))
export const AddBankAccountPage = screen(() => import('./banks/add_bank_account_page'))
export const AddBankScreen = screen(() => import('./banks/add_bank_screen'))
