import { makeAutoObservable, observableShallow } from 'mobx'
import { keyOf } from '~/kit/list/key_of'

export interface ChoiceRules<T> {
  /** Where it is not the "id" that tells one row from another. */
  keyOf?: (item: T) => unknown
  isMany?: boolean
  /** A tap on the chosen row leaves it chosen. */
  stays?: boolean
}

/** What is ticked among the rows of a list. */
export class Choice<T extends object> {
  chosen: T[]

  constructor(
    given: readonly (T | null | undefined)[],
    private readonly rules: ChoiceRules<T> = {},
  ) {
    this.chosen = given.filter(item => item != null)
    makeAutoObservable<this, 'rules'>(this, { chosen: observableShallow, rules: false })
  }

  private isSame(one: T, other: T) {
    const key = this.rules.keyOf ?? keyOf
    return key(one) === key(other)
  }
  has(item: T) {
    return this.chosen.some(other => this.isSame(item, other))
  }
  toggle(item: T) {
    const { isMany, stays } = this.rules
    if (!this.has(item)) this.chosen = isMany ? [...this.chosen, item] : [item]
    else if (!stays) this.chosen = this.chosen.filter(other => !this.isSame(item, other))
  }
  toggleAll(rows: readonly T[]) {
    this.chosen = this.hasAll(rows) ? [] : [...rows]
  }
  hasAll(rows: readonly T[]) {
    return rows.length > 0 && rows.every(row => this.has(row))
  }
  /** As the rows hold them now: a screen that was opened from the list may have changed them since they were chosen. */
  among(rows: readonly T[]) {
    return this.chosen.map(item => rows.find(row => this.isSame(row, item)) ?? item)
  }
}
