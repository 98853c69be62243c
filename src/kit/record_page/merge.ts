import { compareStructural } from 'mobx'
import { keyOf } from '~/kit/list/key_of'

/**
 * Brings together what two people have changed since `before`: what only one of them has changed counts as he left it, and
 * where both have changed the same, `here` wins. That holds for each row of a list, such as the readings of a bill or the
 * renters of a contract, and for each field of a row.
 */
export function merge<T>(before: T, here: T, there: T): T {
  if (compareStructural(there, before)) return here
  if (compareStructural(here, before)) return there
  if (Array.isArray(here) && Array.isArray(there)) return mergeRows((before ?? []) as unknown[], here, there) as T
  // Whatever else is known of a room that was chosen here, it is the same one there.
  if (isChosen(before, here)) return keyOf(here) === keyOf(there) ? there : here
  // Another one was chosen there: the fields of two rooms make no third.
  if (keyOf(here) != null && keyOf(here) !== keyOf(there)) return there
  if (!isRecord(before) || !isRecord(here) || !isRecord(there)) return here
  const merged = Object.fromEntries(
    Object.keys({ ...there, ...here }).map(name => [name, merge(before[name], here[name], there[name])]),
  )
  return compareStructural(merged, here) ? here : (merged as T) // an editor may be open for this very one
}

/** Another one than before, such as the room of a contract. */
const isChosen = (before: unknown, now: unknown) => keyOf(now) != null && keyOf(now) !== keyOf(before)

type Fields = Record<string, unknown>
const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype

/** A row is known by its id. One without is known by what comes first in it, such as the name of a service. */
const nameOf = (row: unknown) => keyOf(row) ?? (isRecord(row) ? Object.values(row)[0] : row)
/** Several rows may have one name. */
function byName(rows: unknown[]) {
  const names = rows.map(nameOf)
  const countAbove = (at: number) => names.slice(0, at).filter(name => name === names[at]).length
  return new Map(rows.map((row, at) => [`${names[at]} ${countAbove(at)}`, row]))
}

/** What was sent from here in place of `before` has arrived, though its reply was lost. */
export const hasArrived = (before: unknown, sent: unknown, there: unknown) =>
  !compareStructural(sent, before) && (isChosen(before, sent) ? keyOf(there) === keyOf(sent) : isStored(there, sent))

/** What stands here by now, after `sent` has arrived as `there`: what nobody has touched since has its ids. */
export function withIds<T>(sent: unknown, here: T, there: unknown): T {
  if (compareStructural(here, sent)) return there as T
  if (!Array.isArray(sent) || !Array.isArray(here) || !Array.isArray(there)) return here
  return here.map(row => there[sent.findIndex(other => compareStructural(other, row))] ?? row) as T
}

/** What was sent from here has come back, with ids and what else it lacked. */
function isStored(there: unknown, sent: unknown): boolean {
  if (sent == null || sent === '' || compareStructural(there, sent)) return true
  if (Array.isArray(there) && Array.isArray(sent))
    return there.length === sent.length && sent.every((row, at) => isStored(there[at], row))
  return isRecord(there) && isRecord(sent) && Object.entries(sent).every(([name, value]) => isStored(there[name], value))
}

function mergeRows(...lists: [before: unknown[], here: unknown[], there: unknown[]]) {
  const [before, here, there] = lists.map(byName) as [Map<string, unknown>, Map<string, unknown>, Map<string, unknown>]
  const added = [...there].flatMap(([name, row]) => (before.has(name) || here.has(name) ? [] : [row]))
  const kept = [...here].flatMap(([name, row]) => {
    if (before.has(name) && there.has(name)) return [merge(before.get(name), row, there.get(name))]
    if (before.has(name)) return compareStructural(row, before.get(name)) ? [] : [row]
    if (there.has(name)) return [isStored(there.get(name), row) ? there.get(name) : row]
    const own = isRecord(row) && keyOf(row) == null ? added.findIndex(other => isStored(other, row)) : -1
    return own < 0 ? [row] : added.splice(own, 1)
  })
  return [...kept, ...added]
}
