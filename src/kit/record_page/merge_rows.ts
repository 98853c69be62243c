import { compareStructural } from 'mobx'
import { keyOf } from '~/kit/list/key_of'

/**
 * Merges a list that two people have changed since `before`, such as the readings of a bill or the renters of a contract: what
 * was changed in only one of them counts; where both changed a row, `here` wins, but for the lists in it, which are merged, too. Rows are matched by their id, or by their place
 * where they have none; where such rows were added, removed or moved, `here` wins as a whole.
 */
export function mergeRows<T>(before: T, here: T, there: T): T {
  // Whatever else is known of another one that was chosen here, such as a room, it is the same one there.
  if (keyOf(here) != null && keyOf(here) !== keyOf(before) && keyOf(here) === keyOf(there)) return there
  if (!Array.isArray(before) || !Array.isArray(here) || !Array.isArray(there)) return here
  const hasIds = [...before, ...there].every(row => keyOf(row) != null)
  return (hasIds ? mergeById : mergeByPlace)(before, here, there) as T
}

type Merge = (before: unknown[], here: unknown[], there: unknown[]) => unknown[]

/** One that was added here, and has come back with an id and what else it lacked. */
const isStored = (stored: unknown, row: unknown) =>
  Object.entries(row as object).every(
    ([name, value]) => value == null || value === '' || compareStructural(value, (stored as Record<string, unknown>)[name]),
  )

const mergeById: Merge = (before, here, there) => {
  const sameIn = (rows: unknown[], row: unknown) => rows.find(other => keyOf(other) === keyOf(row))
  const added = there.filter(row => !sameIn(before, row))
  const kept = here.flatMap(row => {
    const own = keyOf(row) == null ? added.findIndex(other => isStored(other, row)) : -1
    if (own >= 0) return added.splice(own, 1)
    const [old, now] = [sameIn(before, row), sameIn(there, row)]
    if (compareStructural(row, old)) return compareStructural(now, old) ? row : (now ?? [])
    return old && now ? withLists(old, row, now) : row
  })
  return [...kept, ...added]
}

/** Such as the rooms of a building that a manager is given. */
function withLists(before: any, here: any, there: any) {
  const lists = Object.entries(here).filter(([, value]) => Array.isArray(value))
  return { ...here, ...Object.fromEntries(lists.map(([name, list]) => [name, mergeRows(before[name], list, there[name])])) }
}

const mergeByPlace: Merge = (before, here, there) => {
  const isChanged = (row: unknown, at: number) => !compareStructural(row, before[at])
  const hasMoved = (row: unknown, at: number) => isChanged(row, at) && before.some(old => compareStructural(old, row))
  for (const rows of [here, there]) if (rows.length !== before.length || rows.some(hasMoved)) return here
  return here.map((row, at) => (isChanged(there[at], at) && !isChanged(row, at) ? there[at] : row))
}
