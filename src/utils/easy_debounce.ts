const pending = new Map<string, ReturnType<typeof setTimeout>>()

export const EasyDebounce = {
  /** Runs the last `action` of a burst of calls with one tag, `duration` milliseconds after it. The whole app shares the tags. */
  debounce(tag: string, duration: number, action: () => void) {
    clearTimeout(pending.get(tag))
    const run = () => {
      pending.delete(tag)
      action()
    }
    if (duration === 0) run()
    else pending.set(tag, setTimeout(run, duration))
  },
}
