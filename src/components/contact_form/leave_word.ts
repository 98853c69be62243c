import { LumoAlert } from '~/kit/alert/lumo_alert'
import { RecordAction } from '~/kit/record_action/record_action'
import { wait } from '~/utils/wait'

/** Sends the form, and closes it once the thanks have been read. It runs until then, so that no tap sends a second one. */
export const leaveWord = (send: () => Promise<unknown>, thanks: string, close: () => void) =>
  new RecordAction({
    async send() {
      await send()
      LumoAlert.showSuccess(thanks)
      await wait(2000)
      close()
    },
  })
