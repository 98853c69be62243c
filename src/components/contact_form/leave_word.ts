import { LumoAlert } from '~/kit/alert/lumo_alert'
import { letGo } from '~/kit/form/draft'
import { keepWhileOpen } from '~/kit/form/keep_while_open'
import { RecordAction } from '~/kit/record_action/record_action'
import { wait } from '~/utils/wait'

interface Word {
  /** The draft is kept under this name until it is sent. */
  key: string
  draft: object
  send: () => Promise<unknown>
  thanks: string
  close: () => void
}

/** Sends the form, and closes it once the thanks have been read. It runs until then, so that no tap sends a second one. */
export function leaveWord({ key, draft, send, thanks, close }: Word) {
  keepWhileOpen(key, draft)
  return new RecordAction({
    async send() {
      await send()
      letGo(draft)
      LumoAlert.showSuccess(thanks)
      await wait(2000)
      close()
    },
  })
}
