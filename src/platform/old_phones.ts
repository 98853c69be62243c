/**
 * What Chrome 90 and iOS 15 lack, here for every file and library: it runs before all others.
 * Syntax and styles are brought down by the build.
 */
function add(owner: object, missing: Record<string, unknown>) {
  // What the browser has itself stays. `defineProperty` leaves the new names out of enumeration,
  // so a `for...in` over a list does not meet them.
  for (const [name, value] of Object.entries(missing))
    if (!(name in owner)) Object.defineProperty(owner, name, { value, configurable: true, writable: true })
}

type Test = (item: unknown, at: number, list: unknown[]) => unknown
function at(this: ArrayLike<unknown>, place: number) {
  // NaN counts as 0. In a list of three, -1 reads index 2, while -4 ends at index -1, which is
  // undefined.
  const from = Math.trunc(place) || 0
  return this[from + (from < 0 ? this.length : 0)]
}
add(Array.prototype, {
  at,
  findLastIndex(this: unknown[], test: Test) {
    let at = this.length - 1
    while (at >= 0 && !test(this[at], at, this)) at--
    return at
  },
  findLast(this: unknown[], test: Test) {
    // With no match, or an empty list, the index is -1, and so the result is undefined.
    return this[this.findLastIndex(test)]
  },
  toReversed(this: unknown[]) {
    return this.slice().reverse()
  },
  toSorted(this: unknown[], compare?: (one: unknown, other: unknown) => number) {
    return this.slice().sort(compare)
  },
  toSpliced(this: unknown[], ...change: [number, number, ...unknown[]]) {
    const list = this.slice()
    // `splice` returns what it took out, so the changed copy has to be returned by itself.
    list.splice(...change)
    return list
  },
  with(this: unknown[], place: number, item: unknown) {
    const list = this.slice()
    list[place + (place < 0 ? list.length : 0)] = item
    return list
  },
})
// All typed arrays inherit from the prototype of Uint8Array's parent, so one entry serves them
// all.
for (const type of [String, Object.getPrototypeOf(Uint8Array)]) add(type.prototype, { at })
add(Object, { hasOwn: (owner: object, name: PropertyKey) => !!Object.getOwnPropertyDescriptor(owner, name) })

add(globalThis, {
  reportError(error: unknown) {
    // Thrown from a timer, the error reaches the global handler as an uncaught one, and the caller
    // carries on.
    setTimeout(() => {
      throw error
    })
  },
})

add(Crypto.prototype, {
  randomUUID() {
    const digits = Array.from(crypto.getRandomValues(new Uint8Array(16)), byte => byte.toString(16).padStart(2, '0')).join('')
    // Of the 32 digits, the 13th and the 17th give way to 4 and a, the marks of version and
    // variant; the groups become 8-4-4-4-12.
    return digits.replace(/^(.{8})(.{4}).(.{3}).(.{3})/, '$1-$2-4$3-a$4-')
  },
})

if (!('reason' in AbortSignal.prototype)) {
  const { abort } = AbortController.prototype
  AbortController.prototype.abort = function (reason) {
    // Set before the real abort, whose listeners may already read it. A second abort keeps the
    // first reason.
    if (!this.signal.aborted) Object.assign(this.signal, { reason })
    abort.call(this)
  }
}
add(AbortSignal, {
  timeout(wait: number) {
    const controller = new AbortController()
    setTimeout(() => controller.abort(new DOMException('', 'TimeoutError')), wait)
    return controller.signal
  },
})
