import { runInAction } from 'mobx'
import { LumoAlert } from '~/components/alert/lumo_alert'

/** One thing at a time: a second call while the first one runs does nothing. A failure is shown. */
export async function whileLoading(owner: { isLoading: boolean }, action: () => Promise<unknown>) {
  if (owner.isLoading) return
  const set = (isLoading: boolean) =>
    runInAction(() => {
      owner.isLoading = isLoading
    })
  set(true)
  try {
    await action()
  } catch (error) {
    LumoAlert.showError((error as Error).message)
  } finally {
    set(false)
  }
}
