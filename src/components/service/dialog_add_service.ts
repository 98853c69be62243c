import { Navigator } from '~/kit/navigator/navigator'
import { FurnitureInputDialog, ServiceInputDialog } from '~/screen/screens'

/** Small questions of the forms for rooms, contracts and bills. Each answers once its dialog is closed; with nothing when it was left. */
export const DialogAddService = {
  /** An extra fee of a bill. */
  showDialogServiceInput: () => Navigator.push(ServiceInputDialog),
  /** A piece of furniture, new or (`isFix`) as it is now. */
  showDialogFurnitureInput: (now: { isFix?: boolean; nameService?: string | null; quantity?: number | null } = {}) =>
    Navigator.push(FurnitureInputDialog, now),
}
