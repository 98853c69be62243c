/*
 * Checks how Choice answers taps under its different rules, how it swaps chosen rows for their
 * current versions, and what ticking all of them does.
 */
import { expect, test } from 'vitest'
import { Choice, type ChoiceRules } from './choice'

interface Service {
  id?: number
  name: string
}
const row = (id: number, name = `${id}`): Service => ({ id, name })

// Columns: title, rules, rows chosen at first, taps in order, names left. In "several", 3 and 2
// are appended to 1, then the tap on 1 removes it.
test.each<[string, ChoiceRules<Service>, Service[], Service[], string[]]>([
  ['one takes the place of another', {}, [row(1)], [row(2)], ['2']],
  ['one can be unticked', {}, [row(1)], [row(1)], []],
  ['one that has to stay', { stays: true }, [row(1)], [row(1)], ['1']],
  ['several', { isMany: true }, [row(1)], [row(3), row(2), row(1)], ['3', '2']],
  ['matched by name', { isMany: true, keyOf: row => row.name }, [{ name: 'Điện' }], [row(8, 'Điện'), row(9, 'Nước')], ['Nước']],
])('%s', (_, rules, given, taps, names) => {
  const choice = new Choice(given, rules)
  for (const tap of taps) choice.toggle(tap)
  expect(choice.chosen.map(({ name }) => name)).toEqual(names)
})

test('what was chosen is handed on as the rows hold it now, and as it was where no row does', () => {
  // The constructor drops the null; 99 matches no row below, so its old object stays.
  const choice = new Choice([row(1, 'cũ'), null, row(99, 'xa')], { isMany: true })
  expect(choice.among([row(1, 'mới'), row(2)]).map(({ name }) => name)).toEqual(['mới', 'xa'])
})

test('"all" means the rows that have arrived', () => {
  const choice = new Choice([row(99)], { isMany: true })
  const rows = [row(1), row(2)]
  // Replaces the choice instead of adding to it, so 99 goes.
  choice.toggleAll(rows)
  expect(choice.chosen).toEqual(rows)
  expect(choice.hasAll([...rows, row(3)])).toBe(false)
  choice.toggleAll(rows)
  expect(choice.chosen).toEqual([])
})
