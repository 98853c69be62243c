/*
 * Feeds fake scroll events to the handler that giveWay returns and checks the last state it put on
 * a stub bar.
 */
import { expect, test } from 'vitest'
import { giveWay } from './give_way'

test.each([
  ['leaves on the way down', [100, 300], true],
  ['is back on the way up', [100, 300, 250], false],
  ['stays where a finger only trembles', [5, 0, 6], false],
  ['is back at the end', [100, 2300], false],
  ['is back when a shorter list takes the place', [100, 300, 0], false],
])('what lies over a list %s', (_, way, isAway) => {
  const list = { scrollTop: 0 }
  const pictures = { scrollTop: 0 } // in a row, to be pushed sideways
  let away = false
  const bar = {
    toggleAttribute: (_: string, isOn: boolean) => {
      away = isOn
    },
  }
  const follow = giveWay(bar as HTMLElement, ({ scrollTop }) => scrollTop < 2276)
  for (const scrollTop of way) {
    list.scrollTop = scrollTop
    // Were the sideways row, still at 0, taken for the scroller, the list's next event would be
    // measured from 0 and 250 after 300 would count as down.
    for (const target of [list, pictures]) follow({ target } as unknown as Event)
  }
  expect(away).toBe(isAway)
})
