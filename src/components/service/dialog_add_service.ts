import { dialog, Navigator } from '~/kit/navigator/navigator'

const ServiceInputDialog = dialog(() => import('./service_input_dialog'))
const FurnitureInputDialog = dialog(() => import('./furniture_input_dialog'))

/** Small questions of the forms for rooms, contracts and bills. Each answers once its dialog is closed; with nothing when it was left. */
export const DialogAddService = {
  /** An extra fee of a bill. */
  showDialogServiceInput: () => Navigator.push(ServiceInputDialog),
  /** A piece of furniture, new or (`isFix`) as it is now. */
  showDialogFurnitureInput: (now: { isFix?: boolean; nameService?: string | null; quantity?: number | null } = {}) =>
    Navigator.push(FurnitureInputDialog, now),
}
