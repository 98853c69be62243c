/*
 * Pins down how the chart writes its numbers and where it puts the lines of its axis.
 */
import { expect, test } from 'vitest'
import { shortNumber, ticks, wholeNumber } from './scale'

// Covers the edges between units: 1,150 is below 10,000 and stays whole, while 999,999 would round
// up to a thousand thousands and so moves on to the million.
test.each([
  [0, '0', '0'],
  [7, '7', '7'],
  [12.5, '12,5', '12,5'],
  [1_150, '1.150', '1.150'],
  [350_000, '350 N', '350.000'],
  [1_234_567, '1,2 tr', '1.234.567'],
  [999_999, '1 tr', '999.999'],
  [12_000_000_000, '12 tỷ', '12.000.000.000'],
  [-2_500_000, '-2,5 tr', '-2.500.000'],
])('%d is written %s on the axis and %s in full', (value, short, whole) => {
  expect([shortNumber(value), wholeNumber(value)]).toEqual([short, whole])
})

// The first column serves only the test's name. Zero is on each axis, even when all values are
// losses.
test.each([
  ['nothing', [], 0, [0, 1]],
  ['only zeros', [0, 0], 0, [0, 1]],
  ['a few bills', [1, 3], 0, [0, 1, 2, 3]],
  ['money', [3_500_000, 4_164_400], 0, [0, 2_000_000, 4_000_000, 6_000_000]],
  ['a loss', [-300_000, 800_000], 0, [-500_000, 0, 500_000, 1_000_000]],
  ['only losses', [-80, -20], 0, [-80, -60, -40, -20, 0]],
  ['less than what the axis must reach', [12], 100, [0, 25, 50, 75, 100]],
  ['more than it', [130.5], 100, [0, 50, 100, 150]],
])('the axis of %s has round numbers around all values', (_, values, top, expected) => {
  expect(ticks(values, top)).toEqual(expected)
})
