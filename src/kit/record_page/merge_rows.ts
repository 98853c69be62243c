import { compareStructural } from 'mobx'

/**
 * Two people have changed the same list, such as the readings of a bill. Beside its own changes, `here` gets the rows that were
 * changed only `there`; where rows have come, gone or moved, it stays as it is.
 */
export function mergeRows<T>(before: T, here: T, there: T): T {
  if (!Array.isArray(before) || !Array.isArray(here) || !Array.isArray(there)) return here
  const isChanged = (row: unknown, at: number) => !compareStructural(row, before[at])
  const hasMoved = (row: unknown, at: number) => isChanged(row, at) && before.some(old => compareStructural(old, row))
  for (const rows of [here, there]) if (rows.length !== before.length || rows.some(hasMoved)) return here
  return here.map((row, at) => (isChanged(there[at], at) && !isChanged(row, at) ? there[at] : row)) as T
}
