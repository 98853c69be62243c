/*
 * Steps a fake clock through calls under two tags to show which actions run and when.
 */
import { expect, it, vi } from 'vitest'
import { EasyDebounce } from './easy_debounce'

it('runs the last action of a burst, each tag for itself', () => {
  vi.useFakeTimers()
  const ran: string[] = []
  const call = (tag: string, duration: number, action: string) => EasyDebounce.debounce(tag, duration, () => ran.push(action))
  call('list', 300, 'first')
  call('other', 300, 'other')
  vi.advanceTimersByTime(200)
  call('list', 300, 'second')
  // The clock now stands at 499: "other" ran at 300, and the second call moved "list" from 300 to
  // 500.
  vi.advanceTimersByTime(299)
  expect(ran).toEqual(['other'])
  vi.advanceTimersByTime(1)
  expect(ran).toEqual(['other', 'second'])
  call('list', 300, 'dropped')
  // A duration of 0 runs inside the call itself and cancels the one that waits.
  call('list', 0, 'at once')
  expect(ran.at(-1)).toBe('at once')
  vi.runAllTimers()
  expect(ran).toHaveLength(3)
  vi.useRealTimers()
})
