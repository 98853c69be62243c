/*
 * Asks for an amount to withdraw and accepts only a number above nothing and within the wallet's
 * balance.
 */
import { LumoDialogApp } from '~/components/dialog/lumo_dialog_app'
import { numberIn } from '~/kit/text_field/thousands'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

/** What a collaborator has earned and not yet taken out. */
export const eWalletBalance = () => DataAppController.user.eWalletCollaborator?.accountBalance ?? 0

/**
 * False means no fault. With a balance of 500000, 500000 passes and 500001 is refused; 0 counts as
 * not entered properly.
 */
const faultOf = (text: string) => {
  if (!text) return 'Vui lòng nhập số tiền'
  const amount = numberIn(text)
  if (!amount) return 'Mời bạn nhập lại số tiền'
  return amount > eWalletBalance() && 'Bạn đã nhập số tiền lớn hơn số tiền trong ví'
}

/** Nothing when the dialog was left. */
export async function askForAmount(before?: number | null) {
  // A former amount loses its fraction, 150000.5 becoming 150000; null, undefined and 0 pass as
  // they are.
  const text = await LumoDialogApp.showDialogInput('Nhập số tiền muốn rút', before && Math.floor(before), faultOf)
  return text === undefined ? undefined : numberIn(text)
}
