import { makeAutoObservable, runInAction } from 'mobx'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { showDialogYesNo } from '~/kit/dialog/questions'

interface Steps<A extends unknown[], R> {
  /** Asked first; nothing happens without a "Đồng ý". A question of another kind answers with true. */
  ask?: string | ((...about: NoInfer<A>) => Promise<unknown>)
  /** What is wrong, in the order in which it is told: the first fault is shown, and nothing is sent. */
  checks?: (...about: NoInfer<A>) => (string | false | null | undefined)[]
  send: (...about: A) => Promise<R>
  /** The toast of a success. */
  done?: string
  /** What follows a success, such as closing the screen. */
  after?: (reply: NoInfer<R>, ...about: NoInfer<A>) => unknown
  /** What follows a failure, beside its toast. */
  failed?: (...about: NoInfer<A>) => unknown
}

/** One thing that a user does to a record. While it runs, another tap does nothing. */
export class RecordAction<A extends unknown[] = [], R = unknown> {
  /** From the first check to the reply: for the button's `isLoading`. */
  isRunning = false
  private isAsking = false

  constructor(private readonly steps: Steps<A, R>) {
    makeAutoObservable<this, 'steps' | 'isAsking'>(this, { steps: false, isAsking: false }, { autoBind: true })
  }

  /** Says whether it was done. */
  async run(...about: A) {
    if (this.isRunning || this.isAsking) return false
    return (await this.isAgreed(about)) && this.perform(about)
  }

  private async isAgreed(about: A) {
    const { ask } = this.steps
    if (!ask) return true
    this.isAsking = true
    try {
      return (await (typeof ask === 'string' ? showDialogYesNo(ask) : ask(...about))) === true
    } finally {
      this.isAsking = false
    }
  }

  private async perform(about: A) {
    const { checks, send, done, after, failed } = this.steps
    const fault = checks?.(...about).find(Boolean)
    if (fault) {
      LumoAlert.showError(fault)
      return false
    }
    this.isRunning = true
    try {
      const reply = await send(...about)
      if (done) LumoAlert.showSuccess(done)
      after?.(reply, ...about)
      return true
    } catch (error) {
      LumoAlert.showError((error as Error).message)
      failed?.(...about)
      return false
    } finally {
      runInAction(() => {
        this.isRunning = false
      })
    }
  }
}
