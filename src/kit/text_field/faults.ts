import { runInAction } from 'mobx'
import { LumoAlert } from '~/kit/alert/lumo_alert'
import { Navigator } from '~/kit/navigator/navigator'
import { showPart } from './show_part'

/** What is wrong, and the field of the record that it is about: there it stands until it is right. */
export type Fault = '' | false | null | undefined | readonly [text: string, at: string]
/** In the order in which it is told. What it reads is observable. */
type Checks = () => readonly Fault[]

const wrong = (checks: Checks) => checks().filter(fault => !!fault)

/** From now on each field says what is wrong with it. */
export function markFaults(checks: Checks) {
  const { top } = Navigator
  if (top)
    runInAction(() => {
      top.faultAt = field => wrong(checks).find(([, at]) => at === field)?.[0]
    })
}

/** Says whether anything is wrong. Then a toast tells the first, which comes into view, and each field its own. */
export function isRefused(checks: Checks) {
  const [first] = wrong(checks)
  markFaults(first ? checks : () => []) // what follows a success may empty the form
  if (!first) return false
  const [text, at] = first
  LumoAlert.showError(text)
  showPart(at)
  return true
}
