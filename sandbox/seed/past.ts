import { IN, moveCoins, OUT } from '../domain/ledger'
import { credit, fileDeposit } from '../domain/wallet'
import type { Row } from '../engine/store'

const past: [at: string, happen: () => void][] = []

/** Money moves in the order of its dates, so that nobody has paid with what came later. */
export const happened = (at: string, happen: () => void) => past.push([at, happen])
export function replayPast() {
  past.sort(([one], [other]) => one.localeCompare(other))
  for (const [, happen] of past.splice(0)) happen()
}

export const on = (time: string) => ({ created_at: time, updated_at: time })

export const buyCoins = (user: Row, amount: number, at: string) =>
  credit(user, Object.assign(fileDeposit(user, amount), on(at)), on(at))

interface Payment {
  from: Row
  to: Row
  amount: number
  content: string
  paid: string
  /** Until then the money is on its way. */
  confirmed?: string
}
export function payment({ from, to, amount, content, paid, confirmed }: Payment) {
  happened(paid, () => {
    const missing = amount - from.golden_coin
    if (missing > 0) buyCoins(from, Math.ceil(missing / 500_000) * 500_000, paid)
    moveCoins(from, OUT, amount, content, on(paid))
  })
  if (confirmed) happened(confirmed, () => moveCoins(to, IN, amount, content, on(confirmed)))
  return { user_id: from.id, amount }
}
