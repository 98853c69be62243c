/*
 * Checks under fake timers that a debouncer runs just the last action of a burst, and what happens
 * to waiting work when a Lifetime ends. Debouncers made inside `page.make` are tied to that page;
 * one made outside gets a lifetime of its own, which nothing here ends.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { EasyDebounce } from './easy_debounce'
import { Lifetime } from './lifetime'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

it('runs the last action of a burst, each field for itself', () => {
  const ran: string[] = []
  const list = new EasyDebounce()
  const call = (field: EasyDebounce, duration: number, action: string) => field.debounce(duration, () => ran.push(action))
  call(list, 300, 'first')
  call(new EasyDebounce(), 300, 'other')
  vi.advanceTimersByTime(200)
  call(list, 300, 'second')
  // 'second' restarted the wait at 200 ms, so at 499 ms only 'other', due at 300, has run.
  vi.advanceTimersByTime(299)
  expect(ran).toEqual(['other'])
  vi.advanceTimersByTime(1)
  expect(ran).toEqual(['other', 'second'])
  call(list, 300, 'dropped')
  // Duration 0 cancels 'dropped' and runs before the call returns.
  call(list, 0, 'at once')
  expect(ran.at(-1)).toBe('at once')
  vi.runAllTimers()
  expect(ran).toHaveLength(3)
})

it('ends searches and loads with their page; a waiting change is sent', async () => {
  const heard: string[] = []
  const page = new Lifetime()
  const { search, write } = page.make(() => ({ search: new EasyDebounce(), write: new EasyDebounce('write') }))
  const elsewhere = new EasyDebounce()
  search.debounce(300, () => heard.push('search'))
  write.debounce(300, () => heard.push('change'))
  elsewhere.debounce(300, () => heard.push('elsewhere'))
  const note = (word: string) => () => void heard.push(word)
  const inTime = page.within(Promise.resolve()).then(note('reply in time'))
  await inTime
  // Both promises are settled already, but their handlers run as microtasks, after `page.end()`
  // below, so `within` passes on neither.
  for (const late of [Promise.resolve(), Promise.reject(new Error('late'))])
    page.within(late).then(note('reply'), note('failure'))
  page.end()
  await vi.runAllTimersAsync()
  expect(heard).toEqual(['reply in time', 'change', 'elsewhere'])
})
