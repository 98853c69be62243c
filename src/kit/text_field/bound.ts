import { runInAction } from 'mobx'
import { merge } from '~/kit/record_page/merge'

export type KeyOf<T, V> = { [K in keyof T]-?: T[K] extends V ? K : never }[keyof T]

/**
 * Ties a field to what it edits: `of={contract} at="money"`. The field reads and writes `contract.money` by itself, so that
 * a change redraws this one field. The owner must be observable.
 */
export interface Bound<T, V> {
  of: T
  at: KeyOf<T, V>
}

export const write = <T, K extends keyof T>(owner: T, key: K, value: unknown) =>
  runInAction(() => {
    owner[key] = value as T[K]
  })

/** For a list that was changed on a page or in a dialog of its own: what has come into it from elsewhere since `before` stays. */
export const rewrite = <T, K extends keyof T>(owner: T, key: K, before: unknown, value: unknown) =>
  write(owner, key, merge(before, value, owner[key] as unknown))
