/** Takes away from a page what Chrome 90 or iOS 15 lack. It runs there, and so knows nothing outside itself. */
export function growOld() {
  // Each owner with the names to take from it, parted by spaces. The prototype above Uint8Array's
  // is shared by all typed arrays, and the one two steps above an array's iterator holds the
  // iterator helpers. All owners are looked up here, before the first deletion.
  const lacks = new Map<object, string>([
    [Array.prototype, 'at findLast findLastIndex toReversed toSorted toSpliced with'],
    [String.prototype, 'at isWellFormed toWellFormed'],
    [Object.getPrototypeOf(Uint8Array.prototype), 'at findLast findLastIndex toReversed toSorted with'],
    [Object.getPrototypeOf(Object.getPrototypeOf([].values())), 'map filter find some every reduce forEach toArray'],
    [Set.prototype, 'union intersection difference isSubsetOf'],
    [Map.prototype, 'getOrInsert getOrInsertComputed'],
    [Object, 'hasOwn groupBy'],
    [Map, 'groupBy'],
    [Promise, 'try withResolvers'],
    [URL, 'canParse parse'],
    [AbortSignal, 'any timeout'],
    [AbortSignal.prototype, 'reason throwIfAborted'],
    [Crypto.prototype, 'randomUUID'],
    [Element.prototype, 'role'],
    [
      window,
      'reportError structuredClone requestIdleCallback BroadcastChannel Iterator OffscreenCanvas ImageCapture VideoEncoder VideoDecoder AudioEncoder AudioDecoder',
    ],
  ])
  // Deleting a name the browser does not have does nothing, so the list may run ahead of it.
  for (const [owner, names] of lacks) for (const name of names.split(' ')) delete owner[name as keyof typeof owner]
  // A pattern may be a string or a RegExp, hence source first. '(?<=a)b' is refused, while a named
  // group such as '(?<year>x)' passes.
  window.RegExp = new Proxy(RegExp, {
    construct(type, [pattern, flags]) {
      if (/\(\?<[=!]/.test(pattern.source ?? pattern)) throw new SyntaxError('Invalid regular expression: it looks behind')
      return new type(pattern, flags)
    },
  })
}
