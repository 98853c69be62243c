/**
 * How long things last that were begun for a page: until it is left, whatever covers it in between. Loads, searches and
 * timers end then; what a user has changed is still sent, and a failure of that is told wherever the user is by now.
 */
export class Lifetime {
  private static making: Lifetime | undefined
  /** That of the page whose controller is being made (`useController`). What is made elsewhere lasts for the whole run. */
  static get current() {
    return Lifetime.making ?? new Lifetime()
  }

  private readonly ending = new AbortController()
  /** For listeners and requests that take one. */
  readonly signal = this.ending.signal

  /** Its page was not left by itself, but went with all others, as when a session ends. */
  isReplaced = false

  /** Put to whoever goes back, where there is something to ask: without a yes the page stays. */
  question?: () => Promise<unknown> | undefined

  get isOver() {
    return this.signal.aborted
  }
  end() {
    this.ending.abort()
  }
  onEnd(run: () => void) {
    this.signal.addEventListener('abort', run, { once: true })
  }

  /** Passes on what a load or a timer brings, but only in time: later neither its reply nor its failure arrives. */
  within<T>(load: Promise<T>) {
    return new Promise<T>((resolve, reject) =>
      load.then(
        reply => this.isOver || resolve(reply),
        error => this.isOver || reject(error),
      ),
    )
  }
  /** Everything that is made meanwhile finds this as the current one. */
  make<T>(make: () => T) {
    const outer = Lifetime.making
    Lifetime.making = this
    try {
      return make()
    } finally {
      Lifetime.making = outer
    }
  }
}
