import { chargedBy } from '~/const/service'
import type { Service } from '~/model/service'

/**
 * In whole dong, so that the lines add up to their sum. A meter is charged by how far it has run since it was last read:
 * by nothing while its new reading is still to be typed.
 */
export function amountOf({ typeUnit, quantity, oldQuantity, serviceCharge }: Service) {
  if (typeUnit === chargedBy.meter && !quantity) return 0
  const used = (quantity ?? 0) - (typeUnit === chargedBy.meter ? (oldQuantity ?? 0) : 0)
  return Math.round(used * (serviceCharge ?? 0))
}
export const sumOf = (lines: readonly Service[]) => lines.reduce((sum, line) => sum + amountOf(line), 0)
