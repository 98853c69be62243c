import { makeAutoObservable, observable, runInAction } from 'mobx'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { showDialogYesNo } from '~/kit/dialog/questions'
import { keyOf } from '~/kit/list/key_of'
import { showPart } from '~/kit/text_field/show_part'

/** What is wrong; with `at`, the field of the record that it is about comes into view. */
export type Fault = string | false | null | undefined | readonly [text: string, at: string]

interface Steps<A extends unknown[], R> {
  /** Asked first; nothing happens without a "Đồng ý". A dialog of another kind answers with true. */
  ask?: string | ((...about: NoInfer<A>) => string | Promise<unknown>)
  /** What is wrong, in the order in which it is told: the first fault is shown, and nothing is sent. */
  checks?: (...about: NoInfer<A>) => Fault[]
  send: (...about: A) => Promise<R>
  /** The toast of a success. */
  done?: string
  /** What follows a success, such as closing the screen. */
  after?: (reply: NoInfer<R>, ...about: A) => unknown
  /** What follows a failure, beside its toast. */
  failed?: (...about: NoInfer<A>) => unknown
}

/** One thing that a user does to a record. While it runs, another tap for the same record does nothing. */
export class RecordAction<A extends unknown[] = [], R = unknown> {
  /** The records that it is busy with, from the first check to the reply. */
  private readonly running = observable.set<unknown>()
  private readonly asking = new Set<unknown>()

  constructor(private readonly steps: Steps<A, R>) {
    makeAutoObservable<this, 'steps' | 'asking' | 'running'>(
      this,
      { steps: false, asking: false, running: false },
      { autoBind: true },
    )
  }

  /** For a button's `isLoading`. */
  get isRunning() {
    return this.running.size > 0
  }
  /** The same for the button of one row. */
  isRunningFor(...about: A) {
    return this.running.has(keyOf(about[0]) ?? about[0])
  }

  /** Says whether it was done; nothing where it was never sent. */
  async run(...about: A) {
    const record = keyOf(about[0]) ?? about[0]
    if (this.running.has(record) || this.asking.has(record)) return
    this.asking.add(record)
    const isAgreed = await this.isAgreed(about).finally(() => this.asking.delete(record))
    if (isAgreed) return this.perform(record, about)
  }

  private async isAgreed(about: A) {
    const { ask } = this.steps
    const question = typeof ask === 'function' ? ask(...about) : ask
    return question === undefined || (await (typeof question === 'string' ? showDialogYesNo(question) : question)) === true
  }

  private async perform(record: unknown, about: A) {
    const { checks, send, done, after, failed } = this.steps
    const fault = checks?.(...about).find(Boolean)
    if (fault) {
      const [text, at] = typeof fault === 'string' ? [fault] : fault
      LumoAlert.showError(text)
      if (at) showPart(at)
      return
    }
    this.running.add(record)
    try {
      const reply = await send(...about)
      if (done) LumoAlert.showSuccess(done)
      follow(() => after?.(reply, ...about))
      return true
    } catch (error) {
      LumoAlert.showError((error as Error).message)
      follow(() => failed?.(...about))
      return false
    } finally {
      runInAction(() => this.running.delete(record))
    }
  }
}

/** What was done stays done, whatever becomes of what follows. */
async function follow(step: () => unknown) {
  try {
    await step()
  } catch (error) {
    reportError(error)
  }
}
