/*
 * Checks how a bill's line turns into an amount and how the amounts add up.
 */
import { expect, test } from 'vitest'
import { Service } from '~/model/service'
import { amountOf, sumOf } from './bill_sums'

// The second row is the one that rounds: 3 × 3500.5 is 10501.5, which becomes 10502. The third
// keeps its minus sign instead of being cut off at 0.
test.each([
  ['a meter is charged by what it has run', { typeUnit: 0, oldQuantity: 120, quantity: 150, serviceCharge: 3500.5 }, 105_015],
  ['and comes to whole dong', { typeUnit: 0, oldQuantity: 100, quantity: 103, serviceCharge: 3500.5 }, 10_502],
  ['one read backwards shows it', { typeUnit: 0, oldQuantity: 150, quantity: 120, serviceCharge: 3000 }, -90_000],
  ['a count ignores an old reading', { typeUnit: 1, oldQuantity: 9, quantity: 2, serviceCharge: 50_000 }, 100_000],
  ['so does a line of no known kind', { oldQuantity: 9, quantity: 2, serviceCharge: 50_000 }, 100_000],
  ['a missing reading counts as 0', { typeUnit: 0, quantity: 7, serviceCharge: 1000 }, 7000],
])('%s', (_, line, amount) => {
  expect(amountOf(Service(line))).toBe(amount)
})

test('the sum is that of the amounts shown', () => {
  // Each line of 0.5 rounds to 1, so three make 3; rounding only the sum of 1.5 would give 2.
  const line = Service({ typeUnit: 1, quantity: 1, serviceCharge: 0.5 })
  expect(sumOf([line, line, line])).toBe(3)
})
