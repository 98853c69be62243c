import { Lifetime } from './lifetime'

/** Of a burst of calls runs only the last one, once they pause. It belongs to one field, and with that to its page. */
export class EasyDebounce {
  private timer?: ReturnType<typeof setTimeout>
  private waiting?: () => void

  /** What still waits when the page is left is forgotten; a `write` is sent at once. */
  constructor(kind: 'search' | 'write' = 'search') {
    Lifetime.current.onEnd(() => (kind === 'write' ? this.flush() : this.cancel()))
  }

  /** `duration` in milliseconds; 0 runs at once. */
  debounce(duration: number, action: () => void) {
    this.cancel()
    this.waiting = action
    if (duration === 0) this.flush()
    else this.timer = setTimeout(() => this.flush(), duration)
  }
  cancel() {
    clearTimeout(this.timer)
    this.waiting = undefined
  }
  /** Waits no longer. */
  flush() {
    const { waiting } = this
    this.cancel()
    waiting?.()
  }
}
