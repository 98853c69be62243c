/*
 * Checks grouping while typing and reading back as numbers. The caret cases write the caret as a
 * bar in both the typed and the expected text, so one string holds text and position.
 */
import { expect, test } from 'vitest'
import { groupPrice, groupThousands, numberIn, wholeIn } from './thousands'

// "|" is the caret.
test.each([
  ['1|', '1|'],
  ['1000|', '1,000|'],
  ['1,0000|', '10,000|'],
  ['1,000,00|', '100,000|'],
  ['12|,000', '12|,000'],
  ['125|0,000', '1,25|0,000'],
  ['1|000', '1|,000'],
  ['|000,000', '|0'],
  ['|123456', '|123,456'],
  ['a1b2|c3', '12|3'],
  ['05|', '5|'],
  ['-1.500.000 đ|', '1,500,000|'],
  ['|', '|'],
  ['3,500.58|', '3,500|'],
  ['3,5007|.5', '35,007|'],
  ['3,500.|', '3,500|'],
])('%s becomes %s', (typed, expected) => {
  // The first bar's index is the caret once it is taken out: "125|0,000" gives "1250,000" and 3,
  // and comes back as "1,250,000" and 4.
  const [text, caret] = groupThousands(typed.replace('|', ''), typed.indexOf('|'))
  expect(`${text.slice(0, caret)}|${text.slice(caret)}`).toBe(expected)
})

test.each([
  ['3500.5', '3,500.5'],
  ['3.500,5', '3,500.5'],
  ['3.500.000', '3,500,000'],
])('a price typed as %s becomes %s', (keys, expected) => {
  // Each key is added to the already formatted text, as in a field: "3.500" has become "3,500"
  // before the next "," turns into a point.
  expect([...keys].reduce((text, key) => groupPrice(text + key)[0], '')).toBe(expected)
})

test('a grouped text is read back as its number', () => {
  expect(['1,500,000', '0', '2.5', '', '.', '1.2.3'].map(numberIn)).toEqual([1500000, 0, 2.5, undefined, undefined, undefined])
})

test('a whole number is read as it is meant, with or without points', () => {
  const read = {
    '87': 87,
    '87.5': 87,
    '87,': 87,
    '1.234': 1234,
    '1,234,567': 1234567,
    '1.234,5': 1234,
    '.5': undefined,
    '': undefined,
  }
  expect(Object.keys(read).map(wholeIn)).toEqual(Object.values(read))
})
