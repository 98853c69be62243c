import { copyText } from '~/platform/clipboard'
import { LumoAlert } from './lumo_alert'

/** Call it right from a tap. */
export const copyAndTell = (text: string | null, done = 'Sao chép thành công') =>
  copyText(text ?? '').then(
    () => LumoAlert.showSuccess(done),
    (error: Error) => LumoAlert.showError(error.message),
  )
