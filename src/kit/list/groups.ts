import { useRef } from 'react'

const size = 20 // even, so that two columns come out

/**
 * Rows in groups, whose drawing a browser can skip while they are out of view; row by row that would cost more than it
 * saves. A group that has not changed keeps its array: React passes over it. `fresh` counts the rows that have come in
 * before the first one since: the groups after them stay as they are.
 */
export function useGroups<T>(rows: readonly T[], fresh = 0) {
  const last = useRef(new Map<number, T[]>())
  const groups = new Map<number, T[]>()
  const first = -Math.ceil(fresh / size)
  for (let at = first; fresh + at * size < rows.length; at++) {
    const start = fresh + at * size
    const items = rows.slice(Math.max(start, 0), start + size)
    const before = last.current.get(at)
    groups.set(at, before?.length === items.length && before.every((row, i) => row === items[i]) ? before : items)
  }
  last.current = groups
  return [...groups].map(([at, items]) => ({ at, items }))
}
