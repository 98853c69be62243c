import { makeAutoObservable, observable, runInAction } from 'mobx'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { askToDelete, showDialogYesNo } from '~/kit/dialog/questions'
import { keyOf } from '~/kit/list/key_of'
import { Navigator, type Route } from '~/kit/navigator/navigator'
import { type Fault, isRefused, markFaults } from '~/kit/text_field/faults'
import { wait } from '~/utils/wait'

type Question<A extends unknown[]> = string | ((...about: NoInfer<A>) => string | Promise<unknown>)

interface Steps<A extends unknown[], R> {
  /** Where an earlier try is still open, that is settled before anything else is looked at; fails where nothing is to follow. */
  settle?: (...about: NoInfer<A>) => Promise<void>
  /** Asked first; nothing happens without a "Đồng ý". A dialog of another kind answers with true. */
  ask?: Question<A>
  /** The same before a deletion. */
  askToDelete?: Question<A>
  /** What is wrong, in the order in which it is told; then nothing is sent. */
  checks?: (...about: NoInfer<A>) => readonly Fault[]
  /** Where the record no longer stands as it was shown, that is shown first, and nothing is sent. Every deletion is one. */
  isDecision?: boolean
  /** Nothing that could hold the success up: that belongs to `after`, for which nobody waits. */
  send: (...about: A) => Promise<R>
  /** The toast of a success. */
  done?: string
  /** What follows a success, such as closing the screen. */
  after?: (reply: NoInfer<R>, ...about: A) => unknown
  /** What follows a failure, beside its toast; the record of the page loads again by itself. */
  failed?: (error: Error, ...about: A) => unknown
}

/** Thrown before anything is sent: the page shows something else by now than what its user has agreed to. */
export class Changed extends Error {
  override message = 'Đã có thay đổi, mời bạn xem lại'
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

  /** Where the press was refused for something else, the fields still tell all that is wrong. */
  mark(...about: A) {
    const { checks } = this.steps
    if (checks) markFaults(() => checks(...about))
  }

  private async isAgreed(about: A) {
    const { settle, askToDelete: deletion, ask = deletion } = this.steps
    try {
      await settle?.(...about)
    } catch (error) {
      const { name, message } = error as Error
      if (name !== 'AbortError') LumoAlert.showError(message)
      return false
    }
    const question = typeof ask === 'function' ? ask(...about) : ask
    if (question === undefined) return true
    if (typeof question !== 'string') return (await question) === true
    return (await (deletion ? askToDelete(question) : showDialogYesNo(question))) === true
  }

  private async perform(record: unknown, about: A) {
    const isDeletion = !!this.steps.askToDelete
    const { checks, isDecision = isDeletion, send, done, after, failed } = this.steps
    if (checks && isRefused(() => checks(...about))) return
    const { page } = Navigator
    this.running.add(record)
    let isSent = false
    try {
      if (isDecision && (await page?.renew(about[0], isDeletion))) throw new Changed()
      isSent = true
      const reply = await send(...about)
      if (done) LumoAlert.showSuccess(done)
      follow(() => after?.(reply, ...about))
      return true
    } catch (error) {
      const { name, message } = error as Error
      if (name === 'AbortError') return // asked on the way, its user has thought better of it
      if (error instanceof Changed) return lookAgain(message)
      if (!isSent) return LumoAlert.showError(message)
      const news = page && seemsDone(page, about[0], isDeletion).catch(() => false)
      const isLost = name === 'NetworkError'
      if (isLost && (await Promise.race([news, wait(3000)]))) lookAgain('Có thể đã xong rồi, mời bạn xem lại')
      else LumoAlert.showError(message)
      follow(() => failed?.(error as Error, ...about))
      return false
    } finally {
      runInAction(() => this.running.delete(record))
    }
  }
}

/** As long as that can be read, another tap at the same place is not meant for what the button says by now. */
function lookAgain(text: string) {
  LumoAlert.showError(text)
  Navigator.changed(2600)
}

/** After a failure the page shows what stands there now: that may be what its user wanted. */
async function seemsDone(page: Route, row: unknown, isDeletion: boolean) {
  const hadTyped = page.record?.hasTyped
  const isOther = await page.renew(row, isDeletion)
  return isDeletion ? isOther : !page.record?.hasTyped && (hadTyped || isOther)
}

/** What was done stays done, whatever becomes of what follows. */
async function follow(step: () => unknown) {
  try {
    await step()
  } catch (error) {
    reportError(error)
  }
}
