import { LumoDialogApp } from '~/components/dialog/lumo_dialog_app'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { numberIn } from '~/kit/text_field/thousands'
import { DataAppController } from '~/session/data_app_controller/data_app_controller'

/** What a collaborator has earned and not yet taken out. */
export const eWalletBalance = () => DataAppController.user.eWalletCollaborator?.accountBalance ?? 0

/** Nothing when the dialog was left, or without an amount. */
export async function askForAmount(before?: number | null) {
  const text = await LumoDialogApp.showDialogInput('Nhập số tiền muốn rút', before && Math.floor(before))
  if (text === '') LumoAlert.showError('Vui lòng nhập số tiền')
  return text ? numberIn(text) : undefined
}

export const faultsOfAmount = (amount: number | null) => [
  !amount && 'Mời bạn nhập lại số tiền',
  amount! > eWalletBalance() && 'Bạn đã nhập số tiền lớn hơn số tiền trong ví',
]
